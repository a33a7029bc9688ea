import type { RouteEntry } from '@/core/navigation/navigation';
import { fetchScreen } from '../lazyScreen';
import { route } from './route';

export const initialStack: RouteEntry[] = [
  route('Onboarding', async () => {
    const { OnboardingScreen } = await import('@/screens/onboarding/OnboardingScreen');
    return { Onboarding: OnboardingScreen };
  }),
  route('ChooseAuthTypeScreen', () => import('@/screens/auth/ChooseAuthTypeScreen')),
  route('SignInScreen', () => import('@/screens/auth/SignInScreen')),
  route('PersonalAreaUpdatedScreen', () => import('@/screens/auth/PersonalAreaUpdatedScreen')),
  route(
    'SignUpEmailFirstLastNameScreen',
    () => import('@/screens/auth/SignUpEmailFirstLastNameScreen'),
  ),
  route('SignUpCreatePasswordScreen', () => import('@/screens/auth/SignUpCreatePasswordScreen')),
  route('PasswordRecoveryScreen', () => import('@/screens/auth/PasswordRecoveryScreen')),
  route(
    'PasswordRecoveryCheckEmailScreen',
    () => import('@/screens/auth/PasswordRecoveryCheckEmailScreen'),
  ),
  route('PasswordRecoveryTwoFAScreen', () => import('@/screens/auth/PasswordRecoveryTwoFAScreen')),
  route('NewPasswordScreen', () => import('@/screens/auth/NewPasswordScreen')),
];

export const emailCodeStack: RouteEntry[] = [
  route('SignUpConfirmEmailScreen', () => import('@/screens/auth/SignUpConfirmEmailScreen')),
  route('SignUpGetNewEmailCodeScreen', () => import('@/screens/auth/SignUpGetNewEmailCodeScreen')),
];

export const askPermissionsStack: RouteEntry[] = [
  // Draws nothing itself: it lies over the previous screen until it knows where to go.
  route('StartAskPermissionsScreen', () => import('@/screens/security/StartAskPermissionsScreen'), {
    animation: 'none',
    presentation: 'transparentModal',
  }),
  route(
    'EnableNotificationPermissionsScreen',
    () => import('@/screens/security/EnableNotificationPermissionsScreen'),
  ),
  route(
    'EnableAppTransparencyPermissionsScreen',
    () => import('@/screens/security/EnableAppTransparencyPermissionsScreen'),
  ),
  route(
    'EnableFaceIdPermissionsScreen',
    () => import('@/screens/security/EnableFaceIdPermissionsScreen'),
  ),
];

export const createPinStack: RouteEntry[] = [
  route('CreatePinScreen', () => import('@/screens/security/CreatePinScreen')),
  ...askPermissionsStack,
];

export const expiredStack: RouteEntry[] = [
  route('ExpiredLinkScreen', () => import('@/screens/auth/ExpiredLinkScreen')),
];

export const maintenanceRoute = route(
  'MaintenanceModeScreen',
  () => import('@/screens/maintenance/MaintenanceModeScreen'),
);

