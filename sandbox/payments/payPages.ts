/*
 * Plays the payment provider's side of a deposit, and the exchanger's. A provider page finds its
 * order by the world and id in the address, shows a form and posts the chosen button to the answer
 * route, which closes the order, settles or enters the movement and sends the browser back to the
 * app. An exchanger needs no order: its form names the wallet and amount, and the deposit is
 * entered as successful at once.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { customersOf } from '../customers/customers.ts';
import type { Env } from '../families.ts';
import { page } from '../pages.ts';
import { existingWorld, type World } from '../world.ts';
import { findPlace, settle } from './books.ts';
import { dueOf, enterDeposit, moneyText, type Order, ordersOf, returnAddress } from './deposits.ts';
import { findGateway, isWithinLimits, limitsIn } from './gateways.ts';
import type { Movement } from './history.ts';
import { convert } from './money.ts';

/**
 * The pages of payment providers. They stand on a site of their own, where no cookie names the world:
 * their addresses do.
 */
export const payPages = new Hono<Env>();

const narrow = { kind: 'narrow' } as const;
/**
 * Shown alike for an unknown world, an unknown order and one that has been answered already.
 */
const gone = () => page('Payment', html`<h1>This payment is over</h1>`, narrow);

/**
 * Orders are looked up within their world, so an id that belongs to another world finds nothing.
 */
function findOrder(context: Context<Env, '/:world/:id'>) {
  const world = existingWorld(context.req.param('world'));
  const order = world && ordersOf(world).get(context.req.param('id'));
  return world && order ? { world, order } : undefined;
}

/**
 * A browser sends only the value of the button that was pressed. These words steer the answer
 * route and answer(), so a new one needs handling there, or it counts as a cancellation.
 */
const buttons = html`
  <div class="actions">
    <button name="answer" value="approved">Pay</button>
    <button class="plain" name="answer" value="rejected">Decline</button>
    <button class="plain" name="answer" value="pending">Pay later</button>
    <button class="plain" name="answer" value="silence">Never answer</button>
    <button class="plain" name="answer" value="cancelled">Cancel</button>
  </div>`;

/**
 * An order with a movement has its amount fixed, so the page shows what is due and asks only for a
 * decision. Without one, the customer enters the amount in the currency of the place to be
 * credited. The field starts at the worth of 100 dollars: 92.15 for a wallet in EUR at the listed
 * rate.
 */
function orderPage({ gateway, movement, customer, place }: Order, address: string) {
  const due = movement && moneyText(dueOf(movement));
  const own = findPlace(customer, place) ?? { currency: 'USD' };
  const { minLimit, maxLimit } = limitsIn(gateway, own);
  return page(
    gateway.name,
    html`<p class="soft">Velmora’s payment provider</p>
      <h1>${due ?? gateway.name}</h1>
      <p>${due ? `${gateway.name}, order ${movement?.id}` : 'How much do you want to pay?'}</p>
      <form class="card" method="post" action="${address}">
        ${
          due
            ? ''
            : html`<label>Amount, ${own.currency}
                <input name="amount" inputmode="decimal" type="number" step="any" min="${minLimit}" max="${maxLimit}" value="${convert('100', 'USD', own)}" required></label>
              <label>Card number <input name="card" inputmode="numeric" autocomplete="off" value="4000 1234 5678 4821"></label>`
        }
        ${buttons}
      </form>`,
    narrow,
  );
}

// Accepts POST as well as GET, so the app can open the page by a link or by submitting a form.
payPages.on(['GET', 'POST'], '/:world/:id', (context) => {
  const found = findOrder(context);
  if (!found) return context.html(gone(), 404);
  return context.html(orderPage(found.order, `${context.req.url}/answer`));
});

