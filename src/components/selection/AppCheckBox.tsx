/*
 * Draws a check box whose state belongs to the parent. A press hands the opposite of `isChecked`
 * to `onChange`, and the mark changes only once the parent passes the new value back. The help
 * button stands beside the touchable and not within it, so it still answers on a box that can't be
 * changed.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { IconView } from '@/icons/IconView';
import { AppText, ms } from '@/theme';
import { HintButton } from './HintButton';

interface AppCheckBoxProps {
  title?: string;
  isChecked?: boolean;
  /** Receives the new state; without it the box can't be changed. */
  onChange?: (isChecked: boolean) => void;
  /**
   * Heads the help sheet; `title` takes its place when it is left out.
   */
  hintTitle?: string;
  /** Brings a help button that shows it. */
  hintMessage?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Help needs both `title` and `hintMessage`: a message on a box without a title brings no button.
 */
export function AppCheckBox({
  title,
  isChecked = false,
  onChange,
  hintTitle = title,
  hintMessage,
  style,
}: AppCheckBoxProps) {
  return (
    <View style={[styles.row, style]}>
      <AppTouchable
        accessibilityRole="checkbox"
        aria-checked={isChecked}
        aria-disabled={!onChange}
        hitSlop={ms(8)}
        onPress={onChange && (() => onChange(!isChecked))}
        style={styles.box}
      >
        <IconView icon={isChecked ? 'ic_checkbox_checked_1' : 'ic_checkbox_unchecked_1'} />
        {!!title && <AppText style={styles.title}>{title}</AppText>}
      </AppTouchable>
      {!!title && !!hintMessage && (
        <HintButton hitSlop={ms(8)} message={hintMessage} title={hintTitle} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  box: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: ms(8) },
  title: { flexShrink: 1 },
});
