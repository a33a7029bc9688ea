/*
 * Draws a field that is really a button and shows what was chosen elsewhere. `value` decides the
 * layout: with one, the placeholder moves to a line above it; without one, the placeholder fills
 * the main line. `values` adds a row with their number, whether or not there is a `value`. Error
 * and hint stand below the box but within the same touchable, so they belong to its press area and
 * its name.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, appTheme, type ColorName, ms } from '@/theme';

interface SelectButtonProps {
  /** The name of the field: alone in the empty one, above the value of a filled one. */
  placeholder?: string;
  /**
   * An empty text counts as none and leaves the placeholder in its place.
   */
  value?: string;
  /** Several chosen values, shown as their number. */
  values?: string[];
  /**
   * Stands before the number, and only when `values` holds something.
   */
  valuesTitle?: string;
  /**
   * Without it the icon is left out too.
   */
  onPress?: () => void;
  /**
   * Holds back the press and greys the box; the icon stays as long as there is an `onPress`.
   */
  disabled?: boolean;
  icon?: IconName;
  /**
   * Colours the border and the name above a value; the main line keeps its colour.
   */
  errorText?: string;
  hintText?: string;
  /** Keeps room for a line under the field, so that an error moves nothing. */
  withBottomText?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A field that opens a chooser. */
export function SelectButton({
  placeholder,
  value,
  values,
  valuesTitle,
  onPress,
  disabled,
  icon = 'ic_down2',
  errorText,
  hintText,
  withBottomText,
  containerStyle,
}: SelectButtonProps) {
  // Disabled goes before filled, so a value in a disabled field is grey as well.
  const mainColor = (): ColorName => {
    if (disabled) return 'gray500';
    return value ? 'textPrimary' : 'textTertiary';
  };
  // A text and not a number, because `count && …` would hand a bare 0 to the view, and React
  // Native allows no loose text there. An empty list gives undefined and so no row; three values
  // give '3'.
  const count = values?.length ? String(values.length) : undefined;

  // The live region under the box is mounted even while it is empty, since a screen reader may
  // miss an error that arrives together with its region. Only its height depends on there being
  // something to show or to keep room for.
  return (
    <AppTouchable
      accessibilityRole="button"
      aria-disabled={disabled}
      onPress={disabled ? undefined : onPress}
      style={containerStyle}
    >
      <View
        style={[
          styles.box,
          {
            borderColor: appTheme.color(errorText ? 'textNegative' : 'gray400'),
            backgroundColor: appTheme.color(disabled ? 'gray300' : 'gray100'),
          },
        ]}
      >
        {!!value && !!placeholder && (
          <AppText
            color={errorText ? 'textNegative' : 'textTertiary'}
            numberOfLines={1}
            style={styles.line}
          >
            {/* The blank keeps the lines apart for who reads them as one. */}
            {`${placeholder} `}
          </AppText>
        )}
        <AppText color={mainColor()} numberOfLines={2} style={styles.line}>
          {value || placeholder}
        </AppText>
        {count && (
          <View style={styles.countRow}>
            <AppText>{valuesTitle}</AppText>
            <View style={styles.badge}>
              <AppText color="primary800" fontFamily="f14w500">
                {count}
              </AppText>
            </View>
          </View>
        )}
        {onPress && (
          <IconView icon={icon} size={ms(24)} color={appTheme.colors.gray700} style={styles.icon} />
        )}
      </View>
      <View
        accessibilityLiveRegion="polite"
        style={(withBottomText || !!errorText || !!hintText) && styles.bottom}
      >
        {!!errorText && (
          <AppText color="textNegative" fontSize={16}>
            {errorText}
          </AppText>
        )}
        {!!hintText && (
          <AppText color="textSecondary" fontSize={16}>
            {hintText}
          </AppText>
        )}
      </View>
    </AppTouchable>
  );
}

/**
 * The icon lies over the box, so `line` keeps clear of it: 12 from the edge and 24 of width make
 * 36, and 44 leaves 8 more. Its top of 15 centres it at the least height, as 56 less two borders
 * of 1 is 54, and (54 - 24) / 2 is 15. In a taller box it stays near the top.
 */
const styles = StyleSheet.create({
  box: {
    // As high as the text fields beside it.
    minHeight: ms(56),
    justifyContent: 'center',
    paddingStart: ms(12),
    paddingVertical: ms(4),
    borderRadius: ms(4),
    borderWidth: ms(1),
    overflow: 'hidden',
  },
  line: { marginEnd: ms(44) },
  countRow: { flexDirection: 'row', alignItems: 'center', gap: ms(8), marginVertical: ms(4) },
  badge: {
    minWidth: ms(24),
    height: ms(24),
    paddingHorizontal: ms(6),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.primary100,
  },
  icon: { position: 'absolute', top: ms(15), end: ms(12) },
  bottom: { minHeight: ms(30), paddingTop: ms(5) },
});
