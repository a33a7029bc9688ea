/*
 * Asks for the amount of a withdrawal on a page that stands for the provider's site. openPayout
 * stores the details under a random id and returns an address holding the world's name and that
 * id, by which the route finds them again. The payout stays open until it is entered, declined or
 * cancelled; after that its address answers 404.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { BackendId } from '../../src/core/accounts/types.ts';
import type { Customer } from '../customers/customers.ts';
import type { Env } from '../families.ts';
import { page } from '../pages.ts';
import { existingWorld, type World, worldState } from '../world.ts';
import { findPlace } from './books.ts';
import { providerSite, returnAddress } from './deposits.ts';
import { type Gateway, limitsIn } from './gateways.ts';
import { convert } from './money.ts';
import { enterPayout, refusePayout } from './withdrawals.ts';

/** A withdrawal whose amount is asked on a page of the provider. */
interface Payout {
  customer: Customer;
  gateway: Gateway;
  /**
   * Only the id is kept, so the wallet or account is looked up afresh at each request.
   */
  place: BackendId;
  /** The app's address, to which the page returns. */
  app: string;
}

/**
 * Open payouts of one world, by the id in their address.
 */
const payoutsOf = worldState(() => new Map<string, Payout>());

/** Gives the address of the page. */
export function openPayout(world: World, payout: Payout) {
  const id = crypto.randomUUID();
  payoutsOf(world).set(id, payout);
  return `${providerSite(payout.app)}/api/sandbox/outside/payout/${world.name}/${id}`;
}

export const payoutPages = new Hono<Env>();

const narrow = { kind: 'narrow' } as const;

/**
 * Also drawn again after a refusal, with the problem above the fields. The amount starts at the
 * worth of 50 dollars, which is 812500 for a wallet in IDR at the listed rate.
 */
function form({ customer, gateway, place }: Payout, address: string, problem = '') {
  const own = findPlace(customer, place) ?? { currency: 'USD' };
  const { minLimit, maxLimit } = limitsIn(gateway, own);
  return page(
    gateway.name,
    html`<p class="soft">Velmora’s payment provider</p>
      <h1>How much do you want to withdraw?</h1>
      <p>${problem}</p>
      <form class="card" method="post" action="${address}">
        <label>Amount, ${own.currency}
          <input name="amount" type="number" step="any" min="${minLimit}" max="${maxLimit}" value="${convert('50', 'USD', own)}" required></label>
        <label>Wallet <input name="wallet" autocomplete="off" value="${customer.user.email}"></label>
        <div class="actions">
          <button name="answer" value="requested">Withdraw</button>
          <button class="plain" name="answer" value="rejected">Decline</button>
          <button class="plain" name="answer" value="cancelled">Cancel</button>
        </div>
      </form>`,
    narrow,
  );
}

// One address does both jobs: GET shows the form, and the form posts back to the address that it
// came from.
payoutPages.on(['GET', 'POST'], '/:world/:id', async (context) => {
  const world = existingWorld(context.req.param('world'));
  const id = context.req.param('id');
  const payout = world && payoutsOf(world).get(id);
  if (!payout) return context.html(page('Payout', html`<h1>This payout is over</h1>`, narrow), 404);
  if (context.req.method === 'GET') return context.html(form(payout, context.req.url));

  const { customer, gateway, place, app } = payout;
  const { answer = '', amount = '' } = await context.req.parseBody<Record<string, string>>();
  const currency = findPlace(customer, place)?.currency ?? 'USD';
  // Everything but "requested" closes the payout without entering a movement, so the return
  // address gets an empty id.
  if (answer !== 'requested') {
    payoutsOf(world).delete(id);
    return context.redirect(returnAddress(app, { id: '', amount, currency }, answer), 303);
  }
  const order = { place, amount, currency };
  // The payout is not deleted here, so the customer can try a smaller amount on the same page.
  if (refusePayout(customer, order)) {
    return context.html(form(payout, context.req.url, 'There is not enough money for this.'));
  }
  // Deleted before the movement is entered, so a form that is sent twice can't withdraw twice.
  payoutsOf(world).delete(id);
  const movement = enterPayout(world, customer, { ...order, method: gateway.name });
  // The address comes from the helper for deposits, so its path is switched to the page for
  // withdrawals.
  const returned = returnAddress(app, movement, answer).replace('/deposit?', '/withdrawal?');
  return context.redirect(returned, 303);
});
