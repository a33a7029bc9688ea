import { PaymentResultScreen, paymentOutcomes } from '@/components/payments/PaymentResultScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { checkTransaction } from '@/core/payments/checkTransaction';
import type { PaymentResultStatus } from '@/core/payments/types';
import { useAppTranslation } from '@/localization/i18n';
import { type WithdrawalResult, withdrawnAmount } from './results';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WithdrawFormTransactionStatusScreen: WithdrawalResult & { status?: PaymentResultStatus };
  }
}

/** The gateway has the withdrawal, or has had it. */
export function WithdrawFormTransactionStatusScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const {
    transactionId,
    status = 'inProgress',
    ...result
  } = useRouteParams<'WithdrawFormTransactionStatusScreen'>();
  return (
    <PaymentResultScreen
      amount={withdrawnAmount(result)}
      buttons={[
        {
          title: t('checkTransaction'),
          onPress: () => checkTransaction(navigation),
        },
      ]}
      outcome={
        status === 'inProgress'
          ? { ...paymentOutcomes.inProgress, message: 'transactionInProgress' }
          : paymentOutcomes[status]
      }
      title={t('withdrawal')}
      transactionId={transactionId}
    />
  );
}
