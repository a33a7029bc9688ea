import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { clipboard } from '@/platform/clipboard';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { button, text } from '@/testing/finders';
import { openProfile } from '@/testing/openProfile';
import { routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import './BackupCodesScreen';

const path = '/twofa/v1/recovery-codes';
const recoveryCodes = ['111122223333', '444455556666'];
const generate = button('Generate new');

beforeEach(async () => {
  await openProfile('secured@velmora.test');
  await button('Backup codes').click();
  await expect.element(generate).toBeVisible();
  return () => appState.logout();
});

test('new codes want a second factor, and can then be copied and saved', async () => {
  const copy = vi.spyOn(clipboard, 'set').mockResolvedValue();
  await expect.element(button('Save as TXT')).not.toBeInTheDocument();
  await expect.element(button('Copy text 1')).not.toBeInTheDocument();
  await generate.click();
  await page.getByRole('textbox', { name: 'Verification code' }).fill('123456');
  await button('Confirm').click();
  await button('Copy text 10').click();
  await expect.element(page.getByText('Code copied')).toBeVisible();
  expect(copy).toHaveBeenCalledWith(expect.stringMatching(/^\d{12}$/));
  await expect.element(button('Save as TXT')).toBeVisible();
  expect(await sandbox.requests(path)).toHaveLength(2);
});

test('a refusal leaves the codes, a lost answer none that may be dead', async () => {
  await sandbox.script({ path, status: 200, body: { recoveryCodes }, times: 1 });
  await generate.click();
  await expect.element(text('444455556666')).toBeVisible();

  await sandbox.script({ path, status: 400, body: {}, times: 1 });
  await generate.click();
  await pressAlert('cancel');
  await expect.element(text('444455556666')).toBeVisible();

  await sandbox.script({ path, drop: 'after', status: 504, body: {}, times: 2 });
  await generate.click();
  await pressAlert('cancel');
  await expect.element(generate).toBeVisible();
  await expect.element(text('444455556666')).not.toBeInTheDocument();
});

test('new codes whose answer was lost come all the same: the former ones are dead', async () => {
  await generate.click();
  await page.getByRole('textbox', { name: 'Verification code' }).fill('123456');
  await sandbox.script({ path, drop: 'after', times: 1 });
  await button('Confirm').click();
  await expect.element(button('Save as TXT')).toBeVisible();
});

test('the push service hears of the screen each time it is shown', async () => {
  const post = vi.spyOn(AppModuleManager, 'postEvent');
  navigationRef.navigate('ChangePinScreen');
  await vi.waitFor(() => expect(routeName()).toBe('ChangePinScreen'));
  navigationRef.goBack();
  await vi.waitFor(() => expect(post.mock.calls).toEqual([['PW_ApplicationOpen', {}]]));
});

test('whoever has left is asked for no code, and keeps the codes that they have', async () => {
  await sandbox.script({ path, held: 'codes', times: 1 });
  await generate.click();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  navigationRef.goBack();
  await expect.poll(routeName).toBe('_ProfileTabScreen');
  await sandbox.release('codes');
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  expect(page.getByRole('textbox', { name: 'Verification code' }).query()).toBeNull();
});

test('new codes follow whoever has left, until their button is pressed', async () => {
  await generate.click();
  await page.getByRole('textbox', { name: 'Verification code' }).fill('123456');
  await sandbox.script({ path, status: 200, body: { recoveryCodes }, held: 'codes', times: 1 });
  await button('Confirm').click();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(2);
  navigationRef.goBack();
  await expect.poll(routeName).toBe('_ProfileTabScreen');
  await sandbox.release('codes');
  (await shownAlert()).close();
  await expect.element(page.getByText('444455556666')).toBeVisible();
  await pressAlert('ok');
  await expect.element(page.getByText('444455556666')).not.toBeInTheDocument();
});
