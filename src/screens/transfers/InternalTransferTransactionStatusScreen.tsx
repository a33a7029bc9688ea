/*
 * Shows the outcome of a transfer and offers the ways on from it. The amount and the pending mark
 * come as route parameters, while the status is read from the store shared with the form.
 * Repeating returns to that form, which asks for confirmation again before anything is sent.
 */
import { observer } from 'mobx-react-lite';
import { PaymentResultScreen, paymentOutcomes } from '@/components/payments/PaymentResultScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { checkTransaction } from '@/core/payments/checkTransaction';
import { useAppTranslation } from '@/localization/i18n';
import { formatCurrency } from '@/utils/money';
import type { InternalTransferStore, TransferResult } from './InternalTransferStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    InternalTransferTransactionStatusScreen: TransferResult & {
      store: InternalTransferStore;
      onSuccess?: () => void;
      isPendingApprove?: boolean;
    };
  }
}

/** How a transfer ended. */
export const InternalTransferTransactionStatusScreen = observer(
  function InternalTransferTransactionStatusScreen() {
    const t = useAppTranslation();
    const navigation = useAppNavigation();
    const { store, amount, currency, onSuccess, isPendingApprove } =
      useRouteParams<'InternalTransferTransactionStatusScreen'>();
    // A store without a status counts as failed, though a pending approval still outranks this
    // below.
    const status = store.transferStatus ?? 'fail';

    function repeat() {
      // Goes back to the form beneath, whose store still holds the typed amount; `repeat` makes it
      // open the confirmation.
      navigation.popTo('InternalTransferScreen', { account: store.from, repeat: true });
    }

    function leave() {
      // The screen that asked for the transfer decides where to go; otherwise the way leads to the
      // payments.
      if (onSuccess) onSuccess();
      else checkTransaction(navigation);
    }

    return (
      <PaymentResultScreen
        amount={formatCurrency(amount, currency)}
        buttons={
          status === 'fail' && !isPendingApprove
            ? [{ title: t('tryAgainButton'), onPress: repeat }]
            : [
                { title: t('sharedOkay'), onPress: leave },
                { title: t('repeat'), type: 'secondary', isWeighty: true, onPress: repeat },
              ]
        }
        outcome={
          isPendingApprove
            ? { ...paymentOutcomes.pending, message: 'depositPendingMessage' }
            : paymentOutcomes[status]
        }
        title={t('internalTransfer')}
      />
    );
  },
);
