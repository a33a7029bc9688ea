import type { Transaction } from '@/core/api/types';
import type { AppNavigation, RouteCall } from '@/core/navigation/navigation';
import { isPaidAtOnce, statusOf } from '@/core/orders/paymentOrders';
import { checkTransaction } from '@/core/payments/checkTransaction';
import { moneyMoved } from '@/core/payments/moneyMoved';
import { tellWhoLeft } from '@/core/payments/tellWhoLeft';
import { expandExponent } from '@/utils/money';
import type { DepositStore } from './DepositStore';
import { type CreateDepositResult, fetchHtmlForm } from './depositApi';
import { readReturnAddress } from './returnAddress';

/** What every screen of a deposit hands to the next. */
export interface DepositFlow {
  store: DepositStore;
  /** Of the screen that asked for the deposit: runs in place of the way to the payments. */
  onSuccess?: () => void;
}

/** Coins that the customer sends from a wallet of their own. */
export interface CryptoDepositData {
  amount: string;
  currency: string;
  /** Where they are sent to. */
  URL: string;
  /** Without it some coins find no owner. */
  tag?: string;
  /** Address of the picture. */
  qr?: string;
  transactionID: string;
}

/** The screen with which a created deposit goes on; nothing when its page could not be fetched. */
export async function nextDepositScreen(
  result: CreateDepositResult,
  flow: DepositFlow,
): Promise<RouteCall | undefined> {
  const { requestType, URL, headers, payload, transactionID = '' } = result;
  switch (requestType) {
    case 'RT_CRYPTO': {
      const { amount = '', currency = '', qr, tag } = payload ?? {};
      const form = {
        amount: expandExponent(amount),
        currency,
        qr,
        tag,
        URL,
        transactionID: String(transactionID),
      };
      return ['SendCryptoScreen', { form, ...flow }];
    }
    case 'RT_GET':
      return ['DepositWebViewScreen2', { link: URL, headers, ...flow }];
    case 'RT_FRAME':
      return ['DepositWebViewScreen2', { link: URL, ...flow }];
    case 'RT_INFO':
      return ['PostDepositScreen', { text: URL, onSuccess: flow.onSuccess }];
    default: {
      const form = await fetchHtmlForm(result);
      return form === undefined ? undefined : ['DepositWebViewScreen2', { form, ...flow }];
    }
  }
}

/** For a deposit whose customer has left. */
export function endUnseen(result: CreateDepositResult, { store }: DepositFlow) {
  const outcome = readReturnAddress(result.URL) ?? 'pending';
  if (!isPaidAtOnce(result) || outcome === 'cancelled') return;
  moneyMoved();
  store.destinations.fetch();
  tellWhoLeft('deposit', outcome);
}

/** For a deposit whose answer got lost, but which the history shows. */
export function resultOf(transaction: Transaction, flow: DepositFlow): RouteCall {
  const { transactionID, dstAmount } = transaction;
  moneyMoved();
  flow.store.destinations.fetch();
  flow.store.setDepositStatus(statusOf(transaction));
  const { value: amount, currency } = dstAmount;
  const transactionId = String(transactionID);
  return ['DepositTransactionStatusScreen', { ...flow, amount, currency, transactionId }];
}

/** The deposit is over: back to whoever asked for it, or to the payments. */
export function leaveDeposit(navigation: AppNavigation, onSuccess?: () => void) {
  if (onSuccess) onSuccess();
  else checkTransaction(navigation);
}
