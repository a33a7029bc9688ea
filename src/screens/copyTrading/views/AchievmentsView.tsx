import { StyleSheet, View } from 'react-native';
import { ltrIsolate } from '@/localization/direction';
import { AppText, appTheme, ms } from '@/theme';
import type { AwardSummary } from '../types';
import { AwardPicture } from './AwardPicture';

/** The awards of one period in short: the first, and how many more there are. */
export function AchievmentsView({
  item: { intervalTitle, imageLink, achievementTitle, moreAchievementsCounter },
}: {
  item: AwardSummary;
}) {
  return (
    <View style={styles.entry}>
      <AppText color="gray550" fontFamily="f12w400">
        {intervalTitle}
      </AppText>
      <View style={styles.row}>
        <AwardPicture link={imageLink} />
        {moreAchievementsCounter > 0 && (
          <View style={styles.more}>
            <AppText color="white" fontFamily="f10w500">
              {ltrIsolate(`+${moreAchievementsCounter}`)}
            </AppText>
          </View>
        )}
        <AppText fontFamily="f12w500">{achievementTitle}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { gap: ms(4) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(6) },
  more: {
    height: ms(16),
    minWidth: ms(20),
    alignItems: 'center',
    justifyContent: 'center',
    marginStart: -ms(12),
    paddingHorizontal: ms(4),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.eucalyptus500,
  },
});
