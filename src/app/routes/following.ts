import type { RouteName } from '@/core/navigation/navigation';

const withdrawn: RouteName[] = [
  'WithdrawOtpScreen',
  'WithdrawWebViewScreen',
  'WithdrawTransactionStatusScreen',
];

/**
 * What follows a sign-in, or a press that moves money or opens an account. It is fetched while the
 * customer still fills in the screen before it: whoever has paid must not meet a screen that can't be
 * had.
 */
export const following: Partial<Record<RouteName, RouteName[]>> = {
  Onboarding: ['ChooseAuthTypeScreen'],
  ChooseAuthTypeScreen: ['SignInScreen'],
  SignInScreen: ['CreatePinScreen'],
  CreatePinScreen: ['StartAskPermissionsScreen', 'EnableNotificationPermissionsScreen', 'AppTabs'],
  InternalTransferScreen: ['InternalTransferTransactionStatusScreen'],
  WithdrawScreen: withdrawn,
  WithdrawCartScreen: withdrawn,
  WithdrawFormScreen: [
    'WithdrawOtpScreen',
    'WithdrawFormTransactionStatusScreen',
    'WithdrawFormExchangerTransactionStatusScreen',
  ],
  DepositWebViewScreen: ['DepositTransactionStatusScreen'],
  DepositFormScreen: [
    'DepositWebViewScreen2',
    'SendCryptoScreen',
    'PostDepositScreen',
    'DepositTransactionStatusScreen',
  ],
  CreateAccountScreen: ['AccountDetailsScreen'],
  CreateWalletScreen: ['WalletDetailScreen'],
  NewYearOnboardingScreen: ['NewYearGameMainScreen'],
};
