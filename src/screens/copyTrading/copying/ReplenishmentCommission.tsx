import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { InformationView } from '@/components/rows/InformationView';
import { AppRadioButton } from '@/components/selection/AppRadioButton';
import { translate, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import type { SubscriptionPayment } from '../types';
import type { StartCopyingChosenAccountReplenishmentStore } from './StartCopyingChosenAccountReplenishmentStore';

interface CommissionProps {
  store: StartCopyingChosenAccountReplenishmentStore;
  payment: SubscriptionPayment;
}

/** Which commission to pay, where the strategy leaves the choice. */
export const ReplenishmentChooseCommission = observer(function ReplenishmentChooseCommission({
  store: { isPercentCommission, setPercentCommission },
  payment,
}: CommissionProps) {
  const t = useAppTranslation();
  if (!payment.fixedCommission || !payment.percentCommission) return null;
  return (
    <View role="radiogroup" aria-label={t('chooseYourCommission')} style={styles.choice}>
      <AppText accessibilityRole="header" fontFamily="f20w500">
        {t('chooseYourCommission')}
      </AppText>
      <AppRadioButton
        hintMessage={t('fixedCommissionPayerMessage')}
        hintTitle={t('fixedCommissionSheetTitle')}
        isSelected={!isPercentCommission}
        onPress={() => setPercentCommission(false)}
        title="fixedCommission"
      />
      <AppRadioButton
        hintMessage={t('percentDescription')}
        hintTitle={t('percentCommissionSheetTittle')}
        isSelected={isPercentCommission}
        onPress={() => setPercentCommission(true)}
        title="percentCommission"
      />
    </View>
  );
});

/** What the chosen commission comes to. */
export function commissionDescription(
  { fixedCommission, percentCommission }: SubscriptionPayment,
  isPercentCommission: boolean,
) {
  if (isPercentCommission && percentCommission) {
    return translate('commissionPercentDescription', { percent: percentCommission.commission });
  }
  if (!fixedCommission) return '';
  const { commission, srcAmount, dstAmount, dstCurrency, dstIsFixRate } = fixedCommission;
  const values = {
    commissionAmount: formatCurrency(commission, 'USD'),
    amount: formatCurrency(srcAmount, 'USD'),
  };
  const isInDollars = dstCurrency === 'USD';
  if (isInDollars && !dstIsFixRate) return translate('commissionDescription2', values);
  const atAccount = formatCurrency(dstAmount ?? '0', dstCurrency);
  return translate('commissionDescription', {
    ...values,
    localCurrencyAmount: isInDollars ? `${atAccount} USD ${translate('fixRate')}` : atAccount,
  });
}

export const CommissionForCopyingView = observer(function CommissionForCopyingView({
  store,
  payment,
}: CommissionProps) {
  const t = useAppTranslation();
  return (
    <InformationView
      element={
        <View style={styles.texts}>
          <AppText fontFamily="f14w500">{t('commissionTitle')}</AppText>
          <AppText>{commissionDescription(payment, store.isPercentCommission)}</AppText>
        </View>
      }
      icon="ic_info"
      type="info"
    />
  );
});

const styles = StyleSheet.create({
  choice: { gap: ms(12) },
  texts: { flex: 1, gap: ms(4) },
});
