import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import { AccountCardSection } from '@/components/trading/AccountCardSection';
import type { BackendId } from '@/core/accounts/types';
import { navigateToTab, useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';

const investorBoard = 0;

/** What copy trading makes of the account. */
export function AccountDetailsVuzeduvozSection({ accountID }: { accountID: BackendId }) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <AccountCardSection title={t('accountDetailsVuzeduvozSection')}>
      <HorizontalTitleValueView
        title={t('accountDetailsVuzeduvozPublish')}
        titleNumberOfLines={2}
        value={t('accountDetailsVuzeduvozPublishAction')}
        valueColor="brandDark"
        pressable
        onPress={() => navigation.navigate('CreateStrategyScreen', { accountID })}
      />
      <HorizontalTitleValueView
        title={t('accountDetailsVuzeduvozCopy')}
        titleNumberOfLines={2}
        value={t('accountDetailsVuzeduvozCopyAction')}
        valueColor="brandDark"
        pressable
        onPress={() => navigateToTab(navigation, 'VuzeduvozTab', { tab: investorBoard })}
      />
    </AccountCardSection>
  );
}