/** Each is fetched ahead in its turn: what lies one press away comes first. */
export const authorizedStack: RouteEntry[] = [
  route('AppTabs', () => import('../AppTabs')),
  // Profile
  route('ProfileScreen', async () => {
    const { ProfileTabScreen } = await import('../ProfileTabScreen');
    return { ProfileScreen: ProfileTabScreen };
  }),
  route(
    'ProfileChangePasswordScreen',
    () => import('@/screens/profile/ProfileChangePasswordScreen'),
  ),
  // Assistant
  route('ChatScreen', () => import('@/screens/assistant/ChatScreen'), {
    animation: 'slide_from_bottom',
  }),
  route('PhotoPreviewScreen', () => import('@/screens/assistant/PhotoPreviewScreen')),
  // Payments
  route('WalletDetailScreen', () => import('@/screens/payments/WalletDetailScreen')),
  route('TransactionsScreen', () => import('@/screens/payments/TransactionsScreen')),
  route('TransactionsFiltersScreen', () => import('@/screens/payments/TransactionsFiltersScreen')),
  // Deposits
  route('DepositScreen', () => import('@/screens/deposits/DepositScreen')),
  route('DepositFormScreen', () => import('@/screens/deposits/DepositFormScreen')),
  route('DepositExchangeScreen', () => import('@/screens/deposits/DepositExchangeScreen')),
  route('DepositWebViewScreen', () => import('@/screens/deposits/DepositWebViewScreen')),
  route('DepositWebViewScreen2', () => import('@/screens/deposits/DepositWebViewScreen2')),
  route(
    'DepositTransactionStatusScreen',
    () => import('@/screens/deposits/DepositTransactionStatusScreen'),
  ),
  route('PostDepositScreen', () => import('@/screens/deposits/PostDepositScreen')),
  route('SendCryptoScreen', () => import('@/screens/deposits/SendCryptoScreen')),
  // Trading accounts
  route('AccountDetailsScreen', () => import('@/screens/accounts/details/AccountDetailsScreen')),
  route('AccountsScreen', () => import('@/screens/accounts/AccountsScreen')),
  route('WalletsScreen', () => import('@/screens/accounts/WalletsScreen')),
  route('CreateWalletScreen', () => import('@/screens/accounts/CreateWalletScreen')),
  route('CreateAccountScreen', () => import('@/screens/accounts/opening/CreateAccountScreen')),
  route('MtWebViewScreen', () => import('@/screens/trade/MtWebViewScreen')),
  // Copy trading
  route(
    'AllStrategiesFilterScreen',
    () => import('@/screens/copyTrading/catalogue/AllStrategiesFilterScreen'),
  ),
  route(
    'StrategyDetailScreen',
    () => import('@/screens/copyTrading/strategy/StrategyDetailScreen'),
  ),
  route(
    'StartCopyingStepOneScreen',
    () => import('@/screens/copyTrading/copying/StartCopyingStepOneScreen'),
  ),
  route(
    'StartCopyingChosenAccountScreen',
    () => import('@/screens/copyTrading/copying/StartCopyingChosenAccountScreen'),
  ),
  route(
    'StartCopyingChosenAccountReplenishmentScreen',
    () => import('@/screens/copyTrading/copying/StartCopyingChosenAccountReplenishmentScreen'),
  ),
  route('WithdrawScreen', () => import('@/screens/withdrawals/WithdrawScreen')),
  route('WithdrawCartScreen', () => import('@/screens/withdrawals/WithdrawCartScreen')),
  route('WithdrawFormScreen', () => import('@/screens/withdrawals/WithdrawFormScreen')),
  route('WithdrawOtpScreen', () => import('@/screens/withdrawals/WithdrawOtpScreen')),
  route('WithdrawWebViewScreen', () => import('@/screens/withdrawals/WithdrawWebViewScreen')),
  route(
    'WithdrawTransactionStatusScreen',
    () => import('@/screens/withdrawals/WithdrawTransactionStatusScreen'),
  ),
  route(
    'WithdrawFormTransactionStatusScreen',
    () => import('@/screens/withdrawals/WithdrawFormTransactionStatusScreen'),
  ),
  route(
    'WithdrawFormExchangerTransactionStatusScreen',
    () => import('@/screens/withdrawals/WithdrawFormExchangerTransactionStatusScreen'),
  ),
  route('InternalTransferScreen', () => import('@/screens/transfers/InternalTransferScreen')),
  route(
    'InternalTransferTransactionStatusScreen',
    () => import('@/screens/transfers/InternalTransferTransactionStatusScreen'),
  ),
  route(
    'StartCopyingDuplicateAccountStepTwoScreen',
    () => import('@/screens/copyTrading/copying/StartCopyingDuplicateAccountStepTwoScreen'),
  ),
  route(
    'CreateStrategyScreen',
    () => import('@/screens/copyTrading/authoring/CreateStrategyScreen'),
  ),
  route('StrategyPreviewView', () => import('@/screens/copyTrading/authoring/StrategyPreviewView')),
  // Bonuses
  route('BonusWithdrawScreen', () => import('@/screens/bonus111/BonusWithdrawScreen')),
  route('Bonus150Screen', () => import('@/screens/bonus150/screen/Bonus150Screen')),
  route(
    'Bonus150EducationScreen',
    () => import('@/screens/bonus150/lessons/Bonus150EducationScreen'),
  ),
  route('Bonus150SpinReelScreen', () => import('@/screens/bonus150/result/Bonus150SpinReelScreen')),
  route(
    'Bonus150ChooseWithdrawalScreen',
    () => import('@/screens/bonus150/result/Bonus150ChooseWithdrawalScreen'),
  ),
  // Contests
  route('AllContestsScreen', () => import('@/screens/contests/list/AllContestsScreen')),
  route(
    'FinishedContestFiltersScreen',
    () => import('@/screens/contests/list/FinishedContestFiltersScreen'),
  ),
  route('ContestDetailsScreen', () => import('@/screens/contests/details/ContestDetailsScreen')),
  route('JoinContestScreen', () => import('@/screens/contests/anniversary/JoinContestScreen')),
  route(
    'ContestLeaderboardScreen',
    () => import('@/screens/contests/anniversary/ContestLeaderboardScreen'),
  ),
  route('BirthdayContestScreen', () => import('@/screens/campaigns/BirthdayContestScreen')),
  route('BirthTasksScreen', () => import('@/screens/campaigns/BirthTasksScreen')),
  route('GoldenMayScreen', () => import('@/screens/campaigns/GoldenMayScreen')),
  route('GoldenMayTasksScreen', () => import('@/screens/campaigns/GoldenMayTasksScreen')),
  route('NewYearScreen', () => import('@/screens/campaigns/yearResults/NewYearScreen')),
  // The tree game
  route('NewYearGameScreen', () => import('@/screens/campaigns/tree/NewYearGameScreen')),
  route(
    'NewYearOnboardingScreen',
    () => import('@/screens/campaigns/tree/NewYearOnboardingScreen'),
  ),
  route('NewYearGameMainScreen', () => import('@/screens/campaigns/tree/NewYearGameMainScreen')),
  route('NewYearStoreScreen', () => import('@/screens/campaigns/tree/NewYearStoreScreen')),
  route('NewYearTopTreesScreen', () => import('@/screens/campaigns/tree/NewYearTopTreesScreen')),
  route('NewYearHowToScreen', () => import('@/screens/campaigns/tree/NewYearHowToScreen')),
  // Ramadan
  route('RamadanJoinScreen', () => import('@/screens/ramadan/RamadanJoinScreen')),
  route('RamadanHallOfFrameScreen', () => import('@/screens/ramadan/RamadanHallOfFrameScreen')),
  route('RamadanFinalStageScreen', () => import('@/screens/ramadan/RamadanFinalStageScreen')),
  // Gift shop
  route('ZuziziroScreen', () => import('@/screens/giftShop/ZuziziroScreen')),
  route('GiftDetailsScreen', () => import('@/screens/giftShop/GiftDetailsScreen')),
  // Security
  route('EnterCurrentPinScreen', () => import('@/screens/security/EnterCurrentPinScreen')),
  route('ChangePinScreen', () => import('@/screens/security/ChangePinScreen')),
  route('TwoFactorVerifyOTPScreen', () => import('@/screens/security/TwoFactorVerifyOTPScreen')),
  route('TwoFactorAuthScreen', () => import('@/screens/security/TwoFactorAuthScreen')),
  route('IbAreaScreen', () => import('@/screens/partner/IbAreaScreen')),
];

