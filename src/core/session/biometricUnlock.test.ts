/*
 * Plays the trip to the system settings and back twice, without a PIN and with one.
 */
import { expect, test, vi } from 'vitest';
import { defaultStore } from '@/platform/keyValueStore';
import { notifications } from '@/platform/notifications';
import { appState } from './appState';
import { openFaceIdSettings, resumeFaceId } from './biometricUnlock';
import { localAuthStore } from './localAuthStore';

test('biometrics allowed in the settings are switched on at the return, given a PIN', async () => {
  vi.spyOn(notifications, 'openSettings').mockResolvedValue(undefined as never);
  await openFaceIdSettings();
  expect(await resumeFaceId()).toBe(false);
  // The first return uses up the mark even though it fails for want of a PIN.
  expect(defaultStore.has('faceIdPending')).toBe(false);
  appState.setAppPin('7391');
  // A PIN alone isn't enough: the settings have to be opened again.
  expect(await resumeFaceId()).toBe(false);
  await openFaceIdSettings();
  expect(await resumeFaceId()).toBe(true);
  expect(localAuthStore.isUseBiometric).toBe(true);
});
