/*
 * Answers the sandbox's calls on trading accounts: listing and opening them, changing, archiving
 * and restoring them, and telling which tariffs are to be had. The handlers take the customer and
 * the world from the context of the request and change the customer's records in place, so a later
 * call sees what an earlier one did. Checks come first and changes last, so a refused call leaves
 * the records as they were. Time is read from world.now(), which the limits on leverage, archiving
 * and restoring are measured by.
 */
import type { BackendId, TradingAccount } from '../../src/core/accounts/types.ts';
import type {
  AccountAnswer,
  AccountCreation,
  AccountsAnswer,
  ArchivedAccount,
  DemoDeposit,
  GeneratedPasswordAnswer,
  ItemsAnswer,
  LeverageChange,
  LeveragesAnswer,
  MtPasswordRequirementsAnswer,
  SwapFreeChange,
  TariffsAnswer,
} from '../../src/core/api/types.ts';
import type { TradeAccount } from '../../src/core/trading/types.ts';
import type { TariffLimits } from '../../src/screens/copyTrading/types.ts';
import { refuse, refuseField } from '../answers.ts';
import { contestOfAccount, withoutContests } from '../contests/contests.ts';
import type { Customer } from '../customers/customers.ts';
import { family } from '../families.ts';
import { post } from '../payments/books.ts';
import { isZero } from '../payments/money.ts';
import { leveragesOf } from './leverages.ts';
import {
  generateMtPassword,
  keepPassword,
  listedRules,
  meetsRules,
  namedRules,
  shownPassword,
} from './mtPasswords.ts';
import { openAccount } from './openAccount.ts';
import { freeSlots, tariffsFor } from './tariffs.ts';

export const accounts = family('/account/v1');

/**
 * In milliseconds, like the times that world.now() gives.
 */
const hour = 3_600_000;
const archivesPerDay = 3;
const dailyLimitReached = 7;

const isActive = (account: TradingAccount) => account.status === 'PAAS_ACTIVE';

/**
 * Counts the last 24 hours and not the calendar day: an archiving at 15:00 counts until 15:00 on
 * the next day.
 */
const archivedToday = (customer: Customer, now: number) =>
  customer.archivedAt.filter((at) => at > now - 24 * hour).length;

/** The whole record of one account, as the calls on a single account answer. */
export function accountInfo(
  customer: Customer,
  account: TradingAccount,
  now: number,
): TradingAccount {
  const isDemo = account.type === 'PAAT_DEMO';
  const platform = account.platform === 'PAAP_MT4' ? 'mt4' : 'mt5';
  const server = isDemo ? 'Demo' : 'Real';
  // Says whether archiving is offered, without regard to the daily limit. After three archivings
  // the action is still listed, and archivationLimit beside it says that the limit is reached.
  const canArchive = !isDemo && isActive(account) && isZero(account.balance);
  return {
    ...account,
    availableActions: [
      ...(isDemo ? [] : ['ACTION_CHANGE_SWAP_FREE']),
      ...(canArchive ? ['ACTION_MANUAL_ARCHIVING'] : []),
    ],
    archivationLimit: {
      isLimitReached: archivedToday(customer, now) >= archivesPerDay,
      maxAmount: archivesPerDay,
    },
    mtServerInfo: {
      name: `Velmora-${server}`,
      address: `${platform}.velmora.test:443`,
    },
    password: shownPassword(customer, account.accountID, now),
  };
}

/**
 * Compared as text, because an id from the query is a string while one from a JSON body may be a
 * number. Gives undefined where nothing fits.
 */
export const findAccount = (customer: Customer, accountID: BackendId | undefined) =>
  customer.accounts.find((account) => String(account.accountID) === String(accountID));

/** An archived account can only be looked at and restored. */
function findActive(customer: Customer, accountID: BackendId) {
  // An archived account looks like a missing one to the callers, which answer 404 to both.
  const account = findAccount(customer, accountID);
  return account && isActive(account) ? account : undefined;
}

/**
 * Makes a new answer at each call, as the body of a response can be read only once.
 */
const unknownAccount = () => refuse(404, 'This account does not exist.');

accounts.get('/accounts', (context) => {
  const all = withoutContests(context.var.customer.accounts);
  // Archived accounts are left out only if the query says exactly "true".
  const listed = context.req.query('excludeArchived') === 'true' ? all.filter(isActive) : all;
  return context.json<AccountsAnswer>({ items: listed });
});

