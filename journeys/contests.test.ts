import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

const email = 'demo@velmora.test';

test('a contest is found, joined, traded and won', async () => {
  const app = await openApp();
  const { page, press } = app;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(app);

  await press('See more: Demo contests are here!');
  await press('Join: Spring Cup');
  // The card opened the contest; its own button joins.
  await page.getByText('Prizes for the best').waitFor();
  await press('Join: Spring Cup');
  await press("Let's go");
  await press('Copy text: MT Login');
  const clipboard = () => page.evaluate(() => navigator.clipboard.readText());
  await expect.poll(clipboard).toMatch(/^\d{8}$/);
  await page.getByText('Your place', { exact: true }).waitFor();
  await page.getByText('Top traders').waitFor();

  const data = {
    email,
    contest: 'spring-cup',
    status: 'PACS_RESULTS',
    participant: 'PAPS_ACTIVE',
    account: 'ACCOUNT_INFO_STATUS_WILL_CLOSED',
    place: 1,
  };
  await page.context().request.post('/api/sandbox/contest', { data });
  await press('Back');
  await press('Back');
  await press('See more: Demo contests are here!');
  await page.getByText('Finished', { exact: true }).click();
  await press('See details: Spring Cup');
  await page.getByText('Congratulations, Maya!').waitFor();
  await page.getByText('$909').first().waitFor();
});

test('a team is chosen for a contest', async () => {
  const app = await openApp();
  const { page, press } = app;
  await signIn(app);
  await press('See more: Demo contests are here!');
  await press('Join: Bulls vs Bears');
  await page.getByRole('radio', { name: 'Bears' }).click();
  await press('Join now');
  await press("Let's go");
  await page.getByText('The final score will be revealed soon...').waitFor();
});

test('the anniversary contest leads from the home card to its leaderboard', async () => {
  const app = await openApp();
  const { page, press } = app;
  const data = {
    email,
    status: 'STATUS_ACTIVE',
    participant: 'STATUS_UNREGISTERED',
    place: 0,
    hasDeposited: false,
  };
  await page.context().request.post('/api/sandbox/anniversary-contest', { data });
  await signIn(app);
  await press('See details: Only in May');
  await press('Join now');
  await page.getByText('Welcome aboard, Maya').waitFor();
  await page.getByText('iMac Pro').waitFor();
});
