import { useEffect, useRef, useState } from 'react';
import {
  type KeyboardTypeOptions,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { FeedbackTouchable } from '@/components/buttons/FeedbackTouchable';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import type { AlertButtonStyle, OpenAlert } from '@/platform/alert';
import { screenReader } from '@/platform/screenReader';
import { AppText, type AppTextProps, appTheme, ms } from '@/theme';
import { useModal } from './useModal';

const looks: Record<AlertButtonStyle, Pick<AppTextProps, 'fontFamily' | 'color'>> = {
  default: { fontFamily: 'f16w500', color: 'textPrimary' },
  cancel: { fontFamily: 'f16w400', color: 'textSecondary' },
  destructive: { fontFamily: 'f16w500', color: 'fireOpal600' },
};

const longestInRow = 14;

export function AlertDialog({ alert }: { alert: Exclude<OpenAlert, { kind: 'sheet' }> }) {
  const { title, message, buttons, fields, close } = alert;
  const layer = useRef<View>(null);
  const { height } = useWindowDimensions();
  const [values, setValues] = useState(() =>
    Object.fromEntries(fields.map(({ id, defaultValue = '' }) => [id, defaultValue])),
  );
  useModal(layer, true, () => close());
  useEffect(() => screenReader.enterScreen(layer.current), []);

  // An entering animation would hide the card at first, and its field could not take the focus.
  const entered = useSharedValue(0);
  useEffect(() => {
    entered.value = withTiming(1, { duration: 160 });
  }, [entered]);
  const entering = useAnimatedStyle(
    () => ({ opacity: entered.value, transform: [{ scale: 0.9 + entered.value / 10 }] }),
    [entered],
  );

  const isRow = buttons.length === 2 && buttons.every(({ text }) => text.length <= longestInRow);
  const cancelling = buttons.filter(({ style }) => style === 'cancel');
  const others = buttons.filter(({ style }) => style !== 'cancel');
  const ordered = isRow ? [...cancelling, ...others] : [...others, ...cancelling];
  const line = { borderColor: appTheme.color('gray400') };

  return (
    <View
      ref={layer}
      role="alertdialog"
      aria-modal
      aria-label={title ?? message}
      tabIndex={-1}
      style={styles.layer}
    >
      <Animated.View entering={FadeIn.duration(160)} style={styles.backdrop} />
      <Animated.View
        style={[styles.card, { backgroundColor: appTheme.color('backgroundPrimary') }, entering]}
      >
        <ScrollView style={{ maxHeight: height * 0.6 }} contentContainerStyle={styles.body}>
          {title && (
            <AppText role="heading" fontFamily="f18w500" textAlign="center">
              {title}
            </AppText>
          )}
          {message && (
            <AppText color={title ? 'textSecondary' : 'textPrimary'} textAlign="center">
              {message}
            </AppText>
          )}
          {fields.map(({ id, placeholder, keyboardType, security }, index) => (
            <PrimaryInput
              key={id}
              autofocus={index === 0}
              value={values[id]}
              onChange={(text) => setValues((current) => ({ ...current, [id]: text }))}
              placeholder={placeholder}
              keyboardType={keyboardType as KeyboardTypeOptions}
              secureTextEntry={security}
              containerStyle={styles.field}
            />
          ))}
        </ScrollView>
        <View style={isRow && styles.row}>
          {ordered.map(({ text, style = 'default', id }, index) => (
            <FeedbackTouchable
              key={`${id} ${text}`}
              onPress={() => close(id, values)}
              style={[styles.button, line, isRow && styles.half, isRow && index > 0 && styles.next]}
            >
              <AppText {...looks[style]} textAlign="center">
                {text}
              </AppText>
            </FeedbackTouchable>
          ))}
        </View>
      </Animated.View>
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  card: {
    flexShrink: 1,
    width: ms(312),
    maxWidth: '90%',
    borderRadius: ms(16),
    overflow: 'hidden',
  },
  body: { padding: ms(24), gap: ms(8) },
  field: { marginTop: ms(12) },
  row: { flexDirection: 'row' },
  button: {
    minHeight: ms(52),
    padding: ms(12),
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  half: { flex: 1 },
  next: { borderStartWidth: StyleSheet.hairlineWidth },
});
