import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { RouteEntry } from '@/core/navigation/navigation';
import { lazyScreen } from './lazyScreen';

const options: Record<string, NativeStackNavigationOptions> = {
  // Draws nothing itself: it lies over the previous screen until it knows where to go.
  StartAskPermissionsScreen: { animation: 'none', presentation: 'transparentModal' },
  ChatScreen: { animation: 'slide_from_bottom' },
  TraderWebViewScreen: { fullScreenGestureEnabled: false },
};

const route = (name: string, load: () => Promise<ComponentType>): RouteEntry => ({
  name,
  component: lazyScreen(name, load),
  options: options[name],
});

/** Routes whose screens are not built yet. */
const later = (...names: string[]) =>
  names.map((name) =>
    route(name, () =>
      import('@/screens/placeholder/PlaceholderScreen').then((module) => module.PlaceholderScreen),
    ),
  );

export const initialStack: RouteEntry[] = [
  route('Onboarding', () =>
    import('@/screens/onboarding/OnboardingScreen').then((module) => module.OnboardingScreen),
  ),
  route('ChooseAuthTypeScreen', () =>
    import('@/screens/auth/ChooseAuthTypeScreen').then((module) => module.ChooseAuthTypeScreen),
  ),
  route('SignInScreen', () =>
    import('@/screens/auth/SignInScreen').then((module) => module.SignInScreen),
  ),
  route('PersonalAreaUpdatedScreen', () =>
    import('@/screens/auth/PersonalAreaUpdatedScreen').then(
      (module) => module.PersonalAreaUpdatedScreen,
    ),
  ),
  route('SignUpEmailFirstLastNameScreen', () =>
    import('@/screens/auth/SignUpEmailFirstLastNameScreen').then(
      (module) => module.SignUpEmailFirstLastNameScreen,
    ),
  ),
  route('SignUpCreatePasswordScreen', () =>
    import('@/screens/auth/SignUpCreatePasswordScreen').then(
      (module) => module.SignUpCreatePasswordScreen,
    ),
  ),
  route('PasswordRecoveryScreen', () =>
    import('@/screens/auth/PasswordRecoveryScreen').then((module) => module.PasswordRecoveryScreen),
  ),
  route('PasswordRecoveryCheckEmailScreen', () =>
    import('@/screens/auth/PasswordRecoveryCheckEmailScreen').then(
      (module) => module.PasswordRecoveryCheckEmailScreen,
    ),
  ),
  route('PasswordRecoveryTwoFAScreen', () =>
    import('@/screens/auth/PasswordRecoveryTwoFAScreen').then(
      (module) => module.PasswordRecoveryTwoFAScreen,
    ),
  ),
  route('NewPasswordScreen', () =>
    import('@/screens/auth/NewPasswordScreen').then((module) => module.NewPasswordScreen),
  ),
];

export const emailCodeStack: RouteEntry[] = [
  route('SignUpConfirmEmailScreen', () =>
    import('@/screens/auth/SignUpConfirmEmailScreen').then(
      (module) => module.SignUpConfirmEmailScreen,
    ),
  ),
  route('SignUpGetNewEmailCodeScreen', () =>
    import('@/screens/auth/SignUpGetNewEmailCodeScreen').then(
      (module) => module.SignUpGetNewEmailCodeScreen,
    ),
  ),
];

export const askPermissionsStack: RouteEntry[] = [
  route('StartAskPermissionsScreen', () =>
    import('@/screens/security/StartAskPermissionsScreen').then(
      (module) => module.StartAskPermissionsScreen,
    ),
  ),
  route('EnableNotificationPermissionsScreen', () =>
    import('@/screens/security/EnableNotificationPermissionsScreen').then(
      (module) => module.EnableNotificationPermissionsScreen,
    ),
  ),
  route('EnableAppTransparencyPermissionsScreen', () =>
    import('@/screens/security/EnableAppTransparencyPermissionsScreen').then(
      (module) => module.EnableAppTransparencyPermissionsScreen,
    ),
  ),
  route('EnableFaceIdPermissionsScreen', () =>
    import('@/screens/security/EnableFaceIdPermissionsScreen').then(
      (module) => module.EnableFaceIdPermissionsScreen,
    ),
  ),
];

const loadTabs = () => import('./AppTabs').then((module) => module.AppTabs);

export const createPinStack: RouteEntry[] = [
  route('CreatePinScreen', () => {
    // While the customer thinks of a PIN, the home tab arrives.
    loadTabs().catch(() => {});
    return import('@/screens/security/CreatePinScreen').then((module) => module.CreatePinScreen);
  }),
  ...askPermissionsStack,
];

export const expiredStack: RouteEntry[] = [
  route('ExpiredLinkScreen', () =>
    import('@/screens/auth/ExpiredLinkScreen').then((module) => module.ExpiredLinkScreen),
  ),
];

