/*
 * Serves the deposit screens: where money can go, which gateways exist with their limits and
 * forms, what an amount converts to, and finally the deposit itself. Requests name a gateway and a
 * destination by id; both are looked up first, and a miss ends in the same 404. Limits,
 * calculation and refusal all rest on the purse, the currency in which the customer types. A
 * deposit with form data is checked by refusal and then made by createDeposit; one without only
 * opens an order for the provider's page.
 */
import type {
  CalculationQuery,
  GatewayLimits,
  GatewaysAnswer,
  PaymentCalculation,
  PaymentForm,
  TargetsAnswer,
} from '../../src/core/payments/types.ts';
import type {
  CreateDepositResult,
  FormDeposit,
  HostedDeposit,
} from '../../src/screens/deposits/depositApi.ts';
import { refuse, refuseField } from '../answers.ts';
import { moneyAccounts } from '../bonuses/bonusAccounts.ts';
import type { Customer } from '../customers/customers.ts';
import { family } from '../families.ts';
import { findPlace } from './books.ts';
import { earningAccount } from './depositBonus.ts';
import { createDeposit, formFor, openOrder } from './deposits.ts';
import {
  findGateway,
  type Gateway,
  gateways,
  isWithinLimits,
  limitsIn,
  purseOf,
} from './gateways.ts';
import { convert, currencyOf, type Purse } from './money.ts';
import { paymentDataOf } from './paymentData.ts';

/**
 * Also the answer when the destination is unknown, not just the gateway.
 */
export const unknownGateway = () => refuse(404, 'This payment method is not available.');

export const originOf = (url: string) => new URL(url).origin;

export const logoOf = (url: string, { logo }: Pick<Gateway, 'logo'>) =>
  `${originOf(url)}/api/sandbox/outside/logos/${logo}.svg`;

/** The wallets and accounts that money can go to or come from. */
export function targetsOf(customer: Customer): TargetsAnswer {
  // Wallets and accounts are brought to one shape, with walletID and accountID both becoming id.
  // The bonus flag asks earningAccount, the same test that createDeposit and addBonus apply.
  return {
    targets: [
      ...customer.wallets.map(({ walletID, ...wallet }) => ({
        ...wallet,
        id: walletID,
        type: 'OT_WALLET' as const,
      })),
      ...moneyAccounts(customer).map((account) => ({
        id: account.accountID,
        type: 'OT_ACCOUNT' as const,
        name: account.name,
        currency: account.currency,
        balance: account.balance,
        isFixRate: account.isFixRate,
        fixRateValue: account.fixRateValue,
        accountPlatform: account.platform,
        accountType: account.tariffName,
        hasDepositBonus: earningAccount(customer, account.accountID) !== undefined,
      })),
    ],
  };
}

export const payments = family('/payments/v2');

payments.get('/deposit-destinations-list', (context) =>
  context.json<TargetsAnswer>(targetsOf(context.var.customer)),
);

payments.get('/deposit/gateway-limits', (context) => {
  const { gatewayID, destinationID, currency } = context.req.query();
  const gateway = findGateway(gatewayID);
  const place = findPlace(context.var.customer, destinationID);
  if (!gateway || !place) return unknownGateway();
  // A currency other than the place's own gives the limits in that currency; without one, purseOf
  // assumes dollars.
  return context.json<GatewayLimits>(limitsIn(gateway, purseOf(place, currency)));
});

payments.post('/calculate-deposit', async (context) => {
  const query = await context.req.json<CalculationQuery>();
  const gateway = findGateway(query.gatewayId);
  const place = findPlace(context.var.customer, query.destinationID);
  if (!gateway || !place) return unknownGateway();
  return context.json<PaymentCalculation>(calculate(gateway, place, query));
});

/** What a typed amount makes at the other end of the payment, and whether it may be paid. */
export function calculate(
  gateway: Gateway,
  place: Exclude<Purse, string>,
  { amount, currency }: Pick<CalculationQuery, 'amount' | 'currency'>,
): PaymentCalculation {
  // purseOf returns the place itself when the typed currency is the place's own, so comparing by
  // identity tells the direction. For a dollar wallet and a rupiah gateway, an amount typed in
  // dollars is shown in rupiahs, and one typed in rupiahs is shown in dollars.
  const purse = purseOf(place, currency);
  return {
    convertedAmount: convert(amount, purse, purse === place ? gateway.currency : place),
    limits: {
      violated: !isWithinLimits(gateway, amount, purse),
      violationMessage: limitsText(gateway, purse),
    },
  };
}

