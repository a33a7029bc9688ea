import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { HorizontalListItem } from '@/components/rows/HorizontalListItem';
import { ResultScreen } from '@/components/screen/ResultScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import type { PaymentResultStatus } from '@/core/payments/types';
import type { IconName } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import { type DepositFlow, leaveDeposit } from './depositFlow';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    DepositTransactionStatusScreen: DepositFlow & {
      amount: string;
      currency: string;
      transactionId: string;
      /** Every digit of the amount counts. */
      isCrypto?: boolean;
    };
  }
}

type Result = [headline: TranslationKey, message: TranslationKey, picture: IconName];

const inProgress: Result = ['paymentInProcess', 'depositInProgressMessage', 'time'];
const results: Record<PaymentResultStatus, Result> = {
  success: ['paymentSuccess', 'depositSuccessMessage', 'success_green'],
  inProgress,
  pending: inProgress,
  fail: ['paymentFail', 'depositFailMessage', 'deposit_fail'],
};

/** How a deposit ended. */
export const DepositTransactionStatusScreen = observer(function DepositTransactionStatusScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store, onSuccess, amount, currency, transactionId, isCrypto } =
    useRouteParams<'DepositTransactionStatusScreen'>();
  const [headline, message, picture] = results[store.depositStatus ?? 'fail'];
  return (
    <ResultScreen
      buttons={[
        { title: t('checkTransaction'), onPress: () => leaveDeposit(navigation, onSuccess) },
      ]}
      headline={t(headline)}
      message={t(message)}
      picture={picture}
      title={t('deposit')}
    >
      {(transactionId || amount) && (
        <View style={styles.details}>
          {!!transactionId && (
            <HorizontalListItem title={t('transactionId')} value={transactionId} />
          )}
          {!!amount && (
            <HorizontalListItem
              title={t('amount')}
              value={
                isCrypto ? ltrIsolate(`${amount} ${currency}`) : formatCurrency(amount, currency)
              }
            />
          )}
        </View>
      )}
    </ResultScreen>
  );
});

const styles = StyleSheet.create({
  details: {
    gap: ms(8),
    marginTop: ms(20),
    padding: ms(16),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.backgroundCard,
  },
});
