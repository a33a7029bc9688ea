import { beforeEach, describe, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { countryStore } from '@/core/countries/countryStore';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { shownCropper } from '@/platform/cropper';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { chooseFile, picture } from '@/testing/chooseFile';
import { button, text } from '@/testing/finders';
import { openProfile } from '@/testing/openProfile';
import { routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import type { UserProfile } from './profileApi';

const newcomer = 'new@velmora.test';
const field = (name: string) => page.getByRole('dialog').getByRole('textbox', { name });
const confirm = button('Confirm change');

beforeEach(() => () => appState.logout());

/** Opens a profile that the backend describes in this way. */
async function openProfileOf(described: Partial<UserProfile>) {
  const names = { firstName: 'Noah', lastName: 'Lee', email: newcomer, phone: '', country: 'MYS' };
  const body = { ...names, ...described };
  await sandbox.script({ method: 'GET', path: '/user/v1/profile', status: 200, body });
  await openProfile(newcomer);
  await expect.element(text('Noah Lee')).toBeVisible();
}

describe('the header', () => {
  const until = { documentExpirationDate: '2030-05-12T00:00:00Z' };

  test.each<[UserProfile['verification'], string, string | undefined, string?]>([
    [{ status: 'VERIFIED' }, 'Account verified', undefined],
    [{ status: 'VERIFIED', ...until }, 'Account verified until 12 May 2030', undefined],
    [{ status: 'NOT_VERIFIED' }, 'Account not verified', 'Verify'],
    [{ status: 'NOT_VERIFIED' }, 'Verification in process', undefined, 'IN_PROGRESS'],
    [{ status: 'REJECTED' }, 'Changes required', 'See details', 'REJECTED'],
    [
      { status: 'EXPIRATION_DATE_COMING_UP', ...until },
      'Verification will expire on 12 May 2030',
      'Update documents',
    ],
    [{ status: 'EXPIRATION_DATE_COMING_UP' }, 'Verified document expires soon', 'Update documents'],
    [{ status: 'INVALID' }, 'Account blocked', 'Contact Customer Care'],
  ])('%o says "%s" and offers %s', async (verification, line, action, document) => {
    const updatingDocumentRequest = document ? { status: document } : undefined;
    await openProfileOf({ verification, updatingDocumentRequest });
    await expect.element(text(line)).toBeVisible();
    const actions = [
      'Verify',
      'See details',
      'Update documents',
      'Reapply',
      'Contact Customer Care',
    ];
    const offered = actions.filter((name) => button(name).query());
    expect(offered).toEqual(action ? [action] : []);
  });

  test('shows the picture that the customer chose, cut or whole', async () => {
    await openProfile();
    await button('Choose avatar').click();
    await button('Photo gallery').click();
    await chooseFile(await picture('me.jpg'));
    // The cropper stands above the app, and nobody draws it here.
    await vi.waitFor(() => expect(shownCropper.open).toBeDefined());
    shownCropper.open?.close();
    await vi.waitFor(() => expect(currentUserStore.currentUser?.avatar).toBeDefined());
  });
});

describe('the name', () => {
  const edit = button(/^Change name/);

  test('changes in a sheet, once, and a refusal stands under its field', async () => {
    await openProfile(newcomer);
    await edit.click();
    await field('First name').fill('No4ël');
    await expect.element(field('First name')).toHaveValue('Nol');
    const body = { details: { validationErrors: { items: [{ field: 'lastName', msg: 'Who?' }] } } };
    await sandbox.script({ method: 'PUT', path: '/user/v1/name', status: 400, body, times: 1 });
    await confirm.click();
    await expect.element(text('Who?')).toBeVisible();

    await sandbox.script({ method: 'PUT', path: '/user/v1/name', held: 'name', times: 1 });
    await confirm.click();
    await confirm.click();
    await sandbox.release('name');
    await expect.element(text('Nol Lee')).toBeVisible();
    await expect.element(confirm).not.toBeInTheDocument();
    expect(await sandbox.requests('/user/v1/name')).toHaveLength(2);
  });

  test('is saved also when only the answer was lost', async () => {
    await openProfile(newcomer);
    await edit.click();
    await field('First name').fill('Nora');
    const lost = { drop: 'after', status: 504, body: {}, times: 1 } as const;
    await sandbox.script({ method: 'PUT', path: '/user/v1/name', ...lost });
    await confirm.click();
    await expect.element(text('Nora Lee')).toBeVisible();
    await expect.element(confirm).not.toBeInTheDocument();
  });

  test('of a verified customer changes by a new verification', async () => {
    await openProfile();
    await edit.click();
    await button('I agree').click();
    await vi.waitFor(() => expect(routeName()).toBe('ProfileVerificationScreen'));
  });

  test('rests while a request is looked at', async () => {
    const verification = { status: 'NOT_VERIFIED' } as const;
    const profileChangeRequest = { status: 'IN_PROGRESS', isClosed: true } as const;
    await openProfileOf({ verification, profileChangeRequest });
    await expect.element(edit).not.toBeInTheDocument();
  });
});

test('a telephone number goes out in its international form', async () => {
  await openProfile();
  await button(/^Phone number/).click();
  await expect.element(confirm).toBeDisabled();
  await field('Phone number').fill('62 813-0000');
  await expect.element(field('Phone number')).toHaveValue('+62 813-0000');
  await expect.element(confirm).toBeDisabled();
  await field('Phone number').fill('+62 813-0000-1111');
  await confirm.click();
  await expect.element(button(/\+6281300001111/)).toBeVisible();
  const [request] = await sandbox.requests('/user/v1/phone');
  expect(request?.body).toEqual({ phone: '+6281300001111' });
});

describe('the country', () => {
  const row = button(/^Country/);
  beforeEach(() => countryStore.fetchCountries());

  test('shows at once, and gives way to the former one when it is refused', async () => {
    await openProfile(newcomer);
    await row.click();
    await page.getByPlaceholder('Search').fill('alb');
    await sandbox.script({ path: '/user/v1/country', status: 500, body: {}, held: 'it', times: 1 });
    await page.getByRole('option', { name: 'Albania' }).click();
    await expect.element(row).toHaveTextContent('Albania');
    await sandbox.release('it');
    await shownAlert();
    await pressAlert('cancel');
    await expect.element(row).toHaveTextContent('Malaysia');
  });

  test('of a verified customer stays, and the address can change', async () => {
    await openProfile();
    await button(/^Address/).click();
    await field('Address').fill('Jl. Braga 7');
    await confirm.click();
    await expect.element(button(/Jl\. Braga 7/)).toBeVisible();
    await expect.element(text('Indonesia')).toBeVisible();
    await expect.element(row).not.toBeInTheDocument();
  });
});

test('what became of a change is told until the customer closes it', async () => {
  await openProfileOf({
    verification: { status: 'EXPIRATION_DATE_COMING_UP' },
    profileChangeRequest: { status: 'REJECTED', isClosed: false, reason: 'The names differ' },
  });
  await expect.element(text('The names differ')).toBeVisible();
  // Its answer would load the profile anew, which is scripted as it was.
  await sandbox.script({ path: '/user/v1/hide-profile-change-result', held: 'hiding' });
  await button('Close').click();
  await expect.element(text('The names differ')).not.toBeInTheDocument();
  await expect.poll(() => sandbox.requests('/user/v1/hide-profile-change-result')).toHaveLength(1);
});

test('every row leads somewhere', async () => {
  await openProfile('secured@velmora.test');
  await expect.element(text('Security settings')).toBeVisible();
  const rows = [
    ['PIN code', 'ChangePinScreen'],
    ['Password', 'ProfileChangePasswordScreen'],
    ['Login history', 'ProfileLoginHistoryScreen'],
    ['Backup codes', 'BackupCodesScreen'],
    ['Email', 'SettingsEmailNotificationsScreen'],
    ['Delete account', 'DeleteAccountConfirmationScreen'],
  ] as const;
  for (const [name, route] of rows) {
    await button(name).click();
    await vi.waitFor(() => expect(routeName()).toBe(route));
    navigationRef.goBack();
    await vi.waitFor(() => expect(routeName()).toBe('_ProfileTabScreen'));
  }
});
