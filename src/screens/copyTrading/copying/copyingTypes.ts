import type { SelectionAccount } from '@/components/accounts/selectionAccount';
import type { TranslationKey } from '@/localization/i18n';
import type { CopyableAccount, SubscriptionDraft, SubscriptionDraftRequest } from '../types';
import { validateProportion } from '../views/proportion';

/** How the customer came by the account that copies. */
export type CopyingType = 'account' | 'duplicate' | 'newAccount';

/** Open positions and whatever comes, or only what comes. */
export type CopyingMode = 'allOrders' | 'newOrders';

export const toCopyingItem = ({ name, ...account }: CopyableAccount): SelectionAccount => ({
  accountID: account.accountID,
  accountName: name,
  balance: account.balance,
  currency: account.currency,
  tariffName: account.tariffName,
  platform: account.platform,
});

export function copyingAccountTitle(type: CopyingType): TranslationKey {
  if (type === 'duplicate') return 'yourDuplicatedAccount';
  return type === 'newAccount' ? 'yourNewAccount' : 'chosenAccount';
}

const commissionTypes: Partial<Record<string, SubscriptionDraftRequest['commissionType']>> = {
  fix: 'COMMISSION_TYPE_FIX',
  COMMISSION_TYPE_FIX: 'COMMISSION_TYPE_FIX',
  percent: 'COMMISSION_TYPE_PERCENT',
  COMMISSION_TYPE_PERCENT: 'COMMISSION_TYPE_PERCENT',
};

/** What a draft holds already, as its next version is sent. What can't be used is left out. */
export const termsOf = ({ proportion, isCopyOpenedPos, commissionType }: SubscriptionDraft) => ({
  proportion: proportion && !validateProportion(proportion) ? proportion : undefined,
  isCopyOpenedPos,
  commissionType: commissionTypes[commissionType ?? ''],
});
