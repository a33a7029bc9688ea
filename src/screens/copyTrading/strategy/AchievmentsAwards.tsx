/*
 * Lists a strategy's awards in a bordered box, each with its picture, title and the days it
 * covers. At first only the head of the list shows, in the order received, and a button switches
 * between that and the whole list. Without awards nothing is drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import type { StrategyAward } from '../types';
import { AwardPicture } from '../views/AwardPicture';

/**
 * Also decides on the button: three awards show without one, while a fourth stays hidden until it
 * is pressed.
 */
const firstAwards = 3;
const day = 'dd.MM.yyyy';

/** Every award that the strategy has had. */
export function AchievmentsAwards({ awards = [] }: { awards?: StrategyAward[] }) {
  const t = useAppTranslation();
  const [isExpanded, setExpanded] = useState(false);
  // Stands below the hooks because React needs the same hooks at each render, and awards may
  // arrive after the first.
  if (awards.length === 0) return null;
  // A row's key joins title and start, so an award won again in another period keeps its own row.
  // The pair has to be unique within the list.
  return (
    <View style={styles.box}>
      <AppText accessibilityRole="header" fontFamily="f20w500">
        {t('awards')}
      </AppText>
      {(isExpanded ? awards : awards.slice(0, firstAwards)).map((award) => (
        <View key={award.title + award.intervalStartedTs} style={styles.award}>
          <AwardPicture link={award.imageLink} size={ms(55)} />
          <View style={styles.texts}>
            <AppText fontFamily="f14w500">{award.title}</AppText>
            <AppText color="gray600" fontFamily="f12w400">
              {t('for_time_range', {
                start: formatSeconds(award.intervalStartedTs, day),
                end: formatSeconds(award.intervalEndedTs, day),
              })}
            </AppText>
          </View>
        </View>
      ))}
      {awards.length > firstAwards && (
        <PrimaryButton
          endIcon={isExpanded ? 'ic_arrow_up' : 'ic_arrow_down'}
          onPress={() => setExpanded(!isExpanded)}
          title={t(isExpanded ? 'close' : 'seeMore')}
          type="secondary"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: ms(24),
    padding: ms(16),
    borderRadius: ms(12),
    borderWidth: ms(1),
    borderColor: appTheme.colors.gray300,
  },
  award: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  texts: { flex: 1, gap: ms(4) },
});
