/*
 * Answers the calls by which signed-in customers read and change their profile, prove who they are
 * and choose their letters. Handlers take the customer from the context, check the body with the
 * refuse functions, and only then change the customer in place, so a refused call leaves nothing
 * half done. Requests about identity are not applied here: ask puts them on the customer as the
 * one current request, and they wait there for a decision. Documents must be uploaded first,
 * because a request only names files that documentsOf has to know.
 */
import type {
  EmailSubscription,
  SubscriptionsAnswer,
  SubscriptionsUpdate,
} from '../../src/screens/profile/emails/emailsApi.ts';
import type {
  UserProfile,
  VerificationAnswer,
  VerificationDocumentRequest,
  VerificationInformation,
} from '../../src/screens/profile/profileApi.ts';
import { refuse, refuseField } from '../answers.ts';
import { family } from '../families.ts';
import type { World } from '../world.ts';
import { countriesIn } from './countries.ts';
import { type Customer, customersOf } from './customers.ts';
import { ask, dayAfter } from './identity.ts';
import { letters, unsubscribeReasons } from './letters.ts';
import { documentsOf } from './userFilePaths.ts';

/** Who the customer is, and what they chose in the profile. */
export const profile = family('/user/v1');

profile.get('/profile', (context) => {
  const { language = 'en', twoFA, user, identity } = context.var.customer;
  const { firstName, lastName, email, phone, country } = user;
  const { middleName, dateOfBirth, address, status, expiresOn, request } = identity;
  // A change request is sent whatever became of it, so that its outcome can be shown, while a
  // document request disappears from the answer once it is accepted.
  return context.json<UserProfile>({
    firstName,
    middleName,
    lastName,
    email,
    phone,
    dateOfBirth,
    country,
    address,
    language,
    twoFA: { isActive: twoFA.isActive },
    verification: { status, documentExpirationDate: expiresOn },
    profileChangeRequest: request?.kind === 'change' ? request : undefined,
    updatingDocumentRequest:
      request?.kind === 'document' && request.status !== 'ACCEPTED' ? request : undefined,
  });
});

function refuseNames({ firstName, lastName }: Pick<UserProfile, 'firstName' | 'lastName'>) {
  // The trim serves only the check: a name of spaces is refused, but a good one is stored exactly
  // as it was sent.
  if (!firstName?.trim()) return refuseField('firstName', 'Please enter your first name');
  if (!lastName?.trim()) return refuseField('lastName', 'Please enter your last name');
  return undefined;
}

profile.put('/name', async (context) => {
  const names = await context.req.json<Pick<UserProfile, 'firstName' | 'lastName'>>();
  const refusal = refuseNames(names);
  if (refusal) return refusal;
  const { firstName, lastName } = names;
  Object.assign(context.var.customer.user, { firstName, lastName });
  return context.json({});
});

profile.put('/phone', async (context) => {
  const { customer, world } = context.var;
  const { phone = '' } = await context.req.json<{ phone?: string }>();
  // A plus and 7 to 15 digits, with no spaces or dashes. An empty phone stops here, so it can't
  // match the customers below whose phone is still empty.
  if (!/^\+\d{7,15}$/.test(phone)) return refuseField('phone', 'This phone number is not valid.');
  const owner = customersOf(world).all.find(({ user }) => user.phone === phone);
  // Sending one's own number again is allowed.
  if (owner && owner !== customer) {
    return refuseField('phone', 'This phone number belongs to another profile.');
  }
  customer.user.phone = phone;
  return context.json({});
});

profile.put('/address', async (context) => {
  const { address = '' } = await context.req.json<{ address?: string }>();
  if (!address.trim()) return refuseField('address', 'Please enter your address.');
  context.var.customer.identity.address = address;
  return context.json({});
});

profile.patch('/hide-profile-change-result', (context) => {
  const { request } = context.var.customer.identity;
  // Without a request this does nothing and still succeeds. The flag lasts until ask stores a new
  // request, which starts with isClosed false.
  if (request) request.isClosed = true;
  return context.json({});
});

// Identity verification

/** Who a customer has proved to be. */
function provedPerson({ user, identity }: Customer) {
  const { firstName, lastName, country } = user;
  const { middleName, dateOfBirth = '', address } = identity;
  return { firstName, lastName, country, middleName, dateOfBirth, address };
}

