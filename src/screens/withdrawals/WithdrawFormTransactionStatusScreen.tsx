import { PaymentResultScreen } from '@/components/payments/PaymentResultScreen';
import { navigateToTab, useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { type WithdrawalResult, withdrawnAmount } from './results';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WithdrawFormTransactionStatusScreen: WithdrawalResult;
  }
}

/** The gateway has the withdrawal. */
export function WithdrawFormTransactionStatusScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { transactionId, ...result } = useRouteParams<'WithdrawFormTransactionStatusScreen'>();
  return (
    <PaymentResultScreen
      amount={withdrawnAmount(result)}
      buttons={[
        {
          title: t('checkTransaction'),
          onPress: () => navigateToTab(navigation, 'PaymentsTab'),
        },
      ]}
      outcome={{ headline: 'paymentInProcess', message: 'transactionInProgress', picture: 'time' }}
      title={t('withdrawal')}
      transactionId={transactionId}
    />
  );
}
