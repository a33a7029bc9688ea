import { StyleSheet, View } from 'react-native';
import { AccountListItemBackground } from '@/components/accounts/AccountListItemBackground';
import {
  AccountOrWalletCard,
  AccountOrWalletCardButton,
  cardHeight,
} from '@/components/accounts/AccountOrWalletCard';
import { Spinner } from '@/components/loading/Spinner';
import { askForAccountsAndWallets } from '@/core/accounts/loadAccountsAndWallets';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';

/** Keeps the place of a carousel that loads. */
export function AccountOrWalletCardLoading() {
  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <AccountListItemBackground />
        <Spinner size="large" />
      </View>
    </View>
  );
}

/** In place of a carousel whose load failed: no card would say that there is no money. */
export function AccountOrWalletCardFailed() {
  const t = useAppTranslation();
  return (
    <View style={styles.place}>
      <AccountOrWalletCard title={t('errorToast')} subtitle="">
        <AccountOrWalletCardButton title={t('tryAgainButton')} onPress={askForAccountsAndWallets} />
      </AccountOrWalletCard>
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as a carousel with its dots, so that nothing jumps when the cards arrive.
  place: { paddingHorizontal: ms(16), paddingBottom: ms(24) },
  card: {
    height: cardHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(12),
    overflow: 'hidden',
  },
});
