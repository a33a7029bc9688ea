import { observer } from 'mobx-react-lite';
import { PaymentResultScreen, paymentOutcomes } from '@/components/payments/PaymentResultScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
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

/** How a deposit ended. */
export const DepositTransactionStatusScreen = observer(function DepositTransactionStatusScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store, onSuccess, amount, currency, transactionId, isCrypto } =
    useRouteParams<'DepositTransactionStatusScreen'>();
  const shown = isCrypto ? ltrIsolate(`${amount} ${currency}`) : formatCurrency(amount, currency);
  return (
    <PaymentResultScreen
      amount={amount && shown}
      buttons={[
        { title: t('checkTransaction'), onPress: () => leaveDeposit(navigation, onSuccess) },
      ]}
      outcome={paymentOutcomes[store.depositStatus ?? 'fail']}
      title={t('deposit')}
      transactionId={transactionId}
    />
  );
});
