import './useFetch';
import { audit, settleDue } from '@sandbox/payments/books';
import { expect, test, vi } from 'vitest';
import { appState } from '@/core/session/appState';
import { BadLine } from './BadLine';
import { openBackend } from './backend';
import { Customer, fits } from './Customer';
import { Dice } from './dice';

const { VITE_BOOKS_STEPS = '300', VITE_BOOKS_SEED = '1' } = import.meta.env;

test(`the books balance after ${VITE_BOOKS_STEPS} steps over a bad line`, {
  timeout: 600_000,
}, async () => {
  const seed = Number(VITE_BOOKS_SEED);
  const dice = new Dice(seed);
  const backend = openBackend(`books-${seed}`);
  const line = new BadLine(dice, backend.answer);
  const customer = new Customer(dice, line, backend);
  vi.stubGlobal('fetch', line.fetch);
  // Where the app only waits before it looks once more, nobody has to sit it out.
  const { setTimeout } = globalThis;
  vi.stubGlobal('setTimeout', ((run: () => void, ms = 0) =>
    setTimeout(run, ms > 3000 ? ms : ms / 100)) as typeof setTimeout);
  for (const method of ['log', 'warn', 'error'] as const) {
    vi.spyOn(console, method).mockReturnValue();
  }
  appState.logout();
  const began = backend.customer.movements.length;
  try {
    await customer.signIn();
    const steps = Number(VITE_BOOKS_STEPS);
    // A run in which nothing succeeds would prove nothing.
    const hasMovedAll = () =>
      new Set(customer.wishes.filter(({ isDone }) => isDone).map(({ kind }) => kind)).size === 3;
    while (customer.steps < steps || (!hasMovedAll() && customer.steps < 20 * steps)) {
      await customer.visit();
      await line.rest();
    }
    settleDue(backend.customer, backend.world.now());
    expect(audit(backend.customer)).toEqual([]);
    const made = backend.customer.movements.slice(0, -began);
    const unwanted = made.filter(
      (movement) => !customer.wishes.some((wish) => fits(wish, movement)),
    );
    expect(unwanted).toEqual([]);
    expect(hasMovedAll()).toBe(true);
    for (const wish of customer.wishes) {
      const { wanted, made, moved } = customer.count(wish);
      expect(moved, JSON.stringify(wish)).toBeLessThanOrEqual(wanted.length);
      const done = wanted.filter(({ isDone }) => isDone);
      expect(made.length, JSON.stringify(wish)).toBeGreaterThanOrEqual(done.length);
    }
  } catch (error) {
    throw new Error(`Seed ${seed}, step ${customer.steps}: ${error}`, { cause: error });
  } finally {
    vi.unstubAllGlobals();
  }
});