export function limitsText(gateway: Gateway, purse: Purse) {
  const { minLimit, maxLimit } = limitsIn(gateway, purse);
  const currency = currencyOf(purse);
  // Eight decimals are needed for coins: by default the formatter keeps three, and a minimum of
  // 0.0002 bitcoin would read as 0.
  const [min, max] = [minLimit, maxLimit].map((limit) =>
    Number(limit).toLocaleString('en', { maximumFractionDigits: 8 }),
  );
  return `Enter an amount from ${min} to ${max} ${currency}`;
}

export const gatewayLists = family('/ps-list/v3');

// Limits are given in the gateway's own currency, as no destination is chosen yet. The exchanger
// test must come before the form test, because the exchanger has a form too and would otherwise be
// listed as PPP_H2P.
gatewayLists.get('/deposit/gateways', (context) =>
  context.json<GatewaysAnswer>({
    gateways: gateways.map((gateway) => ({
      gatewayID: gateway.id,
      name: gateway.name,
      logo: logoOf(context.req.url, gateway),
      limits: { ...limitsIn(gateway, gateway.currency), currency: gateway.currency },
      verificationRequired: gateway.verificationRequired === true,
      paymentMethodType: gateway.paymentMethodType,
      processingProvider: gateway.isExchanger
        ? 'PPP_MANUAL'
        : gateway.form
          ? 'PPP_H2P'
          : 'PPP_PRAXIS',
    })),
  }),
);

export const paymentForms = family('/ps-forms/v2');

paymentForms.get('/deposit/payment-form', (context) => {
  const { customer, world } = context.var;
  const gateway = findGateway(context.req.query('gatewayID'));
  // A gateway whose provider asks for everything itself, such as the plain bank card, has no form
  // to send and gets the 404.
  if (!gateway?.form) return unknownGateway();
  const form = formFor(gateway, customer, logoOf(context.req.url, gateway));
  const exchanger = `/api/sandbox/outside/exchanger/${world.name}/${customer.user.userID}/${gateway.id}`;
  return context.json<PaymentForm>({
    ...form,
    submitButton: gateway.isExchanger
      ? { text: 'Go to the exchanger', url: originOf(context.req.url) + exchanger }
      : undefined,
  });
});

export const prefills = family('/ps-forms/v1');

prefills.delete('/prefill/:id', (context) => {
  const { prefills: sets } = paymentDataOf(context.var.customer);
  // The request names only the saved set, not its gateway, so each gateway's list is filtered. An
  // id that matches nothing changes nothing and still succeeds.
  for (const [gateway, list] of Object.entries(sets)) {
    sets[gateway] = list.filter(({ instanceID }) => instanceID !== context.req.param('id'));
  }
  return context.json({});
});

/** What is wrong with the form, as only the provider can know. */
export function refusal(
  gateway: Gateway,
  { formData, amount }: Pick<FormDeposit, 'formData' | 'amount'>,
  purse: Purse,
) {
  // The checks run in order and the first that fails is the answer; undefined means that the
  // deposit may go on.
  if (!isWithinLimits(gateway, amount, purse)) {
    return refuseField('amount', limitsText(gateway, purse));
  }
  // Test input: a number such as 12345670000 passes the form's own pattern and is still turned
  // down here.
  if (formData.phone?.endsWith('0000')) {
    return refuseField('phone', 'There is no wallet with this number.');
  }
  // Capitals do not matter, and a form without a voucher field skips this check.
  if (formData.code !== undefined && !/^VELMORA/i.test(formData.code)) {
    return refuseField('code', 'This voucher does not exist or is used up.');
  }
  // This refusal names no field, so it stands for a failure of the provider as a whole.
  if (formData.holder?.toLowerCase() === 'nobody') {
    return refuse(400, 'Your bank does not answer. Please try again later.');
  }
  return undefined;
}

export const newPayments = family('/payments/v3');

newPayments.post('/create-deposit', async (context) => {
  const { customer, world } = context.var;
  const deposit = await context.req.json<HostedDeposit | FormDeposit>();
  const gateway = findGateway(deposit.gatewayId);
  const place = findPlace(customer, deposit.destinationID);
  if (!gateway || !place) return unknownGateway();
  const app = originOf(context.req.url);
  // The presence of formData tells the two kinds of request apart. Without it no movement is
  // entered and no amount is checked yet; the order only remembers where the money should go.
  if (!('formData' in deposit)) {
    const URL = openOrder(world, { customer, gateway, place: deposit.destinationID, app });
    return context.json<CreateDepositResult>({ requestType: 'RT_GET', URL });
  }
  // The right side of ?? runs only when refusal finds nothing, so a refused deposit leaves no
  // movement behind.
  return (
    refusal(gateway, deposit, purseOf(place, deposit.currency)) ??
    context.json<CreateDepositResult>(createDeposit(world, customer, gateway, deposit, app))
  );
});
