import { afterEach, beforeEach, vi } from 'vitest';
import { openProtectedStore } from '@/platform/protectedStore';
import { useFreshWorld } from './sandbox';

beforeEach(async () => {
  localStorage.clear();
  await openProtectedStore();
  await useFreshWorld();
});

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});
