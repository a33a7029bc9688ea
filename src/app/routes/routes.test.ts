import { expect, test } from 'vitest';
import {
  askPermissionsStack,
  authorizedStack,
  createPinStack,
  emailCodeStack,
  expiredStack,
  initialStack,
  profileTab,
  traderTab,
} from '.';

test.each([
  { table: initialStack, first: 'Onboarding' },
  { table: emailCodeStack, first: 'SignUpConfirmEmailScreen' },
  { table: createPinStack, first: 'CreatePinScreen' },
  { table: askPermissionsStack, first: 'StartAskPermissionsScreen' },
  { table: expiredStack, first: 'ExpiredLinkScreen' },
  { table: authorizedStack, first: 'AppTabs' },
  { table: profileTab, first: 'ProfileLoginHistoryScreen' },
  { table: traderTab, first: 'TraderChooseAccountScreen' },
])('the table that begins with $first names each route once', ({ table, first }) => {
  const names = table.map(({ name }) => name);
  expect(names[0]).toBe(first);
  expect(names).toEqual([...new Set(names)]);
});
