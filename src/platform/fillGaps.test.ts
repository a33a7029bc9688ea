import { randomUUID } from 'expo-crypto';
import { expect, onTestFinished, test, vi } from 'vitest';
import { fillGaps } from './fillGaps';
import { openStore } from './keyValueStore';
import { openProtectedStore, protectedStore } from './protectedStore';
import { tabs } from './tabs';

function replace(owner: object, name: string, property: PropertyDescriptor) {
  const before = Object.getOwnPropertyDescriptor(owner, name);
  Object.defineProperty(owner, name, { configurable: true, ...property });
  onTestFinished(() => {
    Reflect.deleteProperty(owner, name);
    if (before) Object.defineProperty(owner, name, before);
  });
}

test('where the data of sites is blocked, the app keeps its own until the page closes', async () => {
  const refuse = () => {
    throw new DOMException('Access is denied', 'SecurityError');
  };
  replace(window, 'localStorage', { get: refuse });
  replace(window, 'BroadcastChannel', { value: refuse });
  replace(navigator, 'locks', { value: { request: refuse, query: refuse } });
  vi.spyOn(indexedDB, 'open').mockImplementation(refuse);

  fillGaps();
  await openProtectedStore();
  tabs.takeOver();
  expect([tabs.isOvertaken(), await tabs.isOpenElsewhere()]).toEqual([false, false]);
  protectedStore.set('token', 'secret');
  expect(await protectedStore.inTurn(async () => protectedStore.getString('token'))).toBe('secret');
  const store = openStore('test');
  store.set('language', 'ar');
  expect(store.getString('language')).toBe('ar');
  store.clear();
  expect(store.has('language')).toBe(false);
  new BroadcastChannel('links').postMessage('');
});

test('over plain http an order still gets a key of its own', () => {
  replace(crypto, 'randomUUID', { value: undefined, writable: true });
  fillGaps();
  const keys = [randomUUID(), randomUUID()];
  expect(keys[0]).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-a[\da-f]{3}-[\da-f]{12}$/);
  expect(keys[0]).not.toBe(keys[1]);
});
