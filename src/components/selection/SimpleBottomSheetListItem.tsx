/*
 * Draws one row of a list of choices: a badge if wanted, the translated title and a description at
 * the end. The badge lies over the row and takes no room, so the title gets its margin only when
 * there is one.
 */
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { translateText } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { FirstLetterCircle } from './FirstLetterCircle';

interface SimpleBottomSheetListItemProps {
  /** A translation key or a finished text. */
  title: string;
  /** Stands in the badge in place of the title's first letter. */
  sign?: string;
  selected?: boolean;
  hideIcon?: boolean;
  description?: string;
  onPress?: () => void;
}

/**
 * The badge takes its letter from `title` as given, before translation and without leading blanks:
 * '  gold' gives 'G'. An empty `sign` is still a sign and leaves the badge blank, as `??` passes
 * over only null and undefined.
 */
export function SimpleBottomSheetListItem({
  title,
  sign,
  selected = false,
  hideIcon,
  description,
  onPress,
}: SimpleBottomSheetListItemProps) {
  return (
    <AppTouchable aria-selected={selected} onPress={onPress} role="option" style={styles.row}>
      {!hideIcon && <FirstLetterCircle letter={sign ?? title.trim().charAt(0)} />}
      <AppText
        color={selected ? 'primary500' : 'textPrimary'}
        fontFamily="f14w500"
        numberOfLines={1}
        style={[styles.title, !hideIcon && styles.besideBadge]}
      >
        {translateText(title)}
      </AppText>
      {!!description && <AppText color="textSecondary">{description}</AppText>}
    </AppTouchable>
  );
}

/**
 * The margin of 64 is the badge's inset of 16, its width of 32 and a gap of 16.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: ms(56) },
  title: { flex: 1 },
  besideBadge: { marginStart: ms(64) },
});