profile.get('/verification', (context) => {
  const { customer } = context.var;
  const { request, dateOfBirth } = customer.identity;
  // A stored request wins whatever its status, so a rejected one is shown too.
  if (request) return context.json<VerificationAnswer>(request);
  // With no request, a birth date on file is the sign of an earlier verification. A new customer
  // has neither and gets the 404.
  if (!dateOfBirth) return refuse(404, 'There is no verification request.');
  // Verified long ago.
  const documents = { documentNumber: 'B7741902', fileNames: ['passport.jpg'] };
  // Built for this answer and not stored, so identity.request stays empty.
  const accepted = { ...provedPerson(customer), ...documents, status: 'ACCEPTED' };
  return context.json<VerificationAnswer>(accepted);
});

function refuseOrigin({ country, dateOfBirth }: VerificationInformation, now: number) {
  if (!countriesIn('en').some(({ A3 }) => A3 === country)) {
    return refuseField('country', 'This country is unknown.');
  }
  // 18 * 365.25 is 6574.5, so the limit lies 6573.5 days before now. Year-month-day strings sort
  // in date order, which lets <= compare them without parsing. A missing birth date is refused as
  // well.
  const isAdult = dateOfBirth && dateOfBirth <= dayAfter(now, 1 - 18 * 365.25);
  return isAdult ? undefined : refuseField('dateOfBirth', 'You must be 18 or older.');
}

function refuseDocuments(world: World, request: VerificationDocumentRequest) {
  const { documentNumber, fileNames } = request;
  if (!documentNumber || documentNumber.trim().length < 4) {
    return refuseField('documentNumber', 'This is not the number of a document.');
  }
  // The length is checked because every is true for an empty list. It also stops a missing
  // fileNames before every is called on it.
  const isKnown = fileNames?.length > 0 && fileNames.every((name) => documentsOf(world).has(name));
  return isKnown ? undefined : refuse(400, 'Please upload your document again.');
}

// Both paths take the same information and make the same checks; only the kind differs, and ask
// moves the customer's own status just for 'verification'.
for (const [path, kind] of [
  ['/verification', 'verification'],
  ['/profile', 'change'],
] as const) {
  profile.put(path, async (context) => {
    const { customer, world } = context.var;
    const information = await context.req.json<VerificationInformation>();
    // The checks run in this order and stop at the first refusal, so the customer hears of one
    // field at a time.
    const refusal =
      refuseNames(information) ??
      refuseOrigin(information, world.now()) ??
      refuseDocuments(world, information);
    return refusal ?? context.json(ask(customer, kind, information));
  });
}

profile.put('/verification-document', async (context) => {
  const { customer, world } = context.var;
  const request = await context.req.json<VerificationDocumentRequest>();
  const refusal = refuseDocuments(world, request);
  if (refusal) return refusal;
  // The person on file is merged in because accept later copies names, country and birth date from
  // the request to the customer. Without them, accepting a document would set those fields to
  // undefined.
  return context.json(ask(customer, 'document', { ...provedPerson(customer), ...request }));
});

// Letters

profile.get('/subscriptions', (context) => {
  const { endedLetters } = context.var.customer;
  // Only switched-off categories are remembered, so a customer with an empty endedLetters gets
  // every letter, and a category added later starts as active.
  const subscriptions = letters.map(
    (item): EmailSubscription => ({ ...item, isActive: !endedLetters.includes(item.category) }),
  );
  return context.json<SubscriptionsAnswer>({ subscriptions });
});

profile.put('/subscriptions', async (context) => {
  const { subscriptions } = await context.req.json<SubscriptionsUpdate>();
  const wanted = subscriptions.filter(({ isActive }) => isActive).map(({ category }) => category);
  // The list is rebuilt from the catalogue, not patched: a switchable category missing from the
  // body counts as switched off. If only MARKET comes as active, EDUCATION and PROMOTIONS are
  // stored. ACCOUNT can't get in, because canBeSwitched is false.
  context.var.customer.endedLetters = letters
    .filter(({ category, canBeSwitched }) => canBeSwitched && !wanted.includes(category))
    .map(({ category }) => category);
  return context.json({});
});

profile.get('/unsubscribe-reasons', (context) => context.json({ items: unsubscribeReasons }));
