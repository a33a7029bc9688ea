import { expect, it } from 'vitest';
import { resetForSignOut } from '@/core/session/signOut';
import { createNewest } from './newest';

const held = () => {
  let answer = (_: string) => {};
  const call = new Promise<string>((resolve) => {
    answer = resolve;
  });
  return { call: () => call, answer };
};

it('gives the answer of the newest call of its kind, whatever arrives last', async () => {
  const newest = createNewest();
  const [old, recent, other] = [held(), held(), held()];
  const answers = Promise.all([
    newest.run('list', old.call),
    newest.run('list', recent.call),
    newest.run('details', other.call),
  ]);
  recent.answer('recent');
  other.answer('other');
  old.answer('old');
  expect(await answers).toEqual([undefined, 'recent', 'other']);
});

it('gives nothing to a customer who signed in after the call began', async () => {
  const newest = createNewest();
  const { call, answer } = held();
  const isNewest = newest.begin('steps');
  const run = newest.run('list', call);
  expect(isNewest()).toBe(true);
  resetForSignOut();
  answer('old');
  expect(await run).toBeUndefined();
  expect(isNewest()).toBe(false);
});