// Unlike the list above, this one keeps the accounts of contests and gives them a type of their
// own. The fields after the spread replace those of the account, which names its types
// differently.
accounts.get('/active-accounts', (context) => {
  const { customer, world } = context.var;
  const items = customer.accounts.filter(isActive).map((account): TradeAccount => {
    const demoContestInfo = contestOfAccount(world, customer, account);
    const type = account.type === 'PAAT_DEMO' ? 'ACCOUNT_TYPE_DEMO' : 'ACCOUNT_TYPE_REAL';
    return {
      ...account,
      type: demoContestInfo ? 'ACCOUNT_TYPE_DEMO_CONTEST' : type,
      demoContestInfo,
      state: 'ACCOUNT_STATE_ACTIVE',
      password: shownPassword(customer, account.accountID, world.now()),
    };
  });
  return context.json<ItemsAnswer<TradeAccount>>({ items });
});

accounts.get('/account', (context) => {
  const { customer, world } = context.var;
  const account = findAccount(customer, context.req.query('accountID'));
  if (!account) return unknownAccount();
  return context.json<AccountAnswer>({ accountInfo: accountInfo(customer, account, world.now()) });
});

accounts.get('/account/available-leverages', (context) => {
  const account = findAccount(context.var.customer, context.req.query('accountID'));
  return account ? context.json<LeveragesAnswer>({ list: leveragesOf(account) }) : unknownAccount();
});

accounts.patch('/account/leverage', async (context) => {
  const { customer, world } = context.var;
  const { accountID, leverage } = await context.req.json<LeverageChange>();
  const account = findActive(customer, accountID);
  if (!account) return unknownAccount();
  // A leverage that isn't in the list and one that is listed as unavailable are refused alike.
  const wanted = leveragesOf(account).find((item) => item.leverage === leverage);
  if (!wanted || wanted.isUnavailable) return refuse(400, 'This leverage is not available.');
  // Zero stands for never changed and lies far enough back for the first change to pass. After a
  // change at 12:00 the next one is refused until 18:00, and passes at 18:00 sharp.
  const changedAt = customer.leverageChangedAt[accountID] ?? 0;
  if (changedAt > world.now() - 6 * hour) {
    return refuse(400, 'You can change the leverage once every 6 hours.');
  }
  account.leverage = leverage;
  // Noted only once the change is made, so a refused try doesn't start the six hours anew.
  customer.leverageChangedAt[accountID] = world.now();
  return context.json({});
});

accounts.put('/account/password', async (context) => {
  const { customer, world } = context.var;
  const { accountID, password = '' } = await context.req.json<{
    accountID: BackendId;
    password?: string;
  }>();
  const account = findActive(customer, accountID);
  if (!account) return unknownAccount();
  // The rules depend on the account's platform, so the account has to be found before the password
  // can be judged.
  if (!meetsRules(password, account.platform)) {
    return refuseField('password', 'The password does not meet the rules');
  }
  // Has to come before the answer is built, since accountInfo reads the password through
  // shownPassword.
  keepPassword(customer, accountID, password, world.now());
  return context.json<AccountAnswer>({ accountInfo: accountInfo(customer, account, world.now()) });
});

accounts.get('/account/password/requirements', (context) =>
  context.json<MtPasswordRequirementsAnswer>({
    items: listedRules(context.req.query('accountPlatform')),
    requirementWithErrorItems: namedRules,
  }),
);

accounts.post('/account/password/generate', (context) =>
  context.json<GeneratedPasswordAnswer>({ password: generateMtPassword() }),
);

accounts.patch('/account/swap-free', async (context) => {
  const { customer, world } = context.var;
  const { accountID, isSwapFree } = await context.req.json<SwapFreeChange>();
  const account = findActive(customer, accountID);
  if (!account) return unknownAccount();
  // Only switching it on is refused for a demo account; switching it off passes.
  if (isSwapFree && account.type === 'PAAT_DEMO') {
    return refuse(400, 'Swap free is not available on demo accounts.');
  }
  account.isSwapFree = isSwapFree;
  return context.json<AccountAnswer>({ accountInfo: accountInfo(customer, account, world.now()) });
});

accounts.patch('/account/archive', async (context) => {
  const { customer, world } = context.var;
  const { accountID } = await context.req.json<{ accountID: BackendId }>();
  const account = findActive(customer, accountID);
  if (!account) return unknownAccount();
  // Comes before the look at the balance, so a fourth try within 24 hours is told of the limit
  // even if the account still has funds.
  if (archivedToday(customer, world.now()) >= archivesPerDay) {
    return refuse(400, 'The daily limit is reached.', undefined, dailyLimitReached);
  }
  // The same conditions under which accountInfo offers the action, checked again because a call
  // can come without the offer.
  if (account.type !== 'PAAT_REAL' || !isZero(account.balance)) {
    return refuse(400, 'This account still has funds and open positions.');
  }
  // These three belong together: the status hides the account from findActive, the time counts
  // towards the daily limit, and the term leaves seven days for restoring.
  account.status = 'PAAS_ARCHIVED';
  customer.archivedAt.push(world.now());
  customer.restorableUntil[accountID] = world.now() + 7 * 24 * hour;
  return context.json({});
});

