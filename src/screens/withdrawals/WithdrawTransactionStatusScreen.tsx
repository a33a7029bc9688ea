import { observer } from 'mobx-react-lite';
import { PaymentResultScreen, paymentOutcomes } from '@/components/payments/PaymentResultScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { checkTransaction } from '@/core/payments/checkTransaction';
import { useAppTranslation } from '@/localization/i18n';
import { type WithdrawalResult, withdrawnAmount } from './results';
import { useCreateWithdraw } from './useCreateWithdraw';
import type { WithdrawStore } from './WithdrawStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WithdrawTransactionStatusScreen: WithdrawalResult & {
      store: WithdrawStore;
      /** How the provider calls it. */
      type?: 'withdraw' | 'deposit';
    };
  }
}

/** How a withdrawal to a card or on a provider's page ended. */
export const WithdrawTransactionStatusScreen = observer(function WithdrawTransactionStatusScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store, type, transactionId, ...result } =
    useRouteParams<'WithdrawTransactionStatusScreen'>();
  const createWithdraw = useCreateWithdraw(store, { replaces: true });
  const status = store.withdrawStatus ?? 'fail';
  const isLoading = store.isCreating;

  function tryAgain() {
    store.withdrawal.confirmAgain();
    return createWithdraw();
  }

  function repeat() {
    navigation.popToTop();
    navigation.navigate('WithdrawScreen', { account: store.from });
  }

  return (
    <PaymentResultScreen
      amount={withdrawnAmount(result)}
      buttons={
        status === 'fail'
          ? [{ title: t('tryAgainButton'), isLoading, onPress: tryAgain }]
          : [
              {
                title: t('repeat'),
                type: 'secondary',
                isWeighty: true,
                isLoading,
                onPress: repeat,
              },
              {
                title: t('checkTransaction'),
                isLoading,
                onPress: () => checkTransaction(navigation),
              },
            ]
      }
      outcome={paymentOutcomes[status]}
      title={t(type === 'deposit' ? 'deposit' : 'withdrawal')}
      transactionId={transactionId}
    />
  );
});
