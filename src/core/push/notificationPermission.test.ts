/*
 * Checks how each permission status is read: whether notifications count as on, whether the
 * system's question counts as answered, and whether asking leads to the settings. Status and
 * request are mocked with the same value, so asking changes nothing by itself. The second table
 * covers the state object, where an earlier request matters too.
 */
import { expect, test, vi } from 'vitest';
import { notifications, type PermissionStatus } from '@/platform/notifications';
import { askNotifications } from './askNotifications';
import {
  areNotificationsEnabled,
  didAskNotifications,
  getNotificationPermissionState,
} from './notificationPermission';

/**
 * The last column lists the arguments that `openSettings` gets: of the five statuses only
 * 'blocked' leads there.
 */
const answers: [PermissionStatus, boolean, boolean, string[]][] = [
  ['granted', true, true, []],
  ['limited', true, true, []],
  ['denied', false, false, []],
  ['blocked', false, true, ['notifications']],
  ['unavailable', false, true, []],
];

test.each(answers)(
  'notifications %s: on %s, answered %s',
  async (status, isOn, isAnswered, pages) => {
    vi.spyOn(notifications, 'status').mockResolvedValue(status);
    vi.spyOn(notifications, 'request').mockResolvedValue(status);
    const openSettings = vi
      .spyOn(notifications, 'openSettings')
      .mockResolvedValue(undefined as never);
    expect(await areNotificationsEnabled()).toBe(isOn);
    expect(await didAskNotifications()).toBe(isAnswered);
    expect(await askNotifications()).toBe(isOn);
    expect(openSettings.mock.calls.flat()).toEqual(pages);
  },
);

// The flag named in the third column overrides its false default, so the other two must stay
// false.
test.each<[PermissionStatus, boolean, 'enabled' | 'canRequest' | 'shouldOpenSettings']>([
  ['granted', true, 'enabled'],
  ['denied', false, 'canRequest'],
  ['denied', true, 'shouldOpenSettings'],
  ['blocked', false, 'shouldOpenSettings'],
])('%s, with the question put before: %s, means %s', async (status, didRequest, flag) => {
  vi.spyOn(notifications, 'status').mockResolvedValue(status);
  expect(await getNotificationPermissionState(didRequest)).toEqual({
    status,
    settings: {},
    enabled: false,
    canRequest: false,
    shouldOpenSettings: false,
    didRequestSystemPermission: didRequest,
    [flag]: true,
  });
});
