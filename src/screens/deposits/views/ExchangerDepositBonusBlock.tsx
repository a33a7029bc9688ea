import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { InformationView } from '@/components/rows/InformationView';
import type { DepositBonusWidget } from '@/core/api/types';
import { useAppTranslation } from '@/localization/i18n';
import type { ExchangerBonusStore } from '../ExchangerBonusStore';
import { BonusBlock } from './BonusBlock';

interface ExchangerDepositBonusBlockProps {
  store: ExchangerBonusStore;
}

/** Without an offer the bonus can be switched all the same. */
const noOffer: DepositBonusWidget = {
  bonusPercent: '50',
  bonusAmount: '0',
  currency: 'USD',
  isIncreasedPercentage: false,
  bgColor: 'COLOR_NONE',
  isActiveByDefault: false,
};

export const ExchangerDepositBonusBlock = observer(function ExchangerDepositBonusBlock({
  store,
}: ExchangerDepositBonusBlockProps) {
  const t = useAppTranslation();
  useEffect(() => {
    store.init();
  }, [store]);

  if (!store.isAllowed) return null;
  return (
    <BonusBlock
      data={store.offer.data ?? noOffer}
      isEnabled={store.isEnabled}
      offer={store.offer}
      onToggle={store.setEnabled}
    >
      {store.isEnabled && (
        <InformationView
          icon="ic_info_circle_filled"
          text={t('exchangerBonusSubsequentInfo')}
          type="info"
        />
      )}
    </BonusBlock>
  );
});