const loadPayments = async () =>
  (await import('@/screens/payments/PaymentsTabScreen')).PaymentsTabScreen;

/** The tabs after the home tab. "PaymentsTab2" never shows: its press opens the assistant. */
export const tabStack: RouteEntry[] = [
  route('PaymentsTab', async () => ({ PaymentsTab: await loadPayments() })),
  route('PaymentsTab2', async () => ({ PaymentsTab2: await loadPayments() })),
  route('TradeTab', async () => {
    // With the first screen of its own stack.
    await fetchScreen('TraderChooseAccountScreen');
    const { TraderTabStack } = await import('../TraderTabStack');
    return { TradeTab: TraderTabStack };
  }),
  route('VuzeduvozTab', () => import('@/screens/copyTrading/VuzeduvozTab')),
];

/** The profile's own stack, after its first route. */
export const profileTab: RouteEntry[] = [
  route('ProfileLoginHistoryScreen', () => import('@/screens/profile/ProfileLoginHistoryScreen')),
  route('BackupCodesScreen', () => import('@/screens/profile/backupCodes/BackupCodesScreen')),
  route(
    'DeleteAccountConfirmationScreen',
    () => import('@/screens/profile/DeleteAccountConfirmationScreen'),
  ),
  route(
    'ProfileVerificationScreen',
    () => import('@/screens/profile/verification/ProfileVerificationScreen'),
  ),
  route(
    'ProfileVerificationInProgress',
    () => import('@/screens/profile/verification/ProfileVerificationInProgress'),
  ),
  route('ArchivedAccountsScreen', () => import('@/screens/accounts/ArchivedAccountsScreen')),
  route(
    'SettingsEmailNotificationsScreen',
    () => import('@/screens/profile/emails/SettingsEmailNotificationsScreen'),
  ),
  route('StatementsScreen', () => import('@/screens/profile/statements/StatementsScreen')),
];

/** The trade tab's own stack. */
export const traderTab: RouteEntry[] = [
  route('TraderChooseAccountScreen', () => import('@/screens/trade/TraderChooseAccountScreen')),
  route('TraderWebViewScreen', () => import('@/screens/trade/TraderWebViewScreen'), {
    fullScreenGestureEnabled: false,
  }),
];
