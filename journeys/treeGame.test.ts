import { expect, test } from 'vitest';
import type { RecordedRequest } from '../sandbox/world.ts';
import { openApp } from './openApp.ts';

test('a tree is chosen, decorated, found again, upgraded and ranked', async () => {
  const { page, press } = await openApp();
  const data = {
    email: 'demo@velmora.test',
    campaign: 'newYear',
    stage: 'Running',
    participant: 'Participant',
  };
  await page.request.post('/api/sandbox/raffle', { data });
  // The first request builds the page, which takes its time.
  await page.request.get('/api/sandbox/open', { timeout: 0 });
  await page.goto('/api/sandbox/open?route=BirthdayContestScreen');
  await press('Decorate');

  await page.getByRole('radio', { name: 'Mango tree' }).press('Enter');
  await page.getByRole('radio', { name: 'Mango tree', checked: true }).waitFor();
  await press('Continue');
  await press('Skip');
  await press('Store');
  await press('Ornament 1, Coins: 50');
  await page.getByRole('button', { name: 'Buy' }).dblclick();

  // The store has closed by itself.
  await press('My coins: 690');
  await page.getByRole('dialog', { name: 'My coins' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  const requests = await (await page.request.get('/api/sandbox/requests')).json();
  const isPurchase = ({ path }: RecordedRequest) => path === '/newyear2026/v1/game/toy/buy';
  expect(requests.filter(isPurchase)).toHaveLength(1);

  await page.getByRole('button', { name: /^My ornaments/ }).click();
  await press('Ornament 1');
  await press('Add');
  const ornament = page.getByRole('group').getByRole('button', { name: 'Ornament 1' });
  await ornament.hover();
  await page.mouse.down();
  await page.mouse.move(195, 380, { steps: 5 });
  await Promise.all([page.waitForResponse('**/game/christmas-tree'), page.mouse.up()]);

  await press('Back');
  await press('Decorate');
  await ornament.waitFor();
  const { x = 0, width = 0 } = (await ornament.boundingBox()) ?? {};
  expect(x + width / 2).toBeCloseTo(195, -1);

  await press('New level reached!');
  await press('Upgrade');
  await page.getByText('Lvl 2').waitFor();
  await press('Top');
  await page.getByText('Maya', { exact: true }).waitFor();
});
