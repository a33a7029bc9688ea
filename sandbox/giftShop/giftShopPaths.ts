/*
 * Runs the gift shop: customers join, pick a target gift, spend Crowns on gifts or exchange them
 * for dollars, and read their history. Everything starts from memberOf, which gives the one member
 * object kept for a customer; the handlers change it in place. Crowns move only through credit and
 * debit, which keep balance and history in step. The exchange also enters the payment into the
 * customer's books.
 */
import { readFile } from 'node:fs/promises';
import type { GiftOrderRequest } from '../../src/screens/giftShop/giftsApi.ts';
import { refuse, refuseField } from '../answers.ts';
import type { Customer } from '../customers/customers.ts';
import { family, openFamily } from '../families.ts';
import { enter } from '../payments/books.ts';
import { addMoney, isLess, negative } from '../payments/money.ts';
import { type World, worldState } from '../world.ts';
import { demoMember, type GiftMember, giftsFor, newMember } from './gifts.ts';

const membersOf = worldState(() => new Map<string, GiftMember>());

/**
 * The member is made on first use, even by a call that only reads. Later calls get the same
 * object, so changes to it last as long as the world's map.
 */
function memberOf(world: World, { user }: Customer) {
  const members = membersOf(world);
  const known = members.get(user.userID);
  if (known) return known;
  const member = user.email === 'demo@velmora.test' ? demoMember() : newMember();
  members.set(user.userID, member);
  return member;
}

export const giftShop = family('/gift-shop/v1');
export const giftShopFiles = family('/gift-shop-files/v1');

/**
 * Turns year-month-day into day.month.year, by the UTC day.
 */
const dateOf = (now: number) =>
  new Date(now).toISOString().slice(0, 10).split('-').reverse().join('.');

giftShop.get('/widget', (context) => {
  const { world, customer } = context.var;
  const member = memberOf(world, customer);
  const target = giftsFor(member, new URL(context.req.url).origin)
    .flatMap(({ items }) => items)
    .find(({ isTarget }) => isTarget);
  // Without a target gift, targetGift is undefined and so missing from the JSON.
  return context.json({
    widgetInfo: {
      isRegistered: member.isRegistered,
      balance: member.crowns,
      targetGift: target && {
        giftID: target.id,
        title: target.title,
        imageURL: target.imageURL,
        requiredCrowns: { current: member.crowns, target: String(target.price) },
      },
    },
  });
});

giftShop.get('/gifts', (context) => {
  const member = memberOf(context.var.world, context.var.customer);
  return context.json({ items: giftsFor(member, new URL(context.req.url).origin) });
});

giftShop.post('/register', (context) => {
  const { world, customer } = context.var;
  const member = memberOf(world, customer);
  if (member.isRegistered) return refuse(400, 'You have joined already.');
  member.isRegistered = true;
  // 'BONUS' replaces only the status; the kind stays 'CREDITED', so the history filter still finds
  // the gift of 2.00 among the credits.
  credit(member, '2.00', world.now(), 'BONUS');
  return context.json({});
});

/**
 * A missing id matches no gift, so callers treat it like an unknown one.
 */
const findGift = (member: GiftMember, origin: string, id?: string) =>
  giftsFor(member, origin)
    .flatMap(({ items }) => items)
    .find((gift) => gift.id === id);

const unknownGift = () => refuse(404, 'This gift is no longer offered.');

giftShop.patch('/target-gift', async (context) => {
  const member = memberOf(context.var.world, context.var.customer);
  const { giftID } = await context.req.json<{ giftID: string }>();
  // The origin can stay empty because only canBeTarget is read and no picture address is sent.
  if (!findGift(member, '', giftID)?.canBeTarget) return unknownGift();
  member.target = giftID;
  return context.json({});
});

giftShop.get('/gift', (context) => {
  const member = memberOf(context.var.world, context.var.customer);
  const gift = findGift(member, new URL(context.req.url).origin, context.req.query('giftID'));
  return gift ? context.json(gift) : unknownGift();
});

/**
 * Expects crowns without a sign, since the plus is added for the history. New rows go to the
 * front, which puts the latest on the first page.
 */
function credit(member: GiftMember, crowns: string, now: number, status = 'CREDITED') {
  member.crowns = addMoney(member.crowns, crowns);
  const [date, kind] = [dateOf(now), 'CREDITED' as const];
  member.history.unshift({ date, crowns: `+${crowns}`, status, kind });
}

/**
 * Does not check the balance: callers must first make sure that the member has enough.
 */
function debit(member: GiftMember, crowns: string, title: string, now: number, status: string) {
  member.crowns = addMoney(member.crowns, negative(crowns));
  const [date, kind] = [dateOf(now), 'DEBITED' as const];
  member.history.unshift({ date, crowns: `-${crowns}`, gift: { title }, status, kind });
}

