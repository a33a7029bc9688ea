import type {
  CardPhotoAnswer,
  CardWithdrawal,
  CardWithdrawalAmounts,
  CardWithdrawalCalculation,
  HostedWithdrawal,
  ResendAnswer,
  WithdrawalAnswer,
  WithdrawalCardsAnswer,
} from '../../src/core/api/types.ts';
import type {
  CalculationQuery,
  GatewayLimits,
  GatewaysAnswer,
  PaymentCalculation,
  PaymentForm,
  TargetsAnswer,
} from '../../src/core/payments/types.ts';
import type {
  AvailableWithdrawalBalance,
  FormWithdrawal,
} from '../../src/screens/withdrawals/withdrawApi.ts';
import { refuse, refuseField } from '../answers.ts';
import { family } from '../families.ts';
import { worldState } from '../world.ts';
import { findPlace } from './books.ts';
import {
  calculate,
  limitsText,
  logoOf,
  originOf,
  refusal,
  targetsOf,
  unknownGateway,
} from './depositPaths.ts';
import { formFor, remember } from './deposits.ts';
import { isWithinLimits, limitsIn, plain, purseOf } from './gateways.ts';
import { convert, exchangeRate, isLess, type Purse } from './money.ts';
import { paymentDataOf } from './paymentData.ts';
import { findPayoutGateway, payoutGateways } from './payoutGateways.ts';
import { openPayout } from './payoutPages.ts';
import {
  askForProof,
  cardMethod,
  enterPayout,
  nextCodeAt,
  payoutCardsOf,
  refusePayout,
} from './withdrawals.ts';

export const payouts = family('/payments/v2');

payouts.get('/withdrawal-sources-list', (context) =>
  context.json<TargetsAnswer>(targetsOf(context.var.customer)),
);

payouts.get('/withdrawal/gateway-limits', (context) => {
  const { gatewayID, destinationID, currency } = context.req.query();
  const gateway = findPayoutGateway(gatewayID);
  const place = findPlace(context.var.customer, destinationID);
  if (!gateway || !place) return unknownGateway();
  return context.json<GatewayLimits>(limitsIn(gateway, purseOf(place, currency)));
});

payouts.post('/calculate-withdrawal', async (context) => {
  const query = await context.req.json<CalculationQuery>();
  const gateway = findPayoutGateway(query.gatewayId);
  const place = findPlace(context.var.customer, query.destinationID);
  if (!gateway || !place) return unknownGateway();
  return context.json<PaymentCalculation>(calculate(gateway, place, query));
});

/** Cards have no form, and so no calculation of their own that would tell. */
function beyondCardLimits(amount: string, purse: Purse) {
  const [cards] = payoutGateways;
  return cards && !isWithinLimits(cards, amount, purse)
    ? refuseField('amount', limitsText(cards, purse))
    : undefined;
}

const photosOf = worldState(() => new Set<string>());

/** A card that the broker doesn't know is known once its photos are there. */
payouts.post('/create-card-withdrawal', async (context) => {
  const { customer, session, world } = context.var;
  const order = await context.req.json<CardWithdrawal>();
  const card = payoutCardsOf(customer).find(
    ({ destinationID }) => destinationID === order.destinationID,
  );
  const place = findPlace(customer, order.sourceID);
  if (!card || !place) return refuse(404, 'This card is not available.');
  const { amount, fileNames } = order;
  const payout = { place: order.sourceID, amount, currency: place.currency };
  const refused = beyondCardLimits(amount, place) ?? refusePayout(customer, payout);
  if (refused) return refused;
  if (isLess(card.balance, convert(amount, place, plain(card.currency)))) {
    return refuseField('dstAmount', 'This card takes no such amount.');
  }
  const hasPhotos = fileNames.length === 2 && fileNames.every((name) => photosOf(world).has(name));
  if (!card.isVerified && !hasPhotos) return refuse(400, 'Please upload the photos of the card.');
  const demand = askForProof(world, session, order.otp);
  if (demand) return demand;
  for (const known of paymentDataOf(customer).payoutCards) {
    if (known.destinationID === card.destinationID) known.isVerified = true;
  }
  const { id } = enterPayout(world, customer, { ...payout, method: cardMethod(card) });
  return context.json<WithdrawalAnswer>({ id });
});

export const firstPayouts = family('/payments/v1');

