/*
 * Lays out chips in a row that scrolls sideways and marks the one at `selected`. The parent keeps
 * that index; a press only reports the index of its chip, and the mark moves when the parent
 * passes the new one back. The titles serve as React keys, so no two items may share one.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppText, appTheme, ms } from '@/theme';

interface SelectorViewProps {
  /** Finished texts. A disabled one still reports its press, so that it can say why. */
  items: readonly { title: string; disabled?: boolean }[];
  /**
   * An index outside the list, such as -1, marks none.
   */
  selected: number;
  /**
   * Called for the chosen chip and for disabled ones too, so the caller has to check the index
   * before acting on it.
   */
  onSelect: (index: number) => void;
  /** What is chosen here, for screen readers. */
  accessibilityLabel: string;
}

/** One of a few choices, each a chip in a row that scrolls. */
export const SelectorView = ({
  items,
  selected,
  onSelect,
  accessibilityLabel,
}: SelectorViewProps) => (
  <ScrollView
    accessibilityLabel={accessibilityLabel}
    contentContainerStyle={styles.row}
    horizontal
    keyboardShouldPersistTaps="handled"
    role="radiogroup"
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
  >
    {items.map(({ title, disabled = false }, index) => {
      // A disabled chip is not marked even when the index points at it, neither in colour nor for
      // screen readers.
      const isSelected = index === selected && !disabled;
      return (
        <AppTouchable
          key={title}
          accessibilityRole="radio"
          aria-checked={isSelected}
          onPress={() => onSelect(index)}
          style={[styles.chip, isSelected && styles.selected, disabled && styles.disabled]}
        >
          <AppText fontFamily="f14w500" numberOfLines={1}>
            {title}
          </AppText>
        </AppTouchable>
      );
    })}
  </ScrollView>
);

/**
 * A scroll view grows by default; `flexGrow: 0` keeps the strip from taking the free height of a
 * column.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: ms(8) },
  chip: {
    minWidth: ms(72),
    height: ms(44),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ms(16),
    borderRadius: ms(8),
    borderWidth: ms(1),
    borderColor: appTheme.colors.gray400,
    backgroundColor: appTheme.colors.gray100,
  },
  selected: {
    borderColor: appTheme.colors.primary300,
    backgroundColor: appTheme.colors.primary300,
  },
  disabled: { opacity: 0.5 },
});
