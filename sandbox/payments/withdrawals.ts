import type { BackendId } from '../../src/core/accounts/types.ts';
import type { WithdrawalAnswer, WithdrawalCard } from '../../src/core/api/types.ts';
import { refuse, refuseField, refuseResend } from '../answers.ts';
import { codesOf, masterCode } from '../auth/codes.ts';
import type { Session } from '../auth/sessions.ts';
import { twoFactorRequired } from '../auth/twoFactor.ts';
import type { Customer } from '../customers/customers.ts';
import type { World } from '../world.ts';
import { enter, findPlace, hasMoney } from './books.ts';
import { placeName } from './deposits.ts';
import { plain, purseOf } from './gateways.ts';
import { addMoney, convert, isZero, negative } from './money.ts';
import { paymentDataOf } from './paymentData.ts';

const codeKey = ({ user }: Customer) => `withdrawal:${user.userID}`;

/** When another code for a withdrawal may be asked for. */
export const nextCodeAt = (world: World, customer: Customer) =>
  codesOf(world).resendAfter(codeKey(customer));

/** Asks for what is still missing before money may leave: a second factor, and the code of an e-mail. */
export function askForProof(world: World, session: Session, otp = '') {
  const { customer } = session;
  const codes = codesOf(world);
  const key = codeKey(customer);
  if (otp) {
    if (codes.accepts(key, otp.trim())) {
      codes.delete(key);
      return undefined;
    }
    const msg = 'The code is wrong or has expired.';
    return refuse(403, msg, { msg, params: { resendAfter: codes.resendAfter(key) } });
  }
  // Whoever waits for the e-mail has given the second factor.
  const isMailSent = codes.accepts(key, masterCode);
  if (!isMailSent && !session.passes(world.now())) return twoFactorRequired();
  if (!world.switches.withdrawalCode) return undefined;
  if (codes.mustWait(key)) return refuseResend(codes.resendAfter(key));
  const { code } = codes.create(key);
  world.send({
    to: customer.user.email,
    subject: 'Confirm your withdrawal',
    text: `Enter ${code} in the app. The code works for 30 minutes.`,
    code,
  });
  return Response.json({ needOTP: true } satisfies WithdrawalAnswer);
}

interface Payout {
  place: BackendId;
  amount: string;
  currency: string;
  /** How, and where to: "Bank card •• 4821". */
  method: string;
}

/** What a payout takes from the wallet or account, in its currency. */
function costOf(customer: Customer, { place, amount, currency }: Omit<Payout, 'method'>) {
  const own = findPlace(customer, place) ?? 'USD';
  return convert(amount, purseOf(own, currency), own);
}

/** Why the wallet or account can't pay that. */
export function refusePayout(customer: Customer, payout: Omit<Payout, 'method'>) {
  if (!/^\d+(\.\d*)?$/.test(payout.amount)) return refuseField('amount', 'Please enter an amount');
  const cost = costOf(customer, payout);
  if (isZero(cost)) return refuseField('amount', 'Please enter an amount');
  if (!hasMoney(customer, payout.place, cost)) {
    return refuseField('amount', 'There is not enough money for this.');
  }
  return undefined;
}

/** The money leaves at once, and arrives after two minutes. Until then the customer can cancel. */
export function enterPayout(world: World, customer: Customer, payout: Payout) {
  const { place, method } = payout;
  const amount = costOf(customer, payout);
  return enter(customer, {
    kind: 'out',
    state: 'pending',
    settles: { at: world.now() + 120_000, state: 'success' },
    at: world.now(),
    method,
    from: placeName(customer, place),
    to: method,
    amount,
    currency: findPlace(customer, place)?.currency ?? 'USD',
    debit: { place, amount },
  });
}

export const cardMethod = ({ mask }: Pick<WithdrawalCard, 'mask'>) => `Bank card ${mask}`;

/** The cards with what each still takes. */
export const payoutCardsOf = (customer: Customer) =>
  paymentDataOf(customer).payoutCards.map((card) => {
    const paid = customer.movements.filter(
      ({ method, state, debit }) =>
        debit && method === cardMethod(card) && ['pending', 'success'].includes(state),
    );
    const balance = paid.reduce(
      (left, { amount, currency, debit }) =>
        addMoney(
          left,
          negative(
            convert(amount, findPlace(customer, debit?.place) ?? currency, plain(card.currency)),
          ),
        ),
      card.balance,
    );
    return { ...card, balance };
  });