giftShop.post('/order-gift', async (context) => {
  const { world, customer } = context.var;
  const member = memberOf(world, customer);
  const order = await context.req.json<GiftOrderRequest>();
  const gift = findGift(member, '', order.giftID);
  if (!gift) return unknownGift();
  if (!member.isRegistered) return refuse(400, 'Join Zuziziro first.');

  // A gift for a review costs no Crowns: it only puts the member into review and returns before
  // any price is looked at.
  if (gift.bonusReview) {
    if (!order.bonusReviewValue) return refuseField('bonusReviewValue', 'A screenshot is missing.');
    member.reviewStatus = 'STATUS_IN_REVIEW';
    return context.json({});
  }
  if (gift.conversion) {
    const crowns = order.crownsAmount ?? '0';
    // Digits alone are allowed, so no sign or fraction gets through, and the '.00' added below
    // always makes a proper amount.
    if (!/^\d+$/.test(crowns) || isLess(crowns, String(gift.conversion.minCrownsAmount))) {
      return refuseField('crownsAmount', 'This is less than can be exchanged.');
    }
    if (isLess(member.crowns, crowns)) {
      return refuseField('crownsAmount', 'You don’t have that many Crowns.');
    }
    const wallet = customer.wallets.find(({ currency }) => currency === 'USD');
    if (!wallet) return refuse(400, 'Open a USD wallet first.');
    // Two Crowns make one dollar: 125 becomes 62.50.
    const amount = (Number(crowns) / 2).toFixed(2);
    // All refusals come before this point, and nothing is awaited between the balance check and
    // the entry, so no other call can spend the same Crowns in between.
    debit(member, `${crowns}.00`, gift.title, world.now(), 'NEW');
    enter(customer, {
      kind: 'in',
      state: 'success',
      at: world.now(),
      method: 'Crowns',
      from: 'Zuziziro',
      to: 'Wallet USD',
      amount,
      currency: 'USD',
      credit: { place: wallet.walletID, amount },
    });
    return context.json({});
  }
  // An ordinary gift: the price is checked first, then the form, and Crowns are taken only when
  // both are in order.
  if (isLess(member.crowns, String(gift.price))) {
    return refuse(400, 'You don’t have enough Crowns for this gift.');
  }
  if (gift.orderAvailability === 'AVAILABLE_WITH_FORM' && !order.orderForm?.address) {
    return refuseField('address', 'The address is missing.');
  }
  if (gift.formAdditionalFields?.includes('SIZE') && !order.orderForm?.size) {
    return refuseField('size', 'Please choose a size.');
  }
  // Exactly this word brings out the refusal of an address, and it costs no Crowns.
  if (order.orderForm?.address === 'Nowhere') {
    return refuseField('address', 'We can’t deliver to this address.');
  }
  debit(member, `${gift.price}.00`, gift.title, world.now(), 'NEW');
  return context.json({});
});

giftShop.get('/history-operations', (context) => {
  const member = memberOf(context.var.world, context.var.customer);
  const filter = context.req.query('filter.typeOperation');
  // Pages count from 1: page 2 with 10 per page gives slice(10, 20). If either number is missing,
  // the slice is empty.
  const [page, perPage] = [Number(context.req.query('page')), Number(context.req.query('perPage'))];
  // 'ALL' lets every row through; a missing filter matches none. The kind serves this filter alone
  // and is taken off the rows before they are sent.
  const found = member.history.filter(({ kind }) => filter === 'ALL' || kind === filter);
  return context.json({
    items: found.slice((page - 1) * perPage, page * perPage).map(({ kind, ...row }) => row),
  });
});

giftShopFiles.post('/review', async (context) => {
  const { file } = await context.req.parseBody();
  if (!(file instanceof File) || !file.type.startsWith('image/')) {
    return refuseField('file', 'Please choose a picture.');
  }
  // The picture is checked but not kept; only a new name goes back.
  return context.json({ fileName: `${crypto.randomUUID()}.jpg` });
});

/** What the gifts look like. */
export const giftPictures = openFamily('/gift-pictures');

giftPictures.get('/:name', async (context) => {
  const name = context.req.param('name');
  const file = new URL(`pictures/${name}.webp`, import.meta.url);
  // The name may hold only letters, digits and underscores, so a slash or a dot never leads to
  // another file. A picture that can't be read becomes undefined and ends in the 404.
  const picture = /^\w+$/.test(name) ? await readFile(file).catch(() => undefined) : undefined;
  if (!picture) return refuse(404, 'This picture does not exist.');
  return new Response(picture, {
    headers: { 'Content-Type': 'image/webp', 'Cache-Control': 'max-age=3600' },
  });
});
