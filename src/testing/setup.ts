import { afterEach, beforeEach, vi } from 'vitest';
import { openProtectedStore } from '@/platform/protectedStore';
import { useFreshWorld } from './sandbox';

// As patient as the polls of `expect` (vite.config.ts).
const { waitFor } = vi;
vi.waitFor = (callback, options = 10_000) => waitFor(callback, options);

beforeEach(async () => {
  localStorage.clear();
  await openProtectedStore();
  await useFreshWorld();
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});
