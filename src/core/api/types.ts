/** What `api` sends and what the backend answers. The sandbox builds its answers from these types. */
import type {
  AccountKind,
  AccountPlatform,
  BackendId,
  TradingAccount,
  Wallet,
} from '@/core/accounts/types';

/** Body of every refusal. `code` 9999 with HTTP 555 means maintenance. */
export interface ApiErrorBody {
  code?: number;
  msg?: string;
  details?: ApiErrorDetails;
}

export interface ApiErrorDetails {
  msg?: string;
  params?: { resendAfter?: UnixSeconds };
  validationErrors?: { items?: ValidationError[] };
}

export interface ValidationError {
  field: string;
  msg: string;
  /** Translation key of the message, where the backend knows one: "error.email-is-busy". */
  tKey?: string;
}

export type UnixSeconds = string | number;

// Sign-in, registration, e-mail

export interface Identification {
  accessToken: string;
  refreshToken: string;
  /** Only after a registration or a password recovery: the password the backend chose. */
  generatedPassword?: string;
}

/** Answer of every e-mail sign-in, registration, recovery code and token refresh. */
export interface IdentificationAnswer {
  identificationResult: Identification;
}

export interface EmailRegistration {
  firstName: string;
  lastName: string;
  email: string;
  partnerKey?: string;
}

export interface SocialRegistration extends EmailRegistration {
  socialAccessToken: string;
  /** A `RegistrationSocialType` number. */
  socialType?: number;
}

export interface SocialLogin {
  /** A `RegistrationSocialType` number. */
  socialType?: number;
  /** Google and Facebook. */
  accessToken?: string;
  /** Apple. */
  authorizationCode?: string;
  partnerKey?: string;
}

export interface SocialLoginAnswer {
  identificationResult?: Identification;
  /** In place of the above when the social account has no user yet. */
  registrationParams?: { email?: string; socialAccessToken?: string };
}

export interface RegistrationAvailability {
  isForbidden: boolean;
  message: string;
}

export type PasswordChangeAction = 'REGISTRATION' | 'RESET' | 'PROFILE';

export interface PasswordChange {
  newPassword: string;
  action: PasswordChangeAction;
}

/** When another e-mail code may be asked for; a refusal carries the same in its details' params. */
export interface ResendAnswer {
  resendAfter: UnixSeconds;
}

export interface EmailConfirmation {
  email: string;
  code: string;
}

export interface EmailConfirmationAnswer {
  user: User;
}

export interface EmailConfirmationStatus {
  isEmailConfirmed: boolean;
}

export interface PasswordResetAnswer extends ResendAnswer {
  twoFA?: { isActive: boolean };
}

/** Sent as the query. */
export interface PasswordResetCode {
  code: string;
  email: string;
  isRecoveryCodeUsed: boolean;
}

export interface VersionAnswer {
  version: string;
}

// User, dictionaries, services

export interface User {
  userID: string;
  email: string;
  firstName: string;
  lastName: string;
  phone: string;
  /** Alpha-3 code. */
  country: string;
  alpha3?: string;
  isVerified: boolean;
  isEmailConfirmed: boolean;
  /** Address of the picture. */
  avatar?: string;
}

export interface UserAnswer {
  user: User;
  /** "UP_CHAT" allows the AI assistant. */
  userPermissions: string[];
}

/** One part of a multipart upload. */
export interface UploadFile {
  uri: string;
  type: string;
  name: string;
}

export interface Country {
  A2: string;
  A3: string;
  name: string;
  emoji?: string;
  isForbidden: boolean;
  isMuslim: boolean;
}

export interface CountriesAnswer {
  countries: Record<string, Country>;
}

export interface ProductLanguagesAnswer {
  items: { product: string; languages: string[] }[];
}

export interface ZendeskTokenAnswer {
  jwtToken: string;
}

export interface YearResultsInfo {
  status: string;
  card?: { color?: string; rank?: number; categoryID?: number };
  refLink?: string;
  crownCount?: number;
}

// Trading accounts and wallets

export interface ItemsAnswer<Item> {
  items: Item[];
}

export type AccountsAnswer = ItemsAnswer<TradingAccount>;
export type WalletsAnswer = ItemsAnswer<Wallet>;

export interface ArchivedAccount extends TradingAccount {
  isRestoreDisabled: boolean;
  restoreAvailableUntilTs: string;
}

/** Answer of the account's details, creation, password, swap-free and demo-deposit calls. */
export interface AccountAnswer {
  accountInfo: TradingAccount;
}

export interface AccountCreation {
  accountType: AccountKind;
  accountPlatform: AccountPlatform;
  tariffName: string;
  leverage?: string;
  currency?: string;
  isFixRate?: boolean;
  fixRateValue?: number;
  isSwapFree: boolean;
  initialBalance?: string;
  password?: string;
  isIgnoreOptions?: boolean;
}

export interface LeverageChange {
  leverage: string;
  accountID: BackendId;
}

export interface AvailableLeverage {
  /** The N of 1:N; "210000000" is unlimited. */
  leverage: string;
  isUnavailable: boolean;
  unavailableReason?: string;
}

export interface LeveragesAnswer {
  list: AvailableLeverage[];
}

export interface SwapFreeChange {
  accountID: BackendId;
  isSwapFree: boolean;
}

export interface DemoDeposit {
  amount: string;
  accountID: BackendId;
}

