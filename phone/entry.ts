// Starts the app as a phone does, or at any screen where the run asks for one.
import { openProtectedStore } from '@/platform/protectedStore';
import type { Wish } from '../sandbox/open/openScreen';

openProtectedStore();
const { phoneRun } = globalThis as unknown as { phoneRun: { wish?: Wish; opened?: Promise<void> } };
if (phoneRun.wish) {
  const screens = require('../sandbox/open/openScreen');
  const { richMedia } = require('@/platform/richMedia');
  Object.assign(phoneRun, screens, { richMedia, opened: screens.openScreen(phoneRun.wish) });
} else require('@/app/main');
