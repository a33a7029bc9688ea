import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { viewHelpers } from '@/components/system/viewHelpers';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, fonts, ms, sizes } from '@/theme';

interface ExpandableDescriptionProps {
  text: string;
  /** Lines that show at first. */
  lines: number;
}

/** What a trader says about a strategy; a press shows all of it. */
export function ExpandableDescription({ text, lines }: ExpandableDescriptionProps) {
  const t = useAppTranslation();
  const [isExpanded, setExpanded] = useState(false);
  // A last line between two paragraphs would hold nothing but the dots.
  const dense = text.replace(/\n\s*\n/g, '\n');
  const [{ lineCount }] = useState(() =>
    // The room between the edges of a card on the screen.
    viewHelpers.measureText({
      ...fonts.f14w400,
      maxWidth: sizes.screenWidth - ms(64),
      text: dense,
    }),
  );
  const isLong = lineCount > lines;
  const isCut = isLong && !isExpanded;
  return (
    <AppTouchable
      aria-expanded={isLong ? isExpanded : undefined}
      onPress={isLong ? () => setExpanded(!isExpanded) : undefined}
      style={[styles.block, !isLong && styles.still]}
    >
      <AppText color="gray600" fontFamily="f12w400">
        {t('description')}
      </AppText>
      <AppText numberOfLines={isCut ? lines : undefined}>{isCut ? dense : text}</AppText>
      {isLong && (
        <AppText color="brandDark" fontFamily="f14w500">
          {t(isExpanded ? 'viewLess' : 'viewMore')}
        </AppText>
      )}
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  block: { gap: ms(4) },
  // A press on it is meant for the card below.
  still: { pointerEvents: 'none' },
});
