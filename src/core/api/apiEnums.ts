/** The backend's codes that several features send or compare. */

export const RegistrationSocialType = { Invalid: 0, Google: 1, Facebook: 2, Apple: 3 } as const;
export type RegistrationSocialType =
  (typeof RegistrationSocialType)[keyof typeof RegistrationSocialType];

/** Codes whose names are their values. */
const codes = <Code extends string>(...names: Code[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Name in Code]: Name };

export const TransactionFilterStatus = codes(
  'OS_UNKNOWN',
  'OS_PENDING',
  'OS_IN_PROGRESS',
  'OS_MISSING_INFORMATION',
  'OS_SUCCESS',
  'OS_REJECTED',
  'OS_ANY',
);
export type TransactionFilterStatus = keyof typeof TransactionFilterStatus;

export const TransactionOperationType = codes(
  'OT_UNKNOWN',
  'OT_DEPOSIT',
  'OT_WITHDRAWAL',
  'OT_INTERNAL_TRANSFER',
  'OT_BONUS111_DEPOSIT',
  'OT_BONUS111_WITHDRAWAL',
  'OT_BONUS111_PROFIT_WITHDRAWAL',
  'OT_CT_DEPOSIT',
  'OT_CT_WITHDRAWAL',
  'OT_DEMO_CONTESTS_PRIZE_PAYMENT',
);
export type TransactionOperationType = keyof typeof TransactionOperationType;

export const TransactionAccountType = codes('AT_UNKNOWN', 'AT_WALLET', 'AT_ACCOUNT');
export type TransactionAccountType = keyof typeof TransactionAccountType;

export const TransactionOperationStatus = codes(
  'OS_UNKNOWN',
  'OS_PENDING',
  'OS_MISSING_INFORMATION',
  'OS_SUCCESS',
  'OS_REJECTED',
);
export type TransactionOperationStatus = keyof typeof TransactionOperationStatus;

export const PaymentMethodType = {
  GatewayPaymentMethodTypeCreditCard: 'PMT_CREDIT_CARD',
  GatewayPaymentMethodTypeOnlineBank: 'PMT_ONLINE_BANK',
  GatewayPaymentMethodTypeEWallet: 'PMT_E_WALLET',
  GatewayPaymentMethodTypeCrypto: 'PMT_CRYPTO',
  GatewayPaymentMethodTypeExchanger: 'PMT_EXCHANGER',
} as const;
export type PaymentMethodType = (typeof PaymentMethodType)[keyof typeof PaymentMethodType];

export const PublicAPIParticipantInfoParticipantStatus = codes(
  'INVALID',
  'NOT_PARTICIPANT',
  'ACTIVE',
  'CLOSING_IN_PROGRESS',
  'CLOSED_NO_PROFIT',
  'CLOSED_RECENTLY_WITH_PROFIT',
  'CLOSED_HAS_PROFIT',
  'CLOSED_ALL_PROFIT_WITHDRAWN',
);
export type PublicAPIParticipantInfoParticipantStatus =
  keyof typeof PublicAPIParticipantInfoParticipantStatus;
