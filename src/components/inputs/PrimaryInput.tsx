import { Children, type ReactNode, useEffect, useId } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { type IconName, IconView } from '@/icons/IconView';
import { appDirection } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { viewUtility } from '@/platform/viewUtility';
import { AppText, appTheme, type ColorName, ms, ReactText } from '@/theme';
import { fieldFontSize, TextField } from './TextField';
import { type InputProps, useInput } from './useInput';

export interface PrimaryInputProps extends InputProps, Pick<TextInputProps, 'maxLength'> {
  /** Any text turns the frame red; a non-empty one stands under the field. */
  errorText?: string;
  hintText?: string;
  /** Keeps room for a line under the field, so that an error moves nothing. */
  withBottomText?: boolean;
  /** Adds a link to the sign-in to the error line. */
  onLoginPress?: () => void;
  disabled?: boolean;
  white?: boolean;
  multiline?: boolean;
  startIcon?: IconName | ReactNode;
  /** A fixed text before the value, as "$". */
  startPrefix?: string;
  endComponents?: ReactNode[];
  withoutLabel?: boolean;
  autofocus?: boolean;
  nestedStyle?: StyleProp<ViewStyle>;
  /** The name for screen readers of a field without placeholder. */
  accessibilityLabel?: string;
}

/** A framed field. The placeholder stands in the empty one, and above the text of a filled one. */
export function PrimaryInput({
  value = '',
  placeholder,
  errorText,
  hintText,
  withBottomText,
  onLoginPress,
  disabled,
  white,
  multiline,
  startIcon,
  startPrefix,
  endComponents,
  withoutLabel,
  autofocus,
  containerStyle,
  nestedStyle,
  nativeID,
  ...input
}: PrimaryInputProps) {
  const t = useAppTranslation();
  const { isFocused, field } = useInput({ ...input, value, placeholder });
  const bottomId = useId();
  const isLabelShown = value !== '' && !withoutLabel && !!placeholder;
  const isRtl = appDirection() === 'rtl';
  const hasBottomText = !!errorText || !!hintText;

  useEffect(() => {
    if (isFocused && hasBottomText) viewUtility.revealFocus();
  }, [isFocused, hasBottomText]);

  const frameColor = (): ColorName => {
    if (errorText !== undefined) return 'textNegative';
    if (disabled) return 'gray300';
    return isFocused ? 'primary500' : 'gray400';
  };
  const background = disabled ? 'gray300' : white ? 'backgroundPrimary' : 'clear';
  // Browsers read these; a phone has no such state of a field.
  const errorState = {
    'aria-invalid': errorText !== undefined,
    'aria-describedby': hasBottomText ? bottomId : undefined,
  };

  return (
    <View style={containerStyle} nativeID={nativeID}>
      <View
        style={[
          styles.frame,
          {
            borderColor: appTheme.color(frameColor()),
            backgroundColor: appTheme.color(background),
          },
          multiline ? styles.tall : [styles.low, nestedStyle],
        ]}
      >
        {typeof startIcon === 'string' ? (
          <IconView
            icon={startIcon as IconName}
            size={ms(24)}
            color={appTheme.color(frameColor())}
            style={styles.startIcon}
          />
        ) : (
          startIcon && <View style={styles.startIcon}>{startIcon}</View>
        )}
        <View style={styles.column}>
          {isLabelShown && (
            <AppText
              aria-hidden
              color={errorText ? 'textNegative' : 'textTertiary'}
              numberOfLines={1}
              style={[styles.label, !multiline && styles.labelOver]}
            >
              {placeholder}
            </AppText>
          )}
          <View style={styles.inputRow}>
            {!!startPrefix && value !== '' && (
              <AppText
                fontFamily="f16w400"
                textAlign={isRtl ? 'right' : undefined}
                style={[
                  styles.ofField,
                  isRtl ? styles.prefixBefore : styles.prefix,
                  isLabelShown && !multiline && styles.underLabel,
                ]}
              >
                {startPrefix}
                {/* The field aligns the number to the right. Unseen, it holds the sign to its left. */}
                {isRtl && (
                  <ReactText
                    aria-hidden
                    fontFamily="f16w400"
                    style={[styles.ofField, styles.unseen]}
                  >
                    {` ${value}`}
                  </ReactText>
                )}
              </AppText>
            )}
            <TextField
              {...field}
              {...errorState}
              allowFontScaling={false}
              autoFocus={autofocus}
              editable={!disabled}
              multiline={multiline}
              style={[
                multiline && styles.textArea,
                isLabelShown && (multiline ? styles.textAreaUnderLabel : styles.underLabel),
              ]}
            />
          </View>
        </View>
        {!!endComponents?.length && (
          <View style={styles.end}>{Children.toArray(endComponents)}</View>
        )}
      </View>
      <View
        accessibilityLiveRegion="polite"
        nativeID={bottomId}
        style={(withBottomText || hasBottomText) && styles.bottom}
      >
        {!!errorText && (
          <View style={styles.errorLine}>
            <AppText color="textNegative" fontSize={16} style={styles.errorText}>
              {errorText}
            </AppText>
            {onLoginPress && (
              <AppTouchable accessibilityRole="link" hitSlop={ms(12)} onPress={onLoginPress}>
                <AppText color="textLink" style={styles.signIn}>
                  {t('signIn')}
                </AppText>
              </AppTouchable>
            )}
          </View>
        )}
        {!!hintText && (
          <AppText color="gray600" style={styles.hint}>
            {hintText}
          </AppText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: ms(4),
    borderWidth: ms(1),
    overflow: 'hidden',
  },
  low: { height: ms(56) },
  tall: { minHeight: ms(118) },
  startIcon: { marginStart: ms(12) },
  column: { flex: 1, alignSelf: 'stretch' },
  label: { marginStart: ms(12), marginTop: ms(4) },
  // The field keeps the whole frame to itself, so a press on its label reaches it too.
  labelOver: { position: 'absolute', start: 0, end: 0, pointerEvents: 'none' },
  underLabel: { paddingTop: ms(22), paddingBottom: 0 },
  inputRow: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: ms(12) },
  prefix: { marginEnd: ms(4) },
  prefixBefore: {
    position: 'absolute',
    start: ms(12),
    end: ms(12),
    writingDirection: 'ltr',
    pointerEvents: 'none',
  },
  ofField: { fontSize: fieldFontSize },
  unseen: { color: 'transparent' },
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    marginEnd: ms(12),
  },
  bottom: { minHeight: ms(30) },
  errorLine: { flexDirection: 'row', alignItems: 'center', marginTop: ms(5) },
  errorText: { flexShrink: 1 },
  signIn: { marginStart: ms(8) },
  hint: { marginTop: ms(5) },
  textArea: { minHeight: ms(88), paddingVertical: ms(12), textAlignVertical: 'top' },
  textAreaUnderLabel: { paddingTop: ms(2) },
});
