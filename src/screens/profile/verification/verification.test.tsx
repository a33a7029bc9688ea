import { beforeEach, describe, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { deliverLink } from '@/platform/links.web';
import { chooseFile, picture } from '@/testing/chooseFile';
import { button, field } from '@/testing/finders';
import { inTimeZones } from '@/testing/functions';
import { openProfile } from '@/testing/openProfile';
import { routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import type { UserProfile } from '../profileApi';
import { ProfileVerificationStore } from './ProfileVerificationStore';
import './ProfileVerificationScreen';

const newcomer = 'new@velmora.test';
const paths = {
  request: '/user/v1/verification',
  change: '/user/v1/profile',
  document: '/user/v1/verification-document',
  upload: '/user-files/v1/verification',
};
const submit = button('Submit request');

beforeEach(() => () => appState.logout());

async function sent(path: string) {
  const all = await sandbox.requests(path);
  return all.filter(({ method }) => method === 'PUT').map(({ body }) => body);
}

async function openForm(email: string) {
  await openProfile(email, { deeplinkScreen: 'verification' });
  await expect.element(submit).toBeVisible();
}

async function addPhoto(name: string) {
  await button('Upload a document').first().click();
  await button('Photo gallery').click();
  await chooseFile(await picture(name));
  await expect.element(page.getByRole('img', { name })).toBeVisible();
}

/** Nobody but the customer knows it yet. */
async function chooseBirthday() {
  await button('Date of birth').click();
  await button('Confirm').click();
}

test('a document that fails to arrive stops the request and keeps the form', async () => {
  await openForm(newcomer);
  await field('ID number').fill('A1234567');
  await expect.element(submit).toBeDisabled();
  await addPhoto('front.jpg');
  await addPhoto('back.jpg');
  await expect.element(submit).toBeDisabled();
  await chooseBirthday();
  await button(/Malaysia/).click();
  await page.getByRole('searchbox').fill('Gha');
  await page.getByRole('option', { name: 'Ghana' }).click();
  await sandbox.script({ path: paths.upload, status: 400, body: {}, times: 1 });
  await submit.click();
  await expect.element(page.getByText('Error upload documents')).toBeVisible();
  expect(await sent(paths.request)).toEqual([]);

  await submit.click();
  await expect.element(page.getByText(/You are #3 on the waiting list/)).toBeVisible();
  expect(await sent(paths.request)).toMatchObject([
    { firstName: 'Noah', lastName: 'Lee', country: 'GHA', documentNumber: 'A1234567' },
  ]);
  await button('Go to Profile').click();
  await expect.element(page.getByText('Verification in process')).toBeVisible();
  expect(routeName()).toBe('_ProfileTabScreen');
});

test('a refused number says so until it is corrected', async () => {
  await openForm(newcomer);
  await field('ID number').fill('A1');
  await chooseBirthday();
  await addPhoto('front.jpg');
  await submit.click();
  const refusal = page.getByText('This is not the number of a document.');
  await expect.element(refusal).toBeVisible();
  await field('ID number').fill('A12');
  await expect.element(refusal).not.toBeInTheDocument();
});

test('a document that the backend has lost is sent anew with the next request', async () => {
  await openForm(newcomer);
  await field('ID number').fill('A1234567');
  await chooseBirthday();
  await addPhoto('front.jpg');
  await sandbox.script({ path: paths.upload, status: 200, body: { fileName: 'gone' }, times: 1 });
  await submit.click();
  await expect.element(page.getByText('Please upload your document again.')).toBeVisible();
  await submit.click();
  await expect.element(page.getByText(/on the waiting list/)).toBeVisible();
});

test('a name refused far above the button comes into view', async () => {
  await openForm(newcomer);
  await field('ID number').fill('A1234567');
  await chooseBirthday();
  await addPhoto('front.jpg');
  const items = [{ field: 'lastName', msg: 'Write it as in the document.' }];
  const refusal = { status: 400, body: { details: { validationErrors: { items } } } };
  await sandbox.script({ method: 'PUT', path: paths.request, ...refusal, times: 1 });
  await submit.click();
  await expect.element(page.getByText('Write it as in the document.')).toBeInViewport();
});

test.each([
  ['its answer was lost', {}],
  ['a gateway has answered in its place', { status: 504, body: { message: 'Timed out' } }],
])('a request is not sent twice when %s', async (_, answer) => {
  await openForm(newcomer);
  await field('ID number').fill('A1234567');
  await chooseBirthday();
  await addPhoto('front.jpg');
  await sandbox.script({ method: 'PUT', path: paths.request, drop: 'after', times: 1, ...answer });
  await submit.click();
  await expect.element(page.getByText('Verification in process')).toBeVisible();
  expect(routeName()).toBe('_ProfileTabScreen');
});

test('whoever goes back from a half-filled form is asked first', async () => {
  const back = button('Back');
  await openForm(newcomer);
  await back.click();
  await expect.poll(routeName).toBe('_ProfileTabScreen');

  await button('Verify').click();
  await field('ID number').fill('A1234567');
  await back.click();
  await button('Cancel').click();
  await expect.element(page.getByText('Leave without sending?')).not.toBeInTheDocument();
  await expect.element(field('ID number')).toHaveValue('A1234567');

  await back.click();
  await button('Leave').click();
  await expect.poll(routeName).toBe('_ProfileTabScreen');

  await button('Verify').click();
  await field('ID number').fill('A1234567');
  deliverLink('https://velmora.test/user/deposit');
  await expect.poll(routeName).toBe('DepositScreen');
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
});

test('for a document that has run out, a new one is enough', async () => {
  await sandbox.verify('amira@velmora.test', { status: 'EXPIRED' });
  await openForm('amira@velmora.test');
  await expect.element(page.getByText('Verified document expired')).toBeVisible();
  await expect.element(field('First name')).not.toBeInTheDocument();
  await field('ID number').fill('B7654321');
  await addPhoto('new.jpg');
  await submit.click();
  await expect.element(button('Go to Profile')).toBeVisible();
  expect(await sent(paths.document)).toEqual([
    { documentNumber: 'B7654321', fileNames: [expect.any(String)] },
  ]);
});

describe('the store', () => {
  const profile: UserProfile = {
    firstName: 'José',
    lastName: 'Núñez',
    email: newcomer,
    phone: '',
    country: 'MYS',
    dateOfBirth: '1991-08-17',
    verification: { status: 'VERIFIED' },
  };
  const photo = { name: 'front.jpg', type: 'photo', isRemote: false } as const;

  async function filled(email = newcomer) {
    await signIn(email);
    await currentUserStore.fetchUser();
    const store = new ProfileVerificationStore();
    await store.initializeFromProfile(profile);
    store.setIdNumber('A1234567');
    store.addDocument({ ...photo, id: URL.createObjectURL(await picture('front.jpg')) });
    return store;
  }

  test('sends names and birthday as the broker knows them, and sanitises what is typed', async () => {
    const store = await filled('busy@velmora.test');
    store.setMiddleName(' -Ana-María 2');
    store.setAddress('<Main> St @5');
    expect(await store.send('VERIFIED')).toEqual({ numberInLine: 3, responseTime: '24 hours' });
    // A verified customer asks for a change of the profile.
    expect(await sent(paths.change)).toMatchObject([
      {
        firstName: 'José',
        lastName: 'Núñez',
        dateOfBirth: '1991-08-17',
        middleName: 'Ana-Mara ',
        address: 'Main St 5',
      },
    ]);
    expect(store.documents).toEqual([]);
  });

  test.each([
    [0, 2],
    [1, 1],
    [4, 1],
    [5, 0],
  ])('offers room beside %i documents: %i', (count, tiles) => {
    const store = new ProfileVerificationStore();
    for (let id = 0; id < count; id += 1) store.addDocument({ ...photo, id: String(id) });
    expect(store.addDocumentButtons).toHaveLength(tiles);
  });

  inTimeZones(() => {
    test('a date of birth is the same day on its way there and back', async () => {
      const store = await filled();
      store.setDateOfBirth(new Date(1990, 4, 12));
      await store.send('NOT_VERIFIED');
      expect(await sent(paths.request)).toMatchObject([{ dateOfBirth: '1990-05-12' }]);
      const next = new ProfileVerificationStore();
      await next.initializeFromProfile(profile);
      expect(next.dateOfBirth).toEqual(new Date(1990, 4, 12));
      expect(next.idNumber).toBe('A1234567');
    });
  });
});
