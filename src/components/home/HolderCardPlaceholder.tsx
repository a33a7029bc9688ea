import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AccountListItemBackground } from '@/components/accounts/AccountListItemBackground';
import { cardHeight, HolderCard, HolderCardButton } from '@/components/accounts/HolderCard';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import { loadHolders } from './loadHolders';

/** Keeps the place of a carousel that loads. */
export function HolderCardLoading() {
  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <AccountListItemBackground />
        <ActivityIndicator color={appTheme.colors.primary500} size="large" />
      </View>
    </View>
  );
}

/** In place of a carousel whose load failed: no card would say that there is no money. */
export function HolderCardFailed() {
  const t = useAppTranslation();
  return (
    <View style={styles.place}>
      <HolderCard title={t('errorToast')} subtitle="">
        <HolderCardButton title={t('tryAgainButton')} onPress={loadHolders} />
      </HolderCard>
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
