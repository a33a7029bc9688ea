import { median, openPhone, signIn } from './phone.mjs';

const rounds = 5;

/** How long a customer waits for the app from the sign-in to a filled home tab. */
export async function homeTab({ browser, app }) {
  const times = [];
  for (let round = 0; round < rounds; round += 1) {
    const { page, close } = await openPhone(browser, app);
    await page.goto(app);
    times.push(await signIn(page, { email: 'demo@velmora.test', balance: '$12,480.55' }));
    await close();
  }
  return { name: 'Sign-in to a filled home tab', value: median(times), unit: 'ms', aim: 700 };
}
