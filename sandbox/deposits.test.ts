/*
 * Pays 100 USD through every gateway that has a road, each in a world of its own, then settles the
 * books as of an hour later and checks the wallet.
 */
import { expect, test } from 'vitest';
import { audit, findPlace, settleDue } from './books.ts';
import { Customers } from './customers.ts';
import { createDeposit } from './deposits.ts';
import { gateways } from './gateways.ts';
import { World } from './world.ts';

/**
 * The demo customer's USD wallet, seeded with 2150.00. A deposit that arrives makes it 2150 + 100
 * = 2250.00, so the expected balances change with the seed.
 */
const wallet = '7001201';
const payable = gateways.filter(({ road }) => road !== undefined);

test.each(payable)('$name: the books balance whatever becomes of it', (gateway) => {
  const world = new World('deposits');
  const customer = new Customers(world).byEmail('demo@velmora.test');
  if (!customer) throw new Error('The demo customer is missing');
  const { requestType } = createDeposit(
    world,
    customer,
    gateway,
    {
      amount: '100',
      currency: 'USD',
      destinationID: wallet,
      destinationType: 'OT_WALLET',
      gatewayId: gateway.id,
      formData: {},
      prefillDataConsent: false,
    },
    { app: 'http://localhost' },
  );
  // The books must balance while the deposit is still waiting, and again once it is settled.
  expect(audit(customer)).toEqual([]);
  // What waits for its customer on a page lapses; everything else arrives.
  settleDue(customer, world.now() + 3_600_000);
  const isOnPage = ['page', 'frame', 'posted', 'emptyPost'].includes(gateway.road ?? '');
  expect(findPlace(customer, wallet)?.balance).toBe(isOnPage ? '2150.00' : '2250.00');
  expect(requestType).toMatch(/^RT_/);
  expect(audit(customer)).toEqual([]);
});
