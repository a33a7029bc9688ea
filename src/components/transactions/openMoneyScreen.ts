import type { TransferModel } from '@/core/accounts/types';
import type { AppNavigation } from '@/core/navigation/navigation';

const screens = {
  deposit: 'DepositScreen',
  withdraw: 'WithdrawScreen',
  transfer: 'InternalTransferScreen',
} as const;

export type MoneyAction = keyof typeof screens;

export const moneyActions: MoneyAction[] = ['deposit', 'withdraw', 'transfer'];

export const openMoneyScreen = (
  navigation: AppNavigation,
  action: MoneyAction,
  account?: TransferModel,
) => navigation.navigate(screens[action], { account });
