/*
 * Answers the app's requests about deposit bonuses: what an amount would earn, which promo code
 * applies, and whether the bonus is on for a gateway. The quote comes from bonusFor, which
 * createDeposit also uses, so both follow one rule. Promo code and switches live in the customer's
 * payment data, so a stored code changes the next quote. The suggested amounts are the same for
 * every customer.
 */
import type {
  DepositBonusWidget,
  PromoCodeAnswer,
  RecommendedAnswer,
} from '../../src/core/api/types.ts';
import type {
  DepositBonusActivity,
  DepositBonusSwitch,
} from '../../src/screens/deposits/exchangersApi.ts';
import { refuse, refuseField } from '../answers.ts';
import { family } from '../families.ts';
import { bonusFor, earningAccount, percents } from './depositBonus.ts';
import { addMoney, negative } from './money.ts';
import { paymentDataOf, promoCodes } from './paymentData.ts';

export const depositBonus = family('/deposit-bonus/v1');

depositBonus.get('/widget', (context) => {
  const { customer } = context.var;
  const { accountID = '', receiveAmount = '0' } = context.req.query();
  const account = earningAccount(customer, accountID);
  if (!account) return refuse(400, 'There is no bonus for this account.');
  const { code, promised, sumDeposit, isUnder, percent, bonus } = bonusFor(
    customer,
    account,
    receiveAmount,
  );
  // Without a promo code, 200 dollars on a dollar account is under the 500 tier: 30 percent, a
  // bonus of 60, and a tooltip that asks for the missing 300. From 500 on the tooltip is empty. A
  // promo code sets its own percentage, so the tiers are left out.
  return context.json<DepositBonusWidget>({
    bonusPercent: percent,
    bonusAmount: bonus,
    currency: account.currency,
    isIncreasedPercentage: promised !== undefined,
    bgColor: promised === undefined ? 'COLOR_NONE' : 'COLOR_GOLD',
    isActiveByDefault: true,
    promoCode: code ? { code } : undefined,
    bonusConditions: promised
      ? undefined
      : {
          amountDepositForTooltip: isUnder ? addMoney(sumDeposit, negative(receiveAmount)) : '',
          bonusPercentBefore: percents.under,
          bonusPercentAfter: percents.from,
          sumDeposit,
        },
  });
});

// The broker only counts how the switch is used.
depositBonus.put('/widget-status', (context) => context.json({}));

depositBonus.put('/promo-code', async (context) => {
  const { code = '' } = await context.req.json<{ code?: string }>();
  const known = code.trim().toUpperCase();
  const bonusPercent = promoCodes[known];
  if (!bonusPercent) return refuseField('code', 'This promo code does not exist.');
  // Stored trimmed and in capitals, because bonusFor looks it up in promoCodes exactly as it
  // stands here.
  paymentDataOf(context.var.customer).promoCode = known;
  return context.json<PromoCodeAnswer>({ bonusPercent });
});

depositBonus.delete('/promo-code', (context) => {
  paymentDataOf(context.var.customer).promoCode = undefined;
  return context.json({});
});

export const recommendedDeposit = family('/recommended-deposit/v1');

recommendedDeposit.get('/chips', (context) =>
  context.json<RecommendedAnswer>({
    currencyChips: [
      { chip: { USD: 50, EUR: 50, USDT: 50, IDR: 500_000, AED: 200 } },
      { chip: { USD: 100, EUR: 100, USDT: 100, IDR: 1_000_000, AED: 400 } },
      { chip: { USD: 500, EUR: 500, USDT: 500, IDR: 5_000_000, AED: 2000 } },
      { chip: { USD: 1000, EUR: 1000, USDT: 1000, IDR: 10_000_000, AED: 4000 } },
    ],
  }),
);

export const exchangers = family('/exchangers/v1');

exchangers.get('/deposit-bonus-activity', (context) => {
  const { withoutBonus } = paymentDataOf(context.var.customer);
  // The set holds the gateways that were switched off, so one that was never touched counts as
  // active.
  const isActive = !withoutBonus.has(context.req.query('gatewayID') ?? '');
  return context.json<DepositBonusActivity>({ isAllowed: true, isActive });
});

exchangers.post('/switch-deposit-bonus', async (context) => {
  const { gatewayID, isActive } = await context.req.json<DepositBonusSwitch>();
  const { withoutBonus } = paymentDataOf(context.var.customer);
  // The set compares strictly and the query above gives text, so a numeric id must become a string
  // before it is stored or removed.
  if (isActive) withoutBonus.delete(String(gatewayID));
  else withoutBonus.add(String(gatewayID));
  return context.json<Pick<DepositBonusActivity, 'isActive'>>({ isActive });
});
