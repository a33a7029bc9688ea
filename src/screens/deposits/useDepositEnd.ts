import { useRef } from 'react';
import { useFreshBalances } from '@/core/accounts/useFreshBalances';
import { useAppNavigation } from '@/core/navigation/navigation';
import { readReturnedAmount } from '@/core/payments/amounts';
import { errorReporting } from '@/platform/errorReporting';
import { log } from '@/platform/log';
import { getQueryParams } from '@/utils/urls';
import type { DepositFlow } from './depositFlow';
import type { DepositOutcome } from './returnAddress';

/**
 * Ends a deposit, once, by what its payment page has returned with: shows the result, or leaves after
 * a cancelled payment. False when the address says too little for it.
 */
export function useDepositEnd({ store, onSuccess }: DepositFlow) {
  const navigation = useAppNavigation();
  const hasEnded = useRef(false);
  useFreshBalances();

  return function end(outcome: DepositOutcome, url: string) {
    if (hasEnded.current) return true;
    if (outcome === 'cancelled') {
      hasEnded.current = true;
      if (onSuccess) onSuccess();
      else navigation.popToTop();
      return true;
    }
    store.setDepositStatus(outcome);
    const { id = '', currency, amount } = getQueryParams(url);
    if (!currency) {
      log('[useDepositEnd] return address without a currency');
      errorReporting.captureException(new Error('A payment page returned without a currency'));
      return false;
    }
    hasEnded.current = true;
    // The form below the result shows what its destination has.
    store.destinations.fetch();
    navigation.replace('DepositTransactionStatusScreen', {
      amount: readReturnedAmount(amount, currency),
      currency,
      transactionId: id,
      store,
      onSuccess,
    });
    return true;
  };
}
