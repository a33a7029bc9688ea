import { isObservableProp, runInAction } from 'mobx';
import { expect, test } from 'vitest';
import { Load } from '@/core/loading/Load';
import { customerStores, resetForSignOut } from '@/core/session/signOut';

const sources = import.meta.glob<string>(['/src/{core,screens}/**/*.ts', '!**/*.test.ts'], {
  query: '?raw',
  import: 'default',
});

type Store = Record<string, unknown>;

/** The fields that a screen may show. */
const fieldsOf = (store: Store) =>
  Object.entries(store).filter(
    ([name, value]) => value instanceof Map || isObservableProp(store, name),
  );

const read = (store: Store) =>
  fieldsOf(store).map(([name, value]) => {
    if (value instanceof Load) return [name, value.data];
    return [name, value instanceof Map ? value.size : value];
  });

/** As if a customer had used all of it. */
function fill(store: Store) {
  for (const [name, value] of fieldsOf(store)) {
    if (value instanceof Load) value.data = 'used';
    else if (value instanceof Map) value.set('used', 'used');
    else if (typeof value !== 'object') store[name] = value === true ? false : 'used';
    else if (Array.isArray(value)) store[name] = ['used'];
  }
}

test('a sign-out leaves nothing of the customer in any store', async () => {
  const load = async ([path, read]: [string, () => Promise<string>]) => {
    if (/= customerStore\(/.test(await read())) await import(/* @vite-ignore */ path);
  };
  await Promise.all(Object.entries(sources).map(load));
  const stores = customerStores as unknown as Store[];
  const unused = stores.map(read);
  runInAction(() => stores.forEach(fill));
  expect(stores.map(read)).not.toEqual(unused);
  resetForSignOut();
  expect(stores.map(read)).toEqual(unused);
});
