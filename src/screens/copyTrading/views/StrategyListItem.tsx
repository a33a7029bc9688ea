import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { IconView } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import { formatNumber } from '@/utils/numbers';
import type { StrategyItem } from '../types';
import { AchievmentsView } from './AchievmentsView';
import { HTitleValue } from './HTitleValue';
import { ShareBar } from './ShareBar';
import { StrategyImage } from './StrategyImage';
import { StrategyRiskView } from './StrategyRiskView';
import { commissionText, gainLook } from './strategyTexts';

interface StrategyListItemProps {
  item: StrategyItem;
  onPress: (item: StrategyItem) => void;
  onFavoritePress: (item: StrategyItem) => void;
  /** One of the strategies that are offered to newcomers. */
  isTop?: boolean;
}

/** A strategy among others. A press opens it, the star keeps it. */
export const StrategyListItem = memo(function StrategyListItem({
  item,
  onPress,
  onFavoritePress,
  isTop = false,
}: StrategyListItemProps) {
  const t = useAppTranslation();
  const { strategyTitle, strategyImageLink, achievement, achievements, risk, isFavorites } = item;
  const gain = gainLook(item.gain);
  const investors = <HTitleValue title="investors" value={formatNumber(item.numInvestors, 3)} />;
  const commission = <HTitleValue title="commission" value={commissionText(item)} />;
  const isBadged = item.isCopying && !isTop;

  return (
    <View style={styles.card}>
      <AppTouchable
        onPress={() => onPress(item)}
        style={[styles.content, isBadged && styles.underBadge]}
      >
        {isBadged && (
          <View style={styles.copying}>
            <AppText color="primary800" fontFamily="f12w500">
              Copying
            </AppText>
          </View>
        )}
        <View style={styles.top}>
          <StrategyImage link={strategyImageLink} achievement={achievement} />
          <View style={styles.names}>
            <AppText fontFamily="f16w500" numberOfLines={2}>
              {strategyTitle}
            </AppText>
            {achievement && (
              <AppText color="gray600" fontFamily="f12w400">
                {t('topTrader')}
              </AppText>
            )}
          </View>
          <StrategyRiskView risk={risk} />
        </View>
        {!!achievements?.length && (
          <View style={styles.awards}>
            {achievements.map((award) => (
              <AchievmentsView key={award.intervalTitle} item={award} />
            ))}
          </View>
        )}
        <View style={styles.middle}>
          <View>
            <AppText color="gray600" fontFamily="f12w400">
              {t('gain')}
            </AppText>
            <AppText color={gain.color} fontFamily="f22w500">
              {gain.text}
            </AppText>
          </View>
          <View style={styles.facts}>
            {isTop ? investors : commission}
            {isTop ? commission : investors}
          </View>
        </View>
        <WinRate item={item} />
      </AppTouchable>
      <AppTouchable
        accessibilityLabel={`${t('favourites')}: ${strategyTitle}`}
        accessibilityRole="checkbox"
        aria-checked={isFavorites}
        hitSlop={ms(6)}
        onPress={() => onFavoritePress(item)}
        style={[styles.favorite, isBadged && { top: starTop + badgeHeight }]}
      >
        <IconView
          icon={isFavorites ? 'ic_strategy_action_favorite' : 'ic_strategy_action_not_favorite'}
          size={ms(24)}
        />
      </AppTouchable>
    </View>
  );
});

function WinRate({ item }: { item: StrategyItem }) {
  const profit = Number(item.profit);
  const sum = profit + Math.abs(Number(item.loss));
  if (!sum) return null;
  return (
    <View style={styles.winRate}>
      <HTitleValue title="winRate" value={ltrIsolate(formatNumber(item.winRate, 2, '%'))} />
      <ShareBar share={profit / sum} color="eucalyptus500" restColor="fireOpal500" />
      <View style={styles.results}>
        <HTitleValue
          reversed
          title="profit"
          value={ltrIsolate(`+${formatCurrency(item.profit, 'USD')}`)}
        />
        <HTitleValue reversed title="loss" value={ltrIsolate(formatCurrency(item.loss, 'USD'))} />
      </View>
    </View>
  );
}

const badgeHeight = ms(22);
const favoriteSize = ms(32);
const starTop = ms(20);

const styles = StyleSheet.create({
  card: {
    borderRadius: ms(12),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.gray300,
  },
  content: { gap: ms(12), padding: ms(16) },
  underBadge: { paddingTop: ms(16) + badgeHeight },
  copying: {
    position: 'absolute',
    top: 0,
    start: 0,
    height: badgeHeight,
    justifyContent: 'center',
    paddingHorizontal: ms(12),
    borderBottomEndRadius: ms(8),
    backgroundColor: appTheme.colors.primary100,
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(12),
    // The star lies over the card: it is a button of its own.
    paddingEnd: favoriteSize,
  },
  names: { flex: 1 },
  awards: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(16) },
  middle: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  facts: { flex: 1, alignItems: 'flex-end', gap: ms(6) },
  winRate: { gap: ms(8) },
  results: { flexDirection: 'row', justifyContent: 'space-between', gap: ms(8) },
  favorite: {
    position: 'absolute',
    top: starTop,
    end: ms(12),
    width: favoriteSize,
    height: favoriteSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
