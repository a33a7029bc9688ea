import { useRef } from 'react';
import { WebPageScreen } from '@/components/screen/WebPageScreen';
import { useFreshBalances } from '@/core/accounts/useFreshBalances';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { readReturnedAmount } from '@/core/payments/amounts';
import { offerPaymentApp } from '@/core/payments/offerPaymentApp';
import { paymentPageHeaders } from '@/core/payments/paymentPageHeaders';
import type { PaymentResultStatus } from '@/core/payments/types';
import { useAppTranslation } from '@/localization/i18n';
import { getMoneyStatus, getQueryParams } from '@/utils/urls';
import type { WithdrawStore } from './WithdrawStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WithdrawWebViewScreen: { store: WithdrawStore };
  }
}

type Outcome = PaymentResultStatus | 'cancelled';

/** The words of the page's return address. Some providers take a withdrawal for a deposit of theirs. */
const outcomes: Record<'withdrawal' | 'deposit', Partial<Record<string, Outcome>>> = {
  withdrawal: { requested: 'inProgress' },
  deposit: {
    approved: 'success',
    requested: 'inProgress',
    rejected: 'fail',
    cancelled: 'cancelled',
  },
};

/** The page on which the provider asks how much is withdrawn, and where it goes. */
export function WithdrawWebViewScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'WithdrawWebViewScreen'>();
  const hasEnded = useRef(false);
  useFreshBalances();

  function follow(url: string) {
    const { type, status = '' } = getMoneyStatus(url) ?? {};
    const outcome = type && outcomes[type][status];
    if (!outcome || hasEnded.current) return;
    hasEnded.current = true;
    if (outcome === 'cancelled') {
      navigation.popToTop();
      return;
    }
    store.setWithdrawStatus(outcome);
    store.refresh();
    const { id, currency, amount } = getQueryParams(url);
    navigation.replace('WithdrawTransactionStatusScreen', {
      store,
      type: type === 'deposit' ? 'deposit' : 'withdraw',
      // Of a withdrawal they are hundredths in every currency.
      amount: readReturnedAmount(amount),
      currency,
      transactionId: id,
    });
  }

  return (
    <WebPageScreen
      headers={paymentPageHeaders}
      onAddress={follow}
      onAppLink={offerPaymentApp}
      title={t('withdraw')}
      titleAlign="left"
      url={store.withdrawal.created?.redirectUrl ?? ''}
    />
  );
}