firstPayouts.get('/get-available-withdrawal-balance', (context) => {
  const { customer } = context.var;
  const { sourceID = '', currency = '' } = context.req.query();
  const place = findPlace(customer, sourceID);
  if (!place) return refuse(404, 'This account is not available.');
  paymentDataOf(customer).payoutFrom = place;
  return context.json<AvailableWithdrawalBalance>({
    availableBalance: convert(place.balance, place, plain(currency)),
    hasPendingTransactions: customer.movements.some(
      ({ kind, state, debit }) =>
        kind === 'out' && state === 'pending' && String(debit?.place) === sourceID,
    ),
  });
});

firstPayouts.get('/withdrawal-cards-list', (context) =>
  context.json<WithdrawalCardsAnswer>({
    destinationInfo: payoutCardsOf(context.var.customer).map((card) => ({
      ...card,
      logo: logoOf(context.req.url, { logo: 'card' }),
    })),
  }),
);

firstPayouts.post('/withdrawal-calculate', async (context) => {
  const { srcAmount, scrCurrency, dstCurrency } = await context.req.json<CardWithdrawalAmounts>();
  // The call doesn't say from where. The app has just asked what that place holds.
  const { payoutFrom = 'USD' } = paymentDataOf(context.var.customer);
  const [from, to] = [purseOf(payoutFrom, scrCurrency), plain(dstCurrency)];
  return (
    beyondCardLimits(srcAmount, from) ??
    context.json<CardWithdrawalCalculation>({
      srcAmount,
      dstAmount: convert(srcAmount, from, to),
      exchangeRate: Number(exchangeRate(from, to).toPrecision(6)),
    })
  );
});

firstPayouts.get('/withdrawal-otp-status', ({ json, var: { world, customer } }) =>
  json<ResendAnswer>({ resendAfter: nextCodeAt(world, customer) }),
);

export const newPayouts = family('/payments/v3');

newPayouts.post('/create-withdrawal', async (context) => {
  const { customer, session, world } = context.var;
  const order = await context.req.json<HostedWithdrawal | FormWithdrawal>();
  const gateway = findPayoutGateway(order.gatewayId);
  const from = findPlace(customer, order.sourceID);
  if (!gateway || !from) return unknownGateway();
  if (!('formData' in order)) {
    const demand = askForProof(world, session, order.otp);
    if (demand) return demand;
    const app = originOf(context.req.url);
    const redirectUrl = openPayout(world, { customer, gateway, place: order.sourceID, app });
    return context.json<WithdrawalAnswer>({ redirectUrl });
  }
  const { formData, currency, sourceID: place } = order;
  const payout = { place, amount: formData.amount ?? '', currency };
  const refused =
    refusal(gateway, { ...payout, formData }, purseOf(from, currency)) ??
    refusePayout(customer, payout) ??
    askForProof(world, session, order.otp);
  if (refused) return refused;
  if (order.prefillDataConsent) remember(gateway, customer, order);
  const { id } = enterPayout(world, customer, { ...payout, method: gateway.name });
  return context.json<WithdrawalAnswer>({ id });
});

export const payoutLists = family('/ps-list/v3');

payoutLists.get('/withdrawal/gateways', (context) =>
  context.json<GatewaysAnswer>({
    gateways: payoutGateways.map((gateway) => ({
      gatewayID: gateway.id,
      name: gateway.name,
      logo: logoOf(context.req.url, gateway),
      limits: { ...limitsIn(gateway, gateway.currency), currency: gateway.currency },
      verificationRequired: true,
      paymentMethodType: gateway.paymentMethodType,
      processingProvider: gateway.isExchanger
        ? 'PPP_MANUAL'
        : gateway.form
          ? 'PPP_H2P'
          : 'PPP_PRAXIS',
    })),
  }),
);

export const payoutForms = family('/ps-forms/v2');

payoutForms.get('/withdrawal/payment-form', (context) => {
  const { customer } = context.var;
  const gateway = findPayoutGateway(context.req.query('gatewayID'));
  if (!gateway?.form) return unknownGateway();
  return context.json<PaymentForm>({
    ...formFor(gateway, customer, logoOf(context.req.url, gateway)),
    gatewayNameLink: gateway.isExchanger
      ? `${originOf(context.req.url)}/api/sandbox/outside/exchanger-office`
      : undefined,
  });
});

export const cardPhotos = family('/payments-files/v1');

cardPhotos.post('/card-verification', async (context) => {
  const { file } = await context.req.parseBody();
  if (!(file instanceof File) || !/^(image\/|application\/pdf)/.test(file.type)) {
    return refuseField('file', 'Please choose a picture or a PDF file.');
  }
  const fileName = `${crypto.randomUUID()}-${file.name}`;
  photosOf(context.var.world).add(fileName);
  return context.json<CardPhotoAnswer>({ fileName });
});
