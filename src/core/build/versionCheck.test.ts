import { describe, expect, it, vi } from 'vitest';
import { openAlerts } from '@/platform/alert';
import { links } from '@/platform/links';
import { shownAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { appVersionChecker, getSettingsVersion } from './versionCheck';

const path = '/auth/v1/version';

it.each(['3.36.0', '3.36.7', '3.9.0', '2.99.0', '3', 'soon', ''])(
  'goes on with %s',
  async (appVersion) => {
    await sandbox.set({ appVersion });
    expect(await appVersionChecker()).toBe(true);
  },
);

it.each([{ status: 500 }, { drop: 'before' as const }, { status: 200, body: {} }])(
  'goes on after %j',
  async (script) => {
    await sandbox.script({ method: 'GET', path, ...script });
    expect(await appVersionChecker()).toBe(true);
  },
);

describe.each([
  ['3.37.0', ['Open store', 'Cancel']],
  ['3.100.0', ['Open store', 'Cancel']],
  ['4.0.0', ['Open store']],
  ['4', ['Open store']],
])('a newer version %s', (appVersion, buttons) => {
  const isForced = buttons.length === 1;

  it.each([
    ['a store', true],
    ['no store', false],
  ])('asks, and with %s leads on', async (_, hasStore) => {
    const open = vi.spyOn(links, 'open').mockImplementation(async () => {
      if (!hasStore) throw new Error('nothing opens it');
    });
    await sandbox.set({ appVersion });
    const check = appVersionChecker();
    const alert = await shownAlert();
    expect(alert.title).toBe('Attention: Update Required');
    expect(alert.buttons.map(({ text }) => text)).toEqual(buttons);
    alert.close();
    expect(openAlerts.list).toHaveLength(1);
    alert.close('update');
    expect(await check).toBe(!(isForced && hasStore));
    expect(open).toHaveBeenCalledWith('market://details?id=com.larkstone');
  });
});

it('leaves an optional update to the customer', async () => {
  const open = vi.spyOn(links, 'open');
  await sandbox.set({ appVersion: '3.37.0' });
  const check = appVersionChecker();
  (await shownAlert()).close('cancel');
  expect(await check).toBe(true);
  expect(open).not.toHaveBeenCalled();
});

it('names version and build', () => {
  expect(getSettingsVersion()).toBe('3.36.0(1866)');
});