export type DisableReasonType =
  | 'DISABLE_REASON_TYPE_INVALID'
  | 'DISABLE_REASON_TYPE_LIMIT_EXCEEDED'
  | 'DISABLE_REASON_TYPE_NOT_VERIFIED'
  | 'DISABLE_REASON_TYPE_NO_DEPOSIT'
  | 'DISABLE_REASON_TYPE_NOT_VERIFIED_AND_NO_DEPOSIT';

interface Availability {
  isDisabled: boolean;
  disableReason?: string;
  disableReasonType?: DisableReasonType;
}

export interface TariffCurrency {
  currency: string;
  /** Local currency per US dollar. */
  fixRate?: { values: (string | number)[]; default: boolean; defaultValue: string | number };
}

export interface TariffPlatform extends Availability {
  accountPlatform: AccountPlatform;
  accountSettings: {
    currencies: { items: TariffCurrency[]; default: string };
    leverages: { items: string[]; default: string };
    swapFree?: { default: boolean };
    initialBalance?: { default: number };
  };
}

export interface Tariff extends Availability {
  name: string;
  accountType: string;
  defaultPlatform: AccountPlatform;
  platforms: TariffPlatform[];
}

export interface TariffsAnswer {
  items: Tariff[];
  defaultTariff: string;
}

export interface WalletAnswer {
  info: Wallet;
}

export interface MtPasswordRequirement {
  name: string;
  regex: string;
  error?: string;
}

export interface MtPasswordRequirementsAnswer {
  items?: MtPasswordRequirement[];
  requirementWithErrorItems?: MtPasswordRequirement[];
  itemsWithError?: MtPasswordRequirement[];
}

export interface GeneratedPasswordAnswer {
  password: string;
}

// Money movements

export interface TransactionsQuery {
  page: number;
  perPage: number;
  filter: {
    transactionTypes: ('in' | 'out' | 'transfer')[];
    /** Dates as dd/MM/yyyy. */
    timeframe: { from: string; to: string };
    accountIDs: BackendId[];
    walletIDs: BackendId[];
    exchangerWalletIDs: BackendId[];
    statuses: string[];
  };
}

export interface TransactionAmount {
  value: string;
  /** Empty when the side has no amount. */
  currency: string;
  isNegative: boolean;
}

export interface Transaction {
  id: BackendId;
  transactionID: BackendId;
  name: string;
  type: string;
  direction: string;
  label?: { name: string; background: string };
  status: { name: string; level: string };
  srcName: string;
  dstName: string;
  srcAmount: TransactionAmount;
  dstAmount: TransactionAmount;
  createdTs: string;
  updatedTs: string;
  infoPanel?: { text: string; level: string };
  actions: string[];
  detailsForCopy: string;
}

export interface TransactionsAnswer extends ItemsAnswer<Transaction> {
  totalPages: string | number;
}

export interface RecommendedAnswer {
  /** Recommended amounts by currency. */
  currencyChips: { chip: Record<string, string | number> }[];
}

export interface DepositBonusQuery {
  accountID: BackendId;
  receiveAmount: string;
}

/** The deposit bonus offer for one account and one amount. */
export interface DepositBonusWidget {
  bonusPercent: string | number;
  bonusAmount: string;
  currency: string;
  isIncreasedPercentage: boolean;
  bgColor: string;
  isActiveByDefault: boolean;
  limitExceeding?: { sumLimit: string };
  promoCode?: { code: string };
  bonusConditions?: {
    amountDepositForTooltip: string;
    bonusPercentBefore: string | number;
    bonusPercentAfter: string | number;
    sumDeposit: string;
  };
}

export interface PromoCodeAnswer {
  bonusPercent: string | number;
}

export interface TransferSourceAccount {
  accountID: BackendId;
  accountName: string;
  currency: string;
  balance: string;
  platform: AccountPlatform;
  tariffName: string;
  isFixRate?: boolean;
  fixRateValue?: string | number;
  hasDepositBonus?: boolean;
}

export interface TransferSources {
  wallets: Wallet[];
  accounts: TransferSourceAccount[];
}

export interface TransferCalculation {
  /** What the destination receives, in its currency. */
  calculatedAmount: string;
}

export interface WithdrawalCard {
  destinationID: string;
  mask: string;
  logo: string;
  balance: string;
  currency: string;
  isVerified: boolean;
}

export interface WithdrawalCardsAnswer {
  destinationInfo?: WithdrawalCard[];
}

export interface TransferParties {
  amount: string;
  srcID: BackendId;
  srcIDType: string;
  dstID: BackendId;
  dstIDType: string;
}

export interface TransferAnswer {
  /** The transfer is accepted and waits for an approval. */
  pendingApprove?: boolean;
}

export interface CardWithdrawalAmounts {
  srcAmount: string;
  /** Spelled so by the backend. */
  scrCurrency: string;
  dstAmount: string;
  dstCurrency: string;
}

export interface CardWithdrawalCalculation {
  srcAmount: string;
  dstAmount: string;
  exchangeRate: string | number;
}

export interface HostedWithdrawal {
  gatewayId: BackendId;
  otp: string;
  sourceID: BackendId;
  sourceType: string;
}

export interface CardWithdrawal {
  sourceType: string;
  sourceID: BackendId;
  otp: string;
  destinationID: BackendId;
  amount: string;
  fileNames: string[];
  destinationCurrency: string;
}

export interface WithdrawalAnswer {
  redirectUrl?: string;
  needOTP?: boolean;
  id?: string;
}

export interface CardPhotoAnswer {
  fileName: string;
}
