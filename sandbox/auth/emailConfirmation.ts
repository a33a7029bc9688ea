import type { Customer } from '../customers/customers.ts';
import type { World } from '../world.ts';
import { codesOf } from './codes.ts';

export const confirmationKey = (customer: Customer) => `email:${customer.user.email}`;

/** Mails the code and the link that confirm an address; `origin` is where the app is served. */
export function sendConfirmation(world: World, customer: Customer, origin: string) {
  const { code, token } = codesOf(world).create(confirmationKey(customer));
  world.send({
    to: customer.user.email,
    subject: 'Confirm your email',
    text: `Welcome to Velmora! Enter ${code} in the app, or open the link. Both work for 30 minutes.`,
    code,
    link: `${origin}/user/signup/email/verify?token=${token}`,
  });
}
