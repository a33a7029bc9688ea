import { observer } from 'mobx-react-lite';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { emitter } from '@/core/navigation/emitter';
import { META_TRADER_SERVER_REAL } from '@/core/trading/metaTrader';
import { useAppTranslation } from '@/localization/i18n';
import { BonusAccountInfoView } from './BonusAccountInfoView';
import {
  BonusCardHeader,
  BonusLearnMoreLink,
  BonusRow,
  BonusVerticalTitleValue,
  dollars,
} from './BonusCardParts';
import type { BonusCardProps } from './HomeBonusWidgetView';

/** The bonus while it is traded. It can be closed only while it comes to its end. */
export const BonusInActiveStatusView = observer(function BonusInActiveStatusView({
  store,
}: BonusCardProps) {
  const t = useAppTranslation();
  const { status, account, profitStatistics } = store.info ?? {};
  return (
    <>
      <BonusCardHeader store={store} isClosable={status === 'CLOSING_IN_PROGRESS'} />
      <BonusRow>
        <BonusVerticalTitleValue title={t('available')} value={dollars(account?.balance)} />
        <BonusVerticalTitleValue
          title={t('profit')}
          value={dollars(profitStatistics?.availableProfit)}
        />
      </BonusRow>
      <BonusAccountInfoView store={store} />
      <PrimaryButton
        onPress={() =>
          emitter.emit('openMetaTrader', { server: META_TRADER_SERVER_REAL, hideMT4: true })
        }
        size="small"
        startIcon="ic_arrow_trending_up"
        title={t('tradeNow')}
      />
      <BonusLearnMoreLink />
    </>
  );
});