export const maintenanceStack: RouteEntry[] = [
  route('MaintenanceModeScreen', () =>
    import('@/screens/maintenance/MaintenanceModeScreen').then(
      (module) => module.MaintenanceModeScreen,
    ),
  ),
];

export const authorizedStack: RouteEntry[] = [
  route('AppTabs', loadTabs),
  // Security
  route('EnterCurrentPinScreen', () =>
    import('@/screens/security/EnterCurrentPinScreen').then(
      (module) => module.EnterCurrentPinScreen,
    ),
  ),
  route('ChangePinScreen', () =>
    import('@/screens/security/ChangePinScreen').then((module) => module.ChangePinScreen),
  ),
  route('TwoFactorVerifyOTPScreen', () =>
    import('@/screens/security/TwoFactorVerifyOTPScreen').then(
      (module) => module.TwoFactorVerifyOTPScreen,
    ),
  ),
  route('TwoFactorAuthScreen', () =>
    import('@/screens/security/TwoFactorAuthScreen').then((module) => module.TwoFactorAuthScreen),
  ),
  route('IbAreaScreen', () =>
    import('@/screens/partner/IbAreaScreen').then((module) => module.IbAreaScreen),
  ),
  ...later(
    // Payments and deposits
    'WalletDetailScreen',
    'TransactionsScreen',
    'TransactionsFiltersScreen',
    'DepositScreen',
    'DepositFormScreen',
    'DepositExchangeScreen',
    'DepositWebViewScreen',
    'DepositWebViewScreen2',
    'DepositTransactionStatusScreen',
    'PostDepositScreen',
    'SendCryptoScreen',
    // Trading accounts
    'MtWebViewScreen',
    'CreateAccountScreen',
    'CreateWalletScreen',
    'AccountDetailsScreen',
    'AccountsScreen',
    'WalletsScreen',
    // Withdrawals and transfers
    'InternalTransferTransactionStatusScreen',
    'WithdrawScreen',
    'WithdrawFormScreen',
    'WithdrawOtpScreen',
    'WithdrawWebViewScreen',
    'WithdrawCartScreen',
    'WithdrawTransactionStatusScreen',
    'WithdrawFormTransactionStatusScreen',
    'WithdrawFormExchangerTransactionStatusScreen',
    'InternalTransferScreen',
    // Copy trading
    'AllStrategiesFilterScreen',
    'CreateStrategyScreen',
    'StrategyPreviewView',
    'StrategyDetailScreen',
    'StartCopyingStepOneScreen',
    'StartCopyingDuplicateAccountStepTwoScreen',
    'StartCopyingChosenAccountScreen',
    'StartCopyingChosenAccountReplenishmentScreen',
    // Bonus programmes
    'BonusWithdrawScreen',
    'Bonus150Screen',
    'Bonus150SpinReelScreen',
    'Bonus150ChooseWithdrawalScreen',
    'Bonus150EducationScreen',
    // Contests
    'ContestLeaderboardScreen',
    'JoinContestScreen',
    'AllContestsScreen',
    'ContestDetailsScreen',
    'FinishedContestFiltersScreen',
    // Campaigns
    'NewYearScreen',
    'BirthdayContestScreen',
    'BirthTasksScreen',
    'GoldenMayScreen',
    'GoldenMayTasksScreen',
    'NewYearGameScreen',
    'NewYearOnboardingScreen',
    'NewYearGameMainScreen',
    'NewYearStoreScreen',
    'NewYearTopTreesScreen',
    'NewYearHowToScreen',
    'RamadanJoinScreen',
    'RamadanHallOfFrameScreen',
    'RamadanFinalStageScreen',
    // Gift shop
    'ZuziziroScreen',
    'GiftDetailsScreen',
    // Assistant
    'ChatScreen',
    'PhotoPreviewScreen',
  ),
  // Profile
  route('ProfileScreen', () =>
    import('./ProfileTabScreen').then((module) => module.ProfileTabScreen),
  ),
  route('ProfileChangePasswordScreen', () =>
    import('@/screens/profile/ProfileChangePasswordScreen').then(
      (module) => module.ProfileChangePasswordScreen,
    ),
  ),
];

/** The tabs after the home tab. "PaymentsTab2" never shows: its press opens the assistant. */
export const tabStack: RouteEntry[] = later(
  'PaymentsTab',
  'PaymentsTab2',
  'TradeTab',
  'VuzeduvozTab',
);

/** The profile's own stack, after its first route. */
export const profileTab: RouteEntry[] = later(
  'ProfileLoginHistoryScreen',
  'BackupCodesScreen',
  'DeleteAccountConfirmationScreen',
  'ProfileVerificationScreen',
  'ProfileVerificationInProgress',
  'ArchivedAccountsScreen',
  'SettingsEmailNotificationsScreen',
  'StatementsScreen',
);

/** The trade tab's own stack. */
export const traderTab: RouteEntry[] = later('TraderChooseAccountScreen', 'TraderWebViewScreen');
