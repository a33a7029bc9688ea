import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatNumber } from '@/utils/numbers';

interface WillReceiveBlockProps {
  title: TranslationKey;
  /** "-" while it is being found out. */
  amount: string;
  currency: string;
  /** Below the amount. */
  children?: ReactNode;
}

/** What a payment comes to in the end. */
export function WillReceiveBlock({ title, amount, currency, children }: WillReceiveBlockProps) {
  const t = useAppTranslation();
  return (
    <View style={styles.box}>
      <AppText color="textSecondary">{t(title)}</AppText>
      <AppText accessibilityLiveRegion="polite" color="eucalyptus700" fontFamily="f24w500">
        {`${amount === '-' ? amount : formatNumber(amount, 10)} ${currency}`}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: ms(4),
    padding: ms(16),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.backgroundCard,
  },
});
