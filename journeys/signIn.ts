import type { openApp } from './openApp.ts';

interface Customer {
  email?: string;
  pin?: string;
}

/** From the first screen to the home tab, as a customer answers. */
export async function signIn(
  { page, press, field }: Awaited<ReturnType<typeof openApp>>,
  { email = 'demo@velmora.test', pin = '2580' }: Customer = {},
) {
  const logIn = page.getByRole('link', { name: 'Log in' });
  const skip = page.getByRole('button', { name: 'Skip' });
  await logIn.or(skip).waitFor();
  if (await skip.isVisible()) await skip.click();
  await logIn.click();
  await field('Email').fill(email);
  await field('Password').fill('Velmora2026');
  await press('Continue');
  for (const title of ['Create a PIN', 'Confirm the PIN']) {
    await page.getByRole('heading', { name: title }).waitFor();
    await page.getByRole('textbox', { name: title }).pressSequentially(pin);
  }
  await press('Not now');
}
