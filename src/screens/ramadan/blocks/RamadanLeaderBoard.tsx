import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/components/cards/Panel';
import { CountryLine } from '@/components/countries/CountryLine';
import { MedalPlace } from '@/components/pictures/MedalPlace';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { RamadanLeaderboardEntry } from '../ramadanApi';
import { ramadanStore } from '../ramadanStore';
import { LearnMoreButton } from './LearnMoreButton';

interface RamadanLeaderBoardListItemProps {
  item: RamadanLeaderboardEntry;
  /** The leader's row. */
  isGold?: boolean;
}

export const RamadanLeaderBoardListItem = memo(function RamadanLeaderBoardListItem({
  item: { place, name, isYou, country, lots },
  isGold,
}: RamadanLeaderBoardListItemProps) {
  const t = useAppTranslation();
  return (
    <View style={[styles.row, isGold ? styles.gold : styles.plain]}>
      {isGold ? (
        <MedalPlace isRegular place={place} size={32} />
      ) : (
        <AppText fontFamily="f16w500" textAlign="center" style={styles.place}>
          {place}
        </AppText>
      )}
      <View style={styles.trader}>
        <AppText fontFamily="f16w500" numberOfLines={1}>
          {isYou ? t('you') : name}
        </AppText>
        <CountryLine code={country} />
      </View>
      <View style={styles.lots}>
        <AppText color="gray600" fontFamily="f12w400">
          {t('lots')}
        </AppText>
        <AppText fontFamily="f14w500">{lots}</AppText>
      </View>
    </View>
  );
});

/** Who has traded most today. */
export const RamadanLeaderBoard = observer(function RamadanLeaderBoard() {
  const t = useAppTranslation();
  const [leader, ...others] = ramadanStore.model?.leaderboard ?? [];
  if (!leader) return null;
  const arrow = (
    <IconView icon="ic_arrow_down_2" size={ms(16)} color={appTheme.colors.primary500} />
  );
  return (
    <View style={styles.board}>
      <Heading title="leaderboard" />
      <AppText color="gray600" textAlign="center">
        {t('leaderboardDescription')}
      </AppText>
      <RamadanLeaderBoardListItem isGold item={leader} />
      <View style={styles.lucky}>
        {arrow}
        <AppText color="primary500" fontFamily="f14w500">
          {t('luckyWinner')}
        </AppText>
        {arrow}
      </View>
      {others.length > 0 && (
        <View style={styles.others}>
          {others.map((entry, index) => (
            <RamadanLeaderBoardListItem key={index} item={entry} />
          ))}
        </View>
      )}
      <LearnMoreButton title="seeWinnersPastDays" />
    </View>
  );
});

const { gray300 } = appTheme.colors;

const styles = StyleSheet.create({
  board: { gap: ms(12) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    height: ms(84),
    paddingHorizontal: ms(16),
  },
  gold: { borderRadius: ms(8), backgroundColor: '#F8F0DD' },
  plain: { borderBottomWidth: 1, borderColor: gray300 },
  place: { width: 32 },
  trader: { flex: 1, gap: ms(2) },
  lots: { alignItems: 'flex-end', gap: ms(2) },
  lucky: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: ms(8) },
  // The last row's line lies under the edge.
  others: { borderWidth: 1, borderRadius: ms(8), borderColor: gray300, overflow: 'hidden' },
});
