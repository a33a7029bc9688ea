import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { BONUS_111_HOME_ANCHOR } from '@/core/home/homeAnchors';
import { appTheme, ms } from '@/theme';
import { BonusInActiveStatusView } from './BonusInActiveStatusView';
import { BonusStatusClosed } from './BonusStatusClosed';
import { BonusStatusClosedNoProfitView } from './BonusStatusClosedNoProfitView';
import {
  BonusStatusClosedHasProfitCanWithdrawView,
  BonusStatusClosedRecentlyHasProfitView,
} from './BonusStatusClosedProfitViews';
import type { BonusWidgetStore } from './BonusWidgetStore';
import { GetBonusStatusView } from './GetBonusStatusView';

export interface BonusCardProps {
  store: BonusWidgetStore;
}

const cards: Partial<Record<string, ComponentType<BonusCardProps>>> = {
  NOT_PARTICIPANT: GetBonusStatusView,
  CLOSED_NO_PROFIT: BonusStatusClosedNoProfitView,
  CLOSED_RECENTLY_WITH_PROFIT: BonusStatusClosedRecentlyHasProfitView,
  CLOSED_HAS_PROFIT: BonusStatusClosedHasProfitCanWithdrawView,
  CLOSED_ALL_PROFIT_WITHDRAWN: BonusStatusClosed,
};

/** The card of the bonus of $111, as the customer's place in it wants it. */
export const HomeBonusWidgetView = observer(function HomeBonusWidgetView({
  store,
}: BonusCardProps) {
  const { info } = store;
  if (!info || info.widgetCloseInfo?.isClosed || info.status === 'INVALID') return null;
  const Card = cards[info.status ?? ''] ?? BonusInActiveStatusView;
  return (
    <View nativeID={BONUS_111_HOME_ANCHOR} style={styles.card}>
      <Card store={store} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    marginHorizontal: ms(16),
    padding: ms(16),
    gap: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.backgroundCard,
  },
});
