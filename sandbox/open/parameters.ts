/*
 * Gives a route the parameters to open it with when the caller names none: parametersOf looks the
 * route up in a table and calls the function it finds there. Where a screen expects a store that
 * earlier screens have filled, that function builds a new store and takes it through those steps
 * itself. Accounts and wallets mostly come from a shared store instead, which is fetched only
 * while it is empty. A customer who lacks what a screen needs makes the call fail, so the screen
 * isn't opened half filled.
 */
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import type { PaymentMethodType } from '@/core/api/apiEnums';
import { isResponseError } from '@/core/api/apiErrors';
import { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import type { AppRoutes, RouteName } from '@/core/navigation/navigation';
import type { GatewayChoice } from '@/core/payments/GatewayChoice';
import { TraderChooseAccountStore } from '@/core/trading/TraderChooseAccountStore';
import { getDefaultTransactionsFilter } from '@/core/transactions/transactionsFilter';
import { RecoveryPasswordStore } from '@/screens/auth/RecoveryPasswordStore';
import { ContestStore } from '@/screens/contests/anniversary/ContestStore';
import { AllContestsStore } from '@/screens/contests/list/AllContestsStore';
import { CopyTerms } from '@/screens/copyTrading/copying/CopyTerms';
import { toCopyingItem } from '@/screens/copyTrading/copying/copyingTypes';
import { vuzeduvozApi } from '@/screens/copyTrading/vuzeduvozApi';
import { DepositStore } from '@/screens/deposits/DepositStore';
import { ProfilePasswordStore } from '@/screens/profile/ProfilePasswordStore';
import { InternalTransferStore } from '@/screens/transfers/InternalTransferStore';
import { WithdrawStore } from '@/screens/withdrawals/WithdrawStore';
import { settings } from '@/settings';

const ignore = () => {};
/**
 * Spread into the parameters of several status screens, or passed as it is. Nothing has to be paid
 * for them to have something to show.
 */
const receipt = { amount: '120', currency: 'USD', transactionId: '1' };
const strategyID = '3100';

/**
 * A missing list counts as an empty one, and both throw. The givers can therefore use the result
 * without checking it, and the message reaches whoever asked for the screen.
 */
function first<Item>(items: readonly Item[] = []): Item {
  const [item] = items;
  if (!item) throw new Error('This customer has nothing to open the screen with.');
  return item;
}

/**
 * Asks the backend only while the shared store has no accounts, so opening several screens in a
 * row costs one request. If the fetch brings none either, first throws.
 */
async function firstAccount() {
  if (accountsWalletsStore.accounts.length === 0) await accountsWalletsStore.fetchAccounts();
  return first(accountsWalletsStore.accounts);
}

async function firstWallet() {
  if (accountsWalletsStore.wallets.length === 0) await accountsWalletsStore.fetchWallets();
  return first(accountsWalletsStore.wallets);
}

/**
 * The load has to end before the gateways are filtered, or the list could still be empty. Where no
 * gateway has the wanted type, first throws and selectGateway isn't reached.
 */
async function choose(choice: GatewayChoice, type: PaymentMethodType) {
  await choice.load.load();
  choice.selectGateway(
    first(choice.gateways.filter((gateway) => gateway.paymentMethodType === type)),
  );
}

/** A deposit as far as its first screen brings it. */
async function startDeposit(gateway: PaymentMethodType = 'PMT_ONLINE_BANK') {
  const store = new DepositStore();
  // Neither load needs the other, so they run side by side, but the deposit is created only after
  // both. If one fails, no deposit is created.
  await Promise.all([store.destinations.fetch(), choose(store.gateways, gateway)]);
  await store.createDeposit();
  return { store };
}

/**
 * Unlike startDeposit it creates nothing. Givers that need a later stage go on from here, with
 * fetchForm or with the calls that create the withdrawal.
 */
async function startWithdrawal(gateway: PaymentMethodType = 'PMT_ONLINE_BANK') {
  const store = new WithdrawStore();
  await Promise.all([store.places.fetch(), choose(store.gateways, gateway)]);
  return { store };
}

/** The anniversary contest as its home card has loaded it. */
async function startContest() {
  const store = new ContestStore();
  await store.fetchContestInfo();
  return { store };
}

/**
 * Gives a new value at each call, at once or after loading; parametersOf awaits either.
 */
type Giver<Name extends RouteName> = () => AppRoutes[Name] | Promise<AppRoutes[Name]>;
/** Routes that do without parameters. */
type Free = { [Name in RouteName]: undefined extends AppRoutes[Name] ? Name : never }[RouteName];
/**
 * A route whose parameters are required must have an entry, one that can do without may have one.
 * A new route with required parameters therefore doesn't compile until it gets its giver here.
 */
type Given = { [Name in Exclude<RouteName, Free>]: Giver<Name> } & { [Name in Free]?: Giver<Name> };

/** What a route is opened with when nobody says it: something of the customer's own to look at. */
const given: Given = {
  AccountDetailsScreen: async () => ({ account: await firstAccount() }),
  AllStrategiesFilterScreen: () => ({ onApplyFilter: ignore }),
  Bonus150EducationScreen: () => ({ dayIndex: 0 }),
  BonusWithdrawScreen: () => ({ maxAmount: 50 }),
  ContestDetailsScreen: () => ({ contest: { contestName: 'spring-cup' } }),
  ContestLeaderboardScreen: startContest,
  CreateAccountScreen: () => ({ type: 'PAAT_REAL' }),
  CreateStrategyScreen: () => ({}),
  DepositExchangeScreen: () => startDeposit('PMT_EXCHANGER'),
  DepositFormScreen: () => startDeposit(),
  // The outcome is written onto a new store, so the screen can be opened without a deposit that
  // went through. The transfer and withdrawal status screens below do the same with their own
  // fields.
  DepositTransactionStatusScreen: () => ({
    ...receipt,
    store: Object.assign(new DepositStore(), { depositStatus: 'success' }),
  }),
  DepositWebViewScreen: () => startDeposit('PMT_CREDIT_CARD'),
  // The link is read after startDeposit has created the deposit. Where there is no URL the screen
  // gets an empty text, not undefined.
  DepositWebViewScreen2: async () => {
    const { store } = await startDeposit('PMT_CREDIT_CARD');
    return { store, link: store.depositUrl?.URL ?? '' };
  },
  FinishedContestFiltersScreen: () => ({ store: new AllContestsStore() }),
  // Must stay an id of the catalogue in giftShop/gifts.ts, where the inner keys are the ids.
  GiftDetailsScreen: () => ({ giftId: 'mug' }),
  InternalTransferTransactionStatusScreen: () => ({
    ...receipt,
    store: Object.assign(new InternalTransferStore(), { transferStatus: 'success' }),
  }),
  JoinContestScreen: startContest,
  NewPasswordScreen: () => ({ store: new RecoveryPasswordStore() }),
  NewYearOnboardingScreen: () => ({ selectedTree: 'PACTT_PINE' }),
  PasswordRecoveryCheckEmailScreen: () => ({
    email: 'demo@velmora.test',
    store: new RecoveryPasswordStore(),
  }),
  PasswordRecoveryTwoFAScreen: () => ({ store: new RecoveryPasswordStore() }),
  PhotoPreviewScreen: () => ({
    photos: [{ url: settings.defaultCardPicture, aspect: 1.5 }],
    startIndex: 0,
  }),
  PostDepositScreen: () => ({ text: 'Your deposit is on its way.' }),
  ProfileChangePasswordScreen: () => ({ profileStore: new ProfilePasswordStore() }),
  ProfileVerificationInProgress: () => ({ numberInLine: 12, responseTime: '24 hours' }),
  SendCryptoScreen: () => ({
    store: new DepositStore(),
    form: { amount: '0.00234', currency: 'BTC', URL: 'bc1qvelmora', transactionID: '1' },
  }),
  StartCopyingChosenAccountReplenishmentScreen: async () => ({
    strategyID,
    item: toCopyingItem(await firstAccount()),
    copyingMode: 'allOrders',
    proportion: 1,
    terms: new CopyTerms(),
  }),
  StartCopyingChosenAccountScreen: async () => ({
    strategyID,
    item: toCopyingItem(await firstAccount()),
    copyingType: 'account',
    terms: new CopyTerms(),
  }),
  StartCopyingDuplicateAccountStepTwoScreen: () => ({ strategyID }),
  StartCopyingStepOneScreen: () => ({ item: { strategyID } }),
  StrategyDetailScreen: () => ({ item: { strategyID } }),
  // An error answer is treated as an empty list, so a failed request ends in the same message as a
  // customer with nothing to show.
  StrategyPreviewView: async () => {
    const answer = await vuzeduvozApi.fetchTraderStrategies();
    return { strategy: first(isResponseError(answer) ? [] : answer.data.items) };
  },
  // The account is selected in the store and also handed over by itself. Both come from the same
  // variable, so the two can't disagree.
  TraderWebViewScreen: async () => {
    const store = new TraderChooseAccountStore();
    await store.fetchAccounts();
    const account = first(store.accounts);
    store.selectActualAccount(account.accountID);
    return { store, account };
  },
  TransactionsFiltersScreen: () => ({
    currentFilter: getDefaultTransactionsFilter(),
    onApply: ignore,
  }),
  // The request has to be created before it can be confirmed. The screen gets the store with both
  // steps behind it.
  async TwoFactorAuthScreen() {
    const store = new TwoFactorAuthStore();
    await store.createActivationRequest();
    await store.confirmActivationRequest('123456');
    return { store };
  },
  TwoFactorVerifyOTPScreen: () => ({ store: new TwoFactorAuthStore() }),
  WalletDetailScreen: async () => ({ wallet: await firstWallet() }),
  WithdrawCartScreen: () => startWithdrawal('PMT_CREDIT_CARD'),
  WithdrawFormExchangerTransactionStatusScreen: () => receipt,
  WithdrawFormScreen: async () => {
    const { store } = await startWithdrawal();
    await store.fetchForm();
    return { store };
  },
  WithdrawFormTransactionStatusScreen: () => receipt,
  // Both answer false whatever is typed, so the screen can be looked at with no withdrawal behind
  // it.
  WithdrawOtpScreen: () => ({
    checkIsValidCode: async () => false,
    onRepeat: async () => false,
    onSuccess: ignore,
  }),
  WithdrawTransactionStatusScreen: () => ({
    ...receipt,
    store: Object.assign(new WithdrawStore(), { withdrawStatus: 'inProgress' }),
  }),
  WithdrawWebViewScreen: async () => {
    const { store } = await startWithdrawal('PMT_E_WALLET');
    // Comes before the first create call, so that the withdrawal is already confirmed when it is
    // sent.
    store.confirmHosted();
    // The first call has the code sent.
    await store.withdrawal.create();
    // The same call again, now with the code. It has to wait for the first one, which has the code
    // sent.
    await store.withdrawal.create('123456');
    return { store };
  },
};

/**
 * The cast lets any text in, and a route without an entry gives undefined: 'GiftDetailsScreen'
 * brings { giftId: 'mug' }, 'HomeTab' nothing. Being async, it also turns an error thrown by a
 * giver into a rejected promise.
 */
export const parametersOf = async (route: string): Promise<object | undefined> =>
  given[route as RouteName]?.();
