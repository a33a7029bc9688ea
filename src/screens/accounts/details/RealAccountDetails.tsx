import { observer } from 'mobx-react-lite';
import { type RefObject, useState } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import { AccountCardSection } from '@/components/trading/AccountCardSection';
import type { RealAccountDetailsStore } from '@/core/accounts/RealAccountDetailsStore';
import { hasTranslation, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { delay } from '@/utils/delay';
import { fixRateAmount, fixRateTitle } from '@/utils/money';
import type { AccountLeverageStore } from './AccountLeverageStore';
import { RealAccountDetailsLeverageTitleValueView } from './RealAccountDetailsLeverageTitleValueView';
import { SwapFreeSwitch } from './SwapFreeSwitch';
import { TariffConditions } from './tariffConditions';

/** Until the conditions have come in or gone. */
const expansionMs = 500;

interface RealAccountDetailsProps {
  store: RealAccountDetailsStore;
  leverageStore: AccountLeverageStore;
  scrollView: RefObject<ScrollView | null>;
}

/** What the account is like, and the conditions of its tariff. */
export const RealAccountDetails = observer(function RealAccountDetails({
  store,
  leverageStore,
  scrollView,
}: RealAccountDetailsProps) {
  const t = useAppTranslation();
  const [isExpanded, setExpanded] = useState(false);
  const { isFixRate, fixRateValue, status = '', tariffName = '' } = store.fullAccountModel ?? {};
  const conditions = TariffConditions[tariffName.toLowerCase()];

  function rateText() {
    if (!isFixRate) return t('no');
    const rate = fixRateAmount(fixRateValue);
    return rate ? fixRateTitle(rate) : t('yes');
  }
  async function toggle() {
    setExpanded(!isExpanded);
    await delay(expansionMs);
    scrollView.current?.scrollToEnd();
  }

  return (
    <AccountCardSection title={t('accountDetailsSection')}>
      {store.isSwapFreeAvailable && <SwapFreeSwitch store={store} />}
      <RealAccountDetailsLeverageTitleValueView store={leverageStore} />
      {typeof isFixRate === 'boolean' && (
        <HorizontalTitleValueView title={t('fixRate')} value={rateText()} />
      )}
      {hasTranslation(status) && <HorizontalTitleValueView title={t('status')} value={t(status)} />}
      {conditions && isExpanded && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.conditions}>
          <HorizontalTitleValueView title={t('commission')} value={conditions.commission} />
          <HorizontalTitleValueView title={t('spread')} value={conditions.spread} />
          <HorizontalTitleValueView title={t('orderVolume')} value={conditions.orderVolume} />
          <HorizontalTitleValueView
            title={t('maximumOpenPositionsAndPendingOrders')}
            titleNumberOfLines={2}
            value={conditions.maxOpenPositions}
          />
          <HorizontalTitleValueView
            title={t('marketExecution')}
            value={conditions.marketExecution}
          />
        </Animated.View>
      )}
      {conditions && (
        <AppTouchable
          aria-expanded={isExpanded}
          hitSlop={ms(8)}
          onPress={toggle}
          style={styles.more}
        >
          <AppText color="brandDark" fontFamily="f14w500">
            {t(isExpanded ? 'viewLess' : 'viewMore')}
          </AppText>
        </AppTouchable>
      )}
    </AccountCardSection>
  );
});

const styles = StyleSheet.create({
  conditions: { gap: ms(16) },
  more: { alignSelf: 'flex-start' },
});
