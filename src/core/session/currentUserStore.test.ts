/*
 * Runs the store against a scripted backend, signed in afresh before each test. Answers are
 * refused or held back to check which failures end the session and what becomes of calls that a
 * logout or a later fetch overtakes.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { appState } from './appState';
import { currentUserStore } from './currentUserStore';

const user = { method: 'GET', path: '/user/v1/user' };

beforeEach(async () => {
  appState.logout();
  await signInDemo();
});

test('only a refused session ends with the record', async () => {
  expect(currentUserStore.fullName).toBe('');
  expect(await currentUserStore.fetchUser()).toBe(true);
  expect(currentUserStore.fullName).toBe('Maya Santoso');

  // A 500 says nothing about the session, so the record loaded above stays. The 403 below is a
  // rejection and signs the customer out.
  await sandbox.script({ ...user, status: 500, times: 1 });
  expect(await currentUserStore.fetchUser()).toBe(false);
  expect(currentUserStore.isUserPresent).toBe(true);

  await sandbox.script({ ...user, status: 403 });
  expect(await currentUserStore.fetchUser()).toBe(false);
  expect(currentUserStore.isUserPresent).toBe(false);
  expect(appState.isLoggedIn).toBe(false);
});

test('an answer of the last customer reaches nobody', async () => {
  await sandbox.script({ ...user, held: 'user' });
  const fetching = currentUserStore.fetchUser();
  // Waits until the request has arrived, so that the logout falls between request and answer.
  await vi.waitFor(async () => expect(await sandbox.requests(user.path)).toHaveLength(1));
  appState.logout();
  await sandbox.release('user');
  expect(await fetching).toBe(false);
  expect(currentUserStore.currentUser).toBeUndefined();
});

test('an overtaken fetch has the outcome of the newest', async () => {
  // Only the first request gets the held 500. Both calls still give true, because the first hands
  // back the promise of the second.
  await sandbox.script({ ...user, held: 'first', times: 1, status: 500 });
  const first = currentUserStore.fetchUser();
  await vi.waitFor(async () => expect(await sandbox.requests(user.path)).toHaveLength(1));
  const second = currentUserStore.fetchUser();
  await sandbox.release('first');
  expect(await Promise.all([first, second])).toEqual([true, true]);
});

test('a new picture is fetched with the record; a refused one leaves the old', async () => {
  const picture = URL.createObjectURL(new Blob(['picture'], { type: 'image/jpeg' }));
  const upload = currentUserStore.uploadAvatar(picture, 'me.jpg');
  // The flag goes up before the first await, so it can be read without waiting for the upload.
  expect(currentUserStore.isUploading).toBe(true);
  // Success gives undefined, not true; only false means failure.
  expect(await upload).toBeUndefined();
  const avatar = currentUserStore.currentUser?.avatar;
  expect(avatar).toBeTruthy();

  await sandbox.script({ method: 'POST', path: '/user-files/v1/avatar', status: 400 });
  expect(await currentUserStore.uploadAvatar(picture, 'me.jpg')).toBe(false);
  expect(currentUserStore).toMatchObject({ isUploading: false, currentUser: { avatar } });
});

test('a record without permissions keeps the earlier ones', async () => {
  await currentUserStore.fetchUser();
  // Takes the key out altogether. A key present with the value undefined would overwrite the
  // earlier permissions.
  const { userPermissions: _, ...record } = currentUserStore.currentUser ?? {};
  currentUserStore.setUser({ ...record, lastName: '' } as never);
  // An empty last name adds no trailing space: 'Maya', not 'Maya '.
  expect([currentUserStore.fullName, currentUserStore.hasChatPermission]).toEqual(['Maya', true]);
});
