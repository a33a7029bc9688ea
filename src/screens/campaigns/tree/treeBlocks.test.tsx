import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { birthStore } from '../birthStore';
import { TopTreesBlock } from './TopTreesBlock';
import { TreeBlock } from './TreeBlock';

beforeEach(() => appState.logout());

test('the tree is shared as a picture with a page of its own', async () => {
  await signInDemo();
  await sandbox.setRaffle({
    campaign: 'newYear',
    stage: 'Running',
    participant: 'Participant',
    hasTree: true,
  });
  await birthStore.fetch();
  // By then the press is too long ago for the browser.
  const open = vi.spyOn(window, 'open').mockReturnValueOnce(null).mockReturnValue(window);
  renderScreen(TreeBlock);
  await page.getByRole('button', { name: 'Share' }).dblClick();
  await pressAlert('ok');
  await expect.poll(() => open.mock.calls).toHaveLength(2);
  const link = new URL(String(open.mock.lastCall?.[0]), location.href).searchParams.get('u');
  const picture = await createImageBitmap(await (await fetch(`${link}/tree.jpg`)).blob());
  expect(picture.width / picture.height).toBeCloseTo(1200 / 630);
});

test('the best trees stand side by side', async () => {
  await signInDemo();
  renderScreen(TopTreesBlock);
  await expect.poll(() => page.getByRole('img').all()).toHaveLength(9);
});
