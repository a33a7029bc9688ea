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
} from './routes';

test.each([
  { table: initialStack, size: 10, first: 'Onboarding' },
  { table: emailCodeStack, size: 2, first: 'SignUpConfirmEmailScreen' },
  { table: createPinStack, size: 5, first: 'CreatePinScreen' },
  { table: askPermissionsStack, size: 4, first: 'StartAskPermissionsScreen' },
  { table: expiredStack, size: 1, first: 'ExpiredLinkScreen' },
  { table: authorizedStack, size: 71, first: 'AppTabs' },
  { table: profileTab, size: 8, first: 'ProfileLoginHistoryScreen' },
  { table: traderTab, size: 2, first: 'TraderChooseAccountScreen' },
])(
  'the table that begins with $first has its $size routes, each once',
  ({ table, size, first }) => {
    const names = table.map((entry) => entry.name);
    expect(names[0]).toBe(first);
    expect(new Set(names).size).toBe(size);
    expect(names).toHaveLength(size);
  },
);
