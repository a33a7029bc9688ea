/*
 * Draws one choice of a group as an icon with a text. The parent keeps which one is chosen and
 * passes it as `isSelected`; the button itself remembers nothing and clears no neighbour. Pressing
 * the chosen one calls `onPress` again, so the parent has to bear repeated calls.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { FittingText } from '@/components/text/FittingText';
import { IconView } from '@/icons/IconView';
import { translateText } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import { HintButton } from './HintButton';

interface AppRadioButtonProps {
  /** A translation key or a finished text. */
  title?: string;
  isSelected?: boolean;
  onPress?: () => void;
  /**
   * Takes the press handler away and fades the whole row. The help button fades with it but keeps
   * working.
   */
  disabled?: boolean;
  /**
   * Has no fallback to `title`: left out, the help sheet is asked for without a title.
   */
  hintTitle?: string;
  /** Brings a help button that shows it. */
  hintMessage?: string;
  style?: StyleProp<ViewStyle>;
}

export function AppRadioButton({
  title,
  isSelected = false,
  onPress,
  disabled = false,
  hintTitle,
  hintMessage,
  style,
}: AppRadioButtonProps) {
  return (
    <View style={[styles.row, disabled && styles.disabled, style]}>
      <AppTouchable
        accessibilityRole="radio"
        aria-checked={isSelected}
        aria-disabled={disabled}
        hitSlop={ms(8)}
        onPress={disabled ? undefined : onPress}
        style={styles.choice}
      >
        <IconView
          icon={isSelected ? 'ic_radio_button_selected' : 'ic_radio_button_unselected'}
          color={appTheme.color(isSelected ? 'primary500' : 'gray600')}
        />
        {!!title && (
          <FittingText
            color={isSelected ? 'gray700' : 'gray600'}
            fontFamily="f16w500"
            style={styles.title}
          >
            {translateText(title)}
          </FittingText>
        )}
      </AppTouchable>
      {!!title && !!hintMessage && (
        <HintButton hitSlop={ms(24)} message={hintMessage} title={hintTitle} />
      )}
    </View>
  );
}

/**
 * The row's height is fixed, so a long title has to give way in width: `flexShrink` on both the
 * choice and its title keeps the help button from being pushed out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8), height: ms(32) },
  disabled: { opacity: 0.6 },
  choice: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: ms(8) },
  title: { flexShrink: 1 },
});
