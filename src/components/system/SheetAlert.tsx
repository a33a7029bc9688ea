import { useCallback, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { FeedbackTouchable } from '@/components/buttons/FeedbackTouchable';
import { SheetPanel } from '@/components/sheets/SheetPanel';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { SimpleBottomSheetHeader } from '@/components/sheets/SimpleBottomSheetHeader';
import type { SheetAlertButton, SheetAlertOptions } from '@/platform/alert';
import { warn } from '@/platform/log';
import { AppText, ms, sizes } from '@/theme';

interface SheetAlertProps {
  options: SheetAlertOptions;
  /** Receives the place of the chosen button, or -1. */
  onChoice: (index: number) => void;
}

function Choice({
  text,
  style,
  icon,
  appearance,
  onPress,
}: SheetAlertButton & { onPress: () => void }) {
  const [isIconLost, setIsIconLost] = useState(false);
  const hasIcon = icon && !isIconLost;
  return (
    <FeedbackTouchable onPress={onPress} style={styles.button}>
      {hasIcon && (
        <Image
          source={icon.icon as ImageSourcePropType}
          onError={({ nativeEvent }) => {
            warn('[BottomSheet.processIcon.errro]', nativeEvent.error);
            setIsIconLost(true);
          }}
          style={styles.icon}
        />
      )}
      <AppText
        fontFamily={style === 'cancel' ? 'f16w400' : 'f16w500'}
        color={style === 'cancel' ? 'textSecondary' : 'textPrimary'}
        style={[styles.label, appearance]}
      >
        {text}
      </AppText>
      {hasIcon && <View style={styles.icon} />}
    </FeedbackTouchable>
  );
}

/** A list of choices from the bottom edge. */
export function SheetAlert({ options, onChoice }: SheetAlertProps) {
  const { title, message, buttons } = options;
  const [isClosing, setIsClosing] = useState(false);
  const choice = useRef(-1);
  const startClosing = useCallback(() => setIsClosing(true), []);
  const finish = useCallback(() => onChoice(choice.current), [onChoice]);

  return (
    <SheetPanel
      title={title?.text}
      isClosing={isClosing}
      onClosing={startClosing}
      onClosed={finish}
    >
      <SimpleBottomSheetHeader contentGap={ms(8)} />
      <SheetScrollView contentContainerStyle={{ paddingBottom: sizes.safeAreaBottom + ms(8) }}>
        {title && (
          <AppText role="heading" fontFamily="f16w500" style={[styles.text, title.appearance]}>
            {title.text}
          </AppText>
        )}
        {message && (
          <AppText color="textSecondary" style={[styles.text, message.appearance]}>
            {message.text}
          </AppText>
        )}
        {buttons.map((button, index) => (
          <Choice
            key={`${button.id} ${button.text}`}
            {...button}
            onPress={() => {
              choice.current = index;
              startClosing();
            }}
          />
        ))}
      </SheetScrollView>
    </SheetPanel>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', marginHorizontal: ms(16), marginBottom: ms(8) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ms(52),
    paddingHorizontal: ms(16),
  },
  icon: { width: ms(24), height: ms(24) },
  label: { flex: 1, textAlign: 'center' },
});
