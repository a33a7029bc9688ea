import { observer } from 'mobx-react-lite';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FOREX_COURSE_URL } from '@/core/links/appSharedUrls';
import { useAppTranslation } from '@/localization/i18n';
import { AppText } from '@/theme';
import { openLink } from '@/utils/urls';
import {
  BonusCardHeader,
  BonusLearnMoreLink,
  BonusRow,
  BonusVerticalTitleValue,
  dollars,
} from './BonusCardParts';
import type { BonusCardProps } from './HomeBonusWidgetView';

/** The bonus has ended and left nothing. */
export const BonusStatusClosedNoProfitView = observer(function BonusStatusClosedNoProfitView({
  store,
}: BonusCardProps) {
  const t = useAppTranslation();
  const { availableProfit, totalProfit } = store.info?.profitStatistics ?? {};
  return (
    <>
      <BonusCardHeader store={store} />
      <BonusRow>
        <BonusVerticalTitleValue title={t('available')} value={dollars(availableProfit)} />
        <BonusVerticalTitleValue title={t('profit')} value={dollars(totalProfit)} />
      </BonusRow>
      <AppText color="textSecondary">{t('bonusClosedNoProfitMessage')}</AppText>
      <PrimaryButton
        onPress={() => openLink(FOREX_COURSE_URL)}
        size="small"
        startIcon="ic_book_open"
        title={t('takeTheCourse')}
      />
      <BonusLearnMoreLink />
    </>
  );
});
