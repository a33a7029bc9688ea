import { beforeEach, expect, test } from 'vitest';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { appState } from '../session/appState';
import { AccountPasswordRequirementsStore } from './AccountPasswordRequirementsStore';

const path = '/account/v1/account/password/requirements';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
});

const answerWith = (body: object) => sandbox.script({ path, status: 200, body, times: 1 });

test('the rules of the newest platform judge the typed password', async () => {
  const store = new AccountPasswordRequirementsStore();
  await store.fetch('PAAP_INVALID');
  expect(store.isLoading).toBe(true);
  store.validates('Trader2026');
  await sandbox.script({ path, held: 'mt4', times: 1 });
  const first = store.fetch('PAAP_MT4');
  const repeated = store.fetch('PAAP_MT4');
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  await store.fetch('PAAP_MT5');
  await sandbox.release('mt4');
  await Promise.all([first, repeated]);
  expect(store.items.filter(({ isValid }) => !isValid).map(({ name }) => name)).toEqual([
    'A sign such as # or !',
  ]);
  expect(store.isValid).toBe(false);
  store.validates('Trader#2026');
  expect(store.isValid).toBe(true);
  expect(await sandbox.requests(path)).toHaveLength(2);
});

test('only a typed password is blamed, by the first rule that has words for it', async () => {
  await answerWith({
    itemsWithError: [
      { name: 'a', regex: '(' },
      { name: 'b', regex: '\\d', error: 'Add a digit' },
      { name: 'c', regex: '[A-Z]', error: 'Add a capital' },
    ],
  });
  const store = new AccountPasswordRequirementsStore();
  await store.fetch('PAAP_MT5');
  expect([store.hasRequirements, store.error]).toEqual([true, undefined]);
  store.validates('a');
  expect(store.error).toBe('Add a digit');
  store.validates('A1');
  expect([store.error, store.isValid]).toEqual([undefined, false]);
});

test('without rules nothing is valid until another try brings them', async () => {
  const store = new AccountPasswordRequirementsStore();
  store.validates('Trader#2026');
  await answerWith({});
  await store.fetch('PAAP_MT5');
  expect(store.isValid).toBe(false);
  await sandbox.script({ path, status: 500, times: 1 });
  await store.retry();
  await pressAlert('cancel');
  expect(store.isValid).toBe(false);
  await store.retry();
  expect(store.isValid).toBe(true);
});
