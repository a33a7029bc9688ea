import { beforeEach, expect, test } from 'vitest';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { birthStore } from './birthStore';
import type { TreeToy } from './records';

const path = '/newyear2026/v1/game/christmas-tree';
const toys = () => birthStore.gameInfo?.christmasTree?.toys ?? [];
/** What was moved last lies on top. */
const placeOf = (hung: TreeToy[]) => hung.at(-1)?.coordinates.x;

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await sandbox.setRaffle({
    campaign: 'newYear',
    stage: 'Running',
    participant: 'Participant',
    hasTree: true,
  });
  await birthStore.fetchGameInfo();
});

function moveTo(x: number) {
  const toy = toys().at(-1);
  if (toy) birthStore.moveToy(toy, x, 0.5);
}

test('the tree is saved one call at a time, and nothing older takes its place', async () => {
  await sandbox.script({ path, held: 'save', times: 1 });
  for (const x of [0.3, 0.4, 0.6]) moveTo(x);
  const refreshed = birthStore.fetchGameInfo();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  expect(placeOf(toys())).toBe('0.6');
  await sandbox.release('save');
  await refreshed;
  const saves = await sandbox.requests(path);
  expect(saves.map(({ body }) => placeOf((body as { toys: TreeToy[] }).toys))).toEqual([
    '0.3',
    '0.6',
  ]);
  expect(placeOf(toys())).toBe('0.6');
});

test('the page of the contest shows the tree as it was left, also while that is being saved', async () => {
  await birthStore.fetch();
  const shown = () => placeOf(birthStore.info?.christmasTree?.toys ?? []);
  await sandbox.script({ path, held: 'save', times: 1 });
  moveTo(0.7);
  const refreshed = birthStore.fetch();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  expect(shown()).toBe('0.7');
  await sandbox.release('save');
  await refreshed;
  expect(shown()).toBe('0.7');
});

test('a tree that could not be saved is shown as the backend knows it', async () => {
  const before = placeOf(toys());
  await sandbox.script({ path, status: 500, times: 1 });
  moveTo(0.9);
  await pressAlert('cancel');
  await expect.poll(() => placeOf(toys())).toBe(before);
});
