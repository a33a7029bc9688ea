import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import type { AppRoutes, RouteName } from '@/core/navigation/navigation';
import { getDefaultTransactionsFilter } from '@/core/transactions/transactionsFilter';
import { RecoveryPasswordStore } from '@/screens/auth/RecoveryPasswordStore';
import { ContestStore } from '@/screens/contests/anniversary/ContestStore';
import { AllContestsStore } from '@/screens/contests/list/AllContestsStore';

const ignore = () => {};
const receipt = { amount: '120', currency: 'USD', transactionId: '1' };
const strategyID = '3100';

async function firstAccount() {
  if (accountsWalletsStore.accounts.length === 0) await accountsWalletsStore.fetchAccounts();
  const [account] = accountsWalletsStore.accounts;
  if (!account) throw new Error('This customer has no account.');
  return account;
}

async function firstWallet() {
  if (accountsWalletsStore.wallets.length === 0) await accountsWalletsStore.fetchWallets();
  const [wallet] = accountsWalletsStore.wallets;
  if (!wallet) throw new Error('This customer has no wallet.');
  return wallet;
}

type Given = { [Name in RouteName]?: () => AppRoutes[Name] | Promise<AppRoutes[Name]> };

/** What a route is opened with when nobody says it: something of the customer's own to look at. */
const given: Given = {
  AccountDetailsScreen: async () => ({ account: await firstAccount() }),
  AllStrategiesFilterScreen: () => ({ onApplyFilter: ignore }),
  Bonus150EducationScreen: () => ({ dayIndex: 0 }),
  BonusWithdrawScreen: () => ({ maxAmount: 50 }),
  ContestDetailsScreen: () => ({ contest: { contestName: 'spring-cup' } }),
  ContestLeaderboardScreen: () => ({ store: new ContestStore() }),
  CreateAccountScreen: () => ({ type: 'PAAT_REAL' }),
  CreateStrategyScreen: () => ({}),
  FinishedContestFiltersScreen: () => ({ store: new AllContestsStore() }),
  JoinContestScreen: () => ({ store: new ContestStore() }),
  NewPasswordScreen: () => ({ store: new RecoveryPasswordStore() }),
  NewYearOnboardingScreen: () => ({ selectedTree: 'PACTT_PINE' }),
  PasswordRecoveryCheckEmailScreen: () => ({
    email: 'demo@velmora.test',
    store: new RecoveryPasswordStore(),
  }),
  PasswordRecoveryTwoFAScreen: () => ({ store: new RecoveryPasswordStore() }),
  PostDepositScreen: () => ({ text: 'Your deposit is on its way.' }),
  ProfileVerificationInProgress: () => ({ numberInLine: 12, responseTime: '24 hours' }),
  StartCopyingDuplicateAccountStepTwoScreen: () => ({ strategyID }),
  StartCopyingStepOneScreen: () => ({ item: { strategyID } }),
  StrategyDetailScreen: () => ({ item: { strategyID } }),
  TransactionsFiltersScreen: () => ({
    currentFilter: getDefaultTransactionsFilter(),
    onApply: ignore,
  }),
  TwoFactorAuthScreen: () => ({ store: new TwoFactorAuthStore() }),
  TwoFactorVerifyOTPScreen: () => ({ store: new TwoFactorAuthStore() }),
  WalletDetailScreen: async () => ({ wallet: await firstWallet() }),
  WithdrawFormExchangerTransactionStatusScreen: () => receipt,
  WithdrawFormTransactionStatusScreen: () => receipt,
  WithdrawOtpScreen: () => ({
    checkIsValidCode: async () => false,
    onRepeat: async () => false,
    onSuccess: ignore,
  }),
};

export const parametersOf = async (route: string): Promise<object | undefined> =>
  given[route as RouteName]?.();
