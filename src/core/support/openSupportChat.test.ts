import { beforeEach, expect, it, vi } from 'vitest';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { openAlerts } from '@/platform/alert';
import { environment } from '@/settings';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signIn, signInDemo } from '@/testing/session';
import { openSupportChat } from './openSupportChat';

const messagingOptions = { botName: 'Velmora' };

beforeEach(() => {
  currentUserStore.clear();
});

it('starts the chat as the signed-in customer', async () => {
  const startChat = vi.spyOn(AppModuleManager, 'startChat');
  await signInDemo();
  await currentUserStore.fetchUser();
  await openSupportChat();
  expect(startChat).toHaveBeenCalledExactlyOnceWith({
    name: currentUserStore.fullName,
    email: 'demo@velmora.test',
    jwtToken: expect.stringMatching(/^\w+\.[\w-]+\.[\w-]+$/),
    messagingOptions,
  });
});

it('starts it without a token when the backend gives none', async () => {
  const startChat = vi.spyOn(AppModuleManager, 'startChat');
  await sandbox.script({ method: 'GET', path: '/zendesk/v1/jwt-token', status: 400 });
  await openSupportChat();
  expect(startChat).toHaveBeenCalledExactlyOnceWith({ name: '', messagingOptions });
});

it('opens nobody’s chat for the next customer', async () => {
  const startChat = vi.spyOn(AppModuleManager, 'startChat');
  const path = '/zendesk/v1/jwt-token';
  await signInDemo();
  await sandbox.script({ path, held: 'line', times: 1 });
  const opened = openSupportChat();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  appState.logout();
  await signIn('amira@velmora.test');
  await sandbox.release('line');
  await opened;
  expect(startChat).not.toHaveBeenCalled();
});

it('shows a failure only outside store builds', async () => {
  await signInDemo();
  vi.spyOn(AppModuleManager, 'startChat').mockResolvedValue('No chat today');
  await openSupportChat();
  expect(openAlerts.list).toHaveLength(0);
  vi.spyOn(environment, 'environment', 'get').mockReturnValue('development');
  const opened = openSupportChat();
  expect((await shownAlert()).message).toBe('No chat today');
  await pressAlert('cancel');
  await opened;
});
