import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { birthStore } from '../birthStore';
import { TopTreesBlock } from './TopTreesBlock';
import { TreeBlock } from './TreeBlock';

test('The tree on the page of the contest is shared as a picture', async () => {
  await signInDemo();
  await sandbox.setRaffle({
    campaign: 'newYear',
    stage: 'Running',
    participant: 'Participant',
    hasTree: true,
  });
  await birthStore.fetch();
  renderScreen(TreeBlock);
  await page.screenshot({ path: '/work/wt/tree/dist/look/block.png' });
  const share = page.getByRole('button', { name: 'Share' });
  await share.click();
  await expect.element(share).toHaveAttribute('aria-busy', 'true');
  const path = '/newyear2026-files/v1/game/christmas-tree/share';
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
});

test('top', async () => {
  await signInDemo();
  renderScreen(TopTreesBlock);
  await expect.element(page.getByRole('img').first()).toBeVisible();
  await page.screenshot({ path: '/work/wt/tree/dist/look/top.png' });
});