accounts.get('/archived-accounts', (context) => {
  const { customer, world } = context.var;
  const items = withoutContests(customer.accounts)
    .filter((account) => !isActive(account))
    .map((account): ArchivedAccount => {
      // An account without a term gets zero, and so counts as expired. The term is told in whole
      // seconds as text: 1,800,000,000,500 ms becomes "1800000000".
      const until = customer.restorableUntil[account.accountID] ?? 0;
      return {
        ...account,
        isRestoreDisabled: until < world.now(),
        restoreAvailableUntilTs: String(Math.floor(until / 1000)),
      };
    });
  return context.json<ItemsAnswer<ArchivedAccount>>({ items });
});

accounts.patch('/account/restore', async (context) => {
  const { customer, world } = context.var;
  const { accountID } = await context.req.json<{ accountID: BackendId }>();
  const account = findAccount(customer, accountID);
  // The reverse of findActive: here an active account is the one that counts as unknown.
  if (!account || isActive(account)) return unknownAccount();
  // The same comparison as in the list of archived accounts, so both agree on the last moment,
  // which still counts as in time.
  if ((customer.restorableUntil[accountID] ?? 0) < world.now()) {
    return refuse(400, 'This account can no longer be restored.');
  }
  const { tariffName, platform } = account;
  // Coming back needs a free slot for the same tariff and platform, so an account can be refused
  // although its term still runs.
  if (freeSlots(customer, tariffName, platform, world.switches.accountLimit) === 0) {
    return refuse(400, 'This account is not available.');
  }
  // The notes of the archiving stay. It still counts towards the daily limit, and the next
  // archiving of this account overwrites its term.
  account.status = 'PAAS_ACTIVE';
  return context.json({});
});

accounts.get('/tariffs', (context) => {
  const { customer, world } = context.var;
  // Anything but PAAT_DEMO counts as real, a missing query too.
  const kind = context.req.query('accountType') === 'PAAT_DEMO' ? 'PAAT_DEMO' : 'PAAT_REAL';
  return context.json<TariffsAnswer>({
    items: tariffsFor(customer, kind, world.switches.accountLimit),
    defaultTariff: kind === 'PAAT_DEMO' ? 'demoStandard' : 'standard',
  });
});

accounts.get('/tariffs-limits', (context) => {
  const { customer, world } = context.var;
  // One entry for each pair of tariff and platform, so a tariff on two platforms gives two. A
  // single free slot among them is enough for isPossibleCreateAccount.
  const availableByTariffs = tariffsFor(customer, 'PAAT_REAL', world.switches.accountLimit).flatMap(
    ({ name, platforms }) =>
      platforms.map(({ accountPlatform }) => ({
        accountPlatform,
        name,
        numAvailable: freeSlots(customer, name, accountPlatform, world.switches.accountLimit),
      })),
  );
  return context.json<TariffLimits>({
    isPossibleCreateAccount: availableByTariffs.some(({ numAvailable }) => numAvailable > 0),
    availableByTariffs,
  });
});

accounts.post('/account', async (context) => {
  const { customer, world } = context.var;
  // Read once, so that the opening and the answer go by the same moment.
  const now = world.now();
  const order = await context.req.json<AccountCreation>();
  const outcome = openAccount(customer, order, { limit: world.switches.accountLimit, now });
  // The outcome has either an account or the field that is wrong with a message for it, and this
  // check tells TypeScript which of the two it is.
  if (!('account' in outcome)) return refuseField(outcome.field, outcome.msg);
  return context.json<AccountAnswer>({ accountInfo: accountInfo(customer, outcome.account, now) });
});

accounts.post('/account/demo-deposit', async (context) => {
  const { customer, world } = context.var;
  const { accountID, amount } = await context.req.json<DemoDeposit>();
  const account = findAccount(customer, accountID);
  // The money of a contest is the same for everybody.
  if (account?.type !== 'PAAT_DEMO' || contestOfAccount(world, customer, account)) {
    return unknownAccount();
  }
  // The amount is text. The pattern lets only one to six digits through, so "1e3", "50.5" and "-5"
  // fail there, while "000" and "100001" fail at the range and "100000" passes.
  if (!/^\d{1,6}$/.test(amount) || Number(amount) < 1 || Number(amount) > 100_000) {
    return refuseField('amount', 'Limit from 1 to 100,000');
  }
  // Booked before the record is built, so that the answer describes the account after the deposit.
  post(customer, accountID, amount);
  return context.json<AccountAnswer>({ accountInfo: accountInfo(customer, account, world.now()) });
});
