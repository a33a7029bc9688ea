import { Secret, TOTP } from 'otpauth';
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

const pin = '2580';

/** Chooses a language, and comes back to the profile of an app that has started anew. */
async function chooseLanguage(page: Page, row: RegExp, language: string, profile: string) {
  let starts = 0;
  const count = () => {
    starts += 1;
  };
  page.on('load', count);
  await page.getByRole('button', { name: row }).click();
  await page.getByRole('dialog').getByRole('option', { name: language }).click();
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
  await page.getByRole('button', { name: profile, exact: true }).click();
  await page.getByRole('heading', { name: profile }).waitFor();
  await expect.poll(() => starts).toBe(1);
  page.off('load', count);
}

test('a customer secures the account, reads the app in Arabic and back, and leaves it to another', async () => {
  const app = await openApp();
  const { page, press, field, lastMail } = app;
  const twoFactor = page.getByRole('switch', { name: 'Two-factor authentication' });
  await signIn(app, { pin });
  await press('Profile');

  await twoFactor.click();
  await field('Email verification code').fill((await lastMail()).code ?? '');
  await press('Confirm');
  const secret = await page.getByRole('textbox', { name: 'key' }).inputValue();
  const authenticator = new TOTP({ secret: Secret.fromBase32(secret) });
  await page.getByRole('textbox', { name: '6-digit code' }).fill(authenticator.generate());
  await press('Confirm');
  await page.getByRole('checkbox').click();
  await press('Confirm and finish');
  await press('Hooray!');
  await page.getByRole('button', { name: 'Backup codes' }).waitFor();
  expect(await twoFactor.isChecked()).toBe(true);

  await press('Password');
  await field('Change password').fill('Changed2027!');
  await press('Continue');
  await page.getByRole('textbox', { name: 'Verification code' }).fill(authenticator.generate());
  await press('Confirm');
  await page.getByText('Password changed').waitFor();

  const supportSide = async (name: string) =>
    (await page.getByRole('button', { name }).first().boundingBox())?.x ?? 0;
  expect(await supportSide('Customer Care')).toBeGreaterThan(195);
  await chooseLanguage(page, /^App language/, 'العربية', 'الملف الشخصي');
  expect(await supportSide('خدمة العملاء')).toBeLessThan(195);
  await chooseLanguage(page, /^لغة التطبيق/, 'English', 'Profile');
  expect(await supportSide('Customer Care')).toBeGreaterThan(195);

  await press('Log out');
  await page.getByRole('dialog').getByRole('button', { name: 'Log out' }).click();
  await signIn(app, { email: 'amira@velmora.test' });
  await page.getByText('Hello, Amira').waitFor();
  await press('Profile');
  expect(await twoFactor.isChecked()).toBe(false);
});

test('a picture is cut out and stands in the profile, also after a new start', async () => {
  const app = await openApp();
  const { page, press } = app;
  await signIn(app, { pin });
  await press('Profile');
  const picture = page
    .getByRole('button', { name: 'Choose avatar' })
    .locator('img[src*="/pictures/"]');
  expect(await picture.count()).toBe(0);
  const chooser = page.waitForEvent('filechooser');
  await press('Choose avatar');
  await press('Photo gallery');
  const buffer = await page.screenshot();
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
  await press('Choose');
  await picture.waitFor();
  await page.reload();
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
  await press('Profile');
  await picture.waitFor();
});
