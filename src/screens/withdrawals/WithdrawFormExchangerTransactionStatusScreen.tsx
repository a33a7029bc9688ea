/*
 * Shows the result of a withdrawal that an exchanger is handling, with a single button whose
 * purpose depends on the link. With `exchangerLink` it opens the exchanger's page and the text
 * asks for that step; without it, the button leads to checking the transaction and the text says
 * that it is in progress.
 */
import { PaymentResultScreen } from '@/components/payments/PaymentResultScreen';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { checkTransaction } from '@/core/payments/checkTransaction';
import { useAppTranslation } from '@/localization/i18n';
import { openLink } from '@/utils/urls';
import { type WithdrawalResult, withdrawnAmount } from './results';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WithdrawFormExchangerTransactionStatusScreen: WithdrawalResult & {
      /** The exchanger's own page. */
      exchangerLink?: string;
    };
  }
}

/** The exchanger has the withdrawal, and the customer has to get in touch. */
export function WithdrawFormExchangerTransactionStatusScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // What remains in `result` is the withdrawal's own data, from which `withdrawnAmount` makes the
  // amount shown.
  const { transactionId, exchangerLink, ...result } =
    useRouteParams<'WithdrawFormExchangerTransactionStatusScreen'>();
  return (
    <PaymentResultScreen
      amount={withdrawnAmount(result)}
      buttons={[
        exchangerLink
          ? {
              title: t('goToExchanger'),
              endIcon: 'arrow_top_right_on_square',
              onPress: () => openLink(exchangerLink),
            }
          : {
              title: t('checkTransaction'),
              // Without a link there is nothing to open, so the customer follows the transaction
              // inside the app.
              onPress: () => checkTransaction(navigation),
            },
      ]}
      outcome={{
        headline: 'exchangerPending',
        message: exchangerLink ? 'exchangerPendingDescription' : 'transactionInProgress',
        picture: 'time',
      }}
      title={t('withdrawal')}
      transactionId={transactionId}
    />
  );
}
