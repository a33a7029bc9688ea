/*
 * Sends a created withdrawal on to its next screen: with a redirect address to the web view,
 * otherwise to the result, after its status was put into the store.
 */
import { useAppNavigation } from '@/core/navigation/navigation';
import { useWithdrawalSteps } from './useWithdrawalSteps';
import type { WithdrawStore } from './WithdrawStore';

/** Creates the confirmed withdrawal, and goes on to the provider's page or to the result. */
export function useCreateWithdraw(store: WithdrawStore, { replaces = false } = {}) {
  const navigation = useAppNavigation();

  return useWithdrawalSteps(store.withdrawal, {
    onCreated() {
      const { created, receipt, status } = store.withdrawal;
      // Replacing takes the calling screen off the stack, so that back doesn't lead to it again.
      const open = replaces ? navigation.replace : navigation.push;
      if (created?.redirectUrl) {
        open('WithdrawWebViewScreen', { store });
        return;
      }
      store.setWithdrawStatus(status);
      open('WithdrawTransactionStatusScreen', {
        store,
        type: 'withdraw',
        transactionId: created?.id,
        ...receipt,
      });
    },
  });
}
