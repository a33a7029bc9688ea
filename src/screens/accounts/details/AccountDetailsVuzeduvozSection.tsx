import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AccountCardSection } from '@/components/trading/AccountCardSection';
import type { BackendId } from '@/core/accounts/types';
import { investorTab } from '@/core/navigation/copyTradingTabs';
import { navigateToTab, useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';

interface OfferProps {
  title: string;
  action: string;
  onPress: () => void;
}

const Offer = ({ title, action, onPress }: OfferProps) => (
  <AppTouchable onPress={onPress} style={styles.offer}>
    <AppText color="gray600" numberOfLines={2} style={styles.title}>
      {title}
    </AppText>
    <AppText color="brandDark" fontFamily="f14w500">
      {action}
    </AppText>
  </AppTouchable>
);

/** What copy trading makes of the account. */
export function AccountDetailsVuzeduvozSection({ accountID }: { accountID: BackendId }) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <AccountCardSection title={t('accountDetailsVuzeduvozSection')}>
      <Offer
        title={t('accountDetailsVuzeduvozPublish')}
        action={t('accountDetailsVuzeduvozPublishAction')}
        onPress={() => navigation.navigate('CreateStrategyScreen', { accountID })}
      />
      <Offer
        title={t('accountDetailsVuzeduvozCopy')}
        action={t('accountDetailsVuzeduvozCopyAction')}
        onPress={() => navigateToTab(navigation, 'VuzeduvozTab', { tab: investorTab })}
      />
    </AccountCardSection>
  );
}

const styles = StyleSheet.create({
  offer: { flexDirection: 'row', alignItems: 'center', gap: ms(12), minHeight: ms(24) },
  title: { flex: 1 },
});