/** Brings the money, or not, and says so by the address that it returns to. */
function answer(world: World, order: Order, word: string, amount: string) {
  const { customer, movement, onPaid, app } = order;
  // Who comes too late finds the order closed.
  if (movement && movement.state !== 'pending') return returnAddress(app, movement, 'rejected');
  if (word === 'approved' || word === 'pending') {
    // An order without a movement gets one only now, when the customer agrees to pay. It starts as
    // pending even if approved, so that settle below handles both sorts of order in the same way.
    const entered = movement ?? enterDeposit(world, order, { amount }, 'pending');
    if (word === 'pending') {
      // The money comes one minute later by the clock of the world, not of the machine.
      entered.settles = { at: world.now() + 60_000, state: 'success' };
    } else {
      settle(customer, entered, 'success');
      onPaid?.();
    }
    return returnAddress(app, entered, word);
  }
  // Any word other than "rejected" ends the movement as cancelled, an empty one included.
  if (movement) settle(customer, movement, word === 'rejected' ? 'failed' : 'cancelled');
  const currency = findPlace(customer, order.place)?.currency ?? 'USD';
  // With no movement entered, the return address still needs an id, an amount and a currency. The
  // cast hides that the other fields are absent, so code that is given this object must not rely
  // on them.
  const nothing = { id: order.id, amount: amount || '0', currency } as Movement;
  return returnAddress(app, movement ?? nothing, word);
}

payPages.post('/:world/:id/answer', async (context) => {
  const found = findOrder(context);
  if (!found) return context.html(gone(), 404);
  const { world, order } = found;
  const { answer: word = '', amount = '' } = await context.req.parseBody<Record<string, string>>();
  // Returns before the order is deleted: the movement keeps its state, and the page can be opened
  // and answered again.
  if (word === 'silence') {
    return context.html(page('Please wait', html`<h1>Please wait…</h1>`, narrow));
  }
  // The order goes before the answer is carried out, so a form that is sent twice finds nothing
  // the second time and can't pay again.
  ordersOf(world).delete(order.id);
  // Status 303 makes the browser fetch the app's address with GET after this POST.
  return context.redirect(answer(world, order, word, amount), 303);
});

/** Exchangers take the money outside the app. */
export const exchangerPages = new Hono<Env>();

// The form has no action, so it posts to this same address and the next handler reads the same
// world, customer and gateway from it.
exchangerPages.get('/:world/:customer/:gateway', (context) => {
  const { world = '', customer: id } = context.req.param();
  const customer = customersOf(existingWorld(world) ?? context.get('world')).all.find(
    ({ user }) => user.userID === id,
  );
  if (!customer) return context.html(gone(), 404);
  return context.html(
    page(
      'Exchanger',
      html`<h1>Trusted exchanger</h1>
        <p>Hello, ${customer.user.firstName}. Which wallet shall we fill?</p>
        <form method="post">
          <label>Wallet <select name="place">${customer.wallets.map(({ walletID, currency }) => html`<option value="${walletID}">${currency}</option>`)}</select></label>
          <label>Amount, USD <input name="amount" type="number" step="0.01" value="100" required></label>
          <button>Pay</button>
        </form>`,
      narrow,
    ),
  );
});

exchangerPages.post('/:world/:customer/:gateway', async (context) => {
  const { world: name = '', customer: id, gateway: gatewayID } = context.req.param();
  const world = existingWorld(name);
  const customer = world && customersOf(world).all.find(({ user }) => user.userID === id);
  const gateway = findGateway(gatewayID);
  if (!customer || !gateway) return context.html(gone(), 404);
  const { place = '', amount = '' } = await context.req.parseBody<Record<string, string>>();
  // Limits are checked in dollars, the currency that the form asks for, whatever the currency of
  // the chosen wallet.
  if (!isWithinLimits(gateway, amount, 'USD')) {
    return context.html(page('Exchanger', html`<h1>Please pay $20 to $3,000</h1>`, narrow));
  }
  const order = { customer, gateway, place };
  const movement = enterDeposit(world, order, { amount, currency: 'USD' }, 'success');
  return context.html(
    page('Exchanger', html`<h1>Done</h1><p>${moneyText(movement)} are in your wallet.</p>`, narrow),
  );
});
