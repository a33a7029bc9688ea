import { AxiosError } from 'axios';
import { beforeEach, expect, test } from 'vitest';
import { openAlerts } from '@/platform/alert';
import type { ApiResult } from '../api/apiErrors';
import { noteChange } from './changes';
import { PagedLoad } from './PagedLoad';

type Answer = { items: number[] };

/** Answers that the test gives when it likes. */
const asked: { page: number; answer: (items: number[] | 'fail') => Promise<void> }[] = [];

const fetchPage = (page: number) =>
  new Promise<ApiResult<Answer>>((resolve) => {
    asked.push({
      page,
      async answer(items) {
        const answer = items === 'fail' ? new AxiosError('lost') : { data: { items } };
        resolve(answer as ApiResult<Answer>);
        await new Promise((next) => setTimeout(next));
      },
    });
  });

const create = () =>
  new PagedLoad<number, Answer>(fetchPage, { perPage: 3, keyOf: (item) => item });

beforeEach(() => {
  asked.length = 0;
  return () => {
    openAlerts.list.length = 0;
  };
});

test('grows page by page until a short one', async () => {
  const list = create();
  list.fetchInitial();
  expect(list.isInitialLoading).toBe(true);
  await asked[0]?.answer([1, 2, 3]);
  list.fetchMore();
  list.fetchMore();
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
  expect(list.isLoadingMore).toBe(true);
  await asked[1]?.answer([3, 4]);
  expect(list.items).toEqual([1, 2, 3, 4]);
  list.fetchMore();
  expect(asked).toHaveLength(2);
});

test('a page that failed is asked for again only when the customer wants it', async () => {
  const list = create();
  list.fetchInitial();
  await asked[0]?.answer('fail');
  expect(list.isEmpty).toBe(false);
  list.retry();
  await asked[1]?.answer([1, 2, 3]);
  list.fetchMore();
  await asked[2]?.answer('fail');
  list.fetchMore();
  expect(asked).toHaveLength(3);
  expect(list.items).toEqual([1, 2, 3]);
  list.retry();
  expect(asked[3]?.page).toBe(2);
  await asked[3]?.answer([4]);
  expect(list.items).toEqual([1, 2, 3, 4]);
  expect(list.failure).toBeUndefined();
});

test('a new question makes every answer under way worthless', async () => {
  const list = create();
  list.fetchInitial();
  await asked[0]?.answer([1, 2, 3]);
  list.fetchMore();
  list.fetchInitial();
  list.fetchInitial();
  await asked[3]?.answer([7, 8, 9]);
  await asked[1]?.answer([4, 5, 6]);
  await asked[2]?.answer('fail');
  expect(list.items).toEqual([7, 8, 9]);
  expect(list.isLoadingMore).toBe(false);
  expect(openAlerts.list).toHaveLength(0);
});

test('the rows of another question stay until its answer, and go when there is none', async () => {
  const list = create();
  list.fetchInitial();
  await asked[0]?.answer([1, 2, 3]);
  list.startOver();
  expect(list.items).toEqual([1, 2, 3]);
  expect(list.isRefreshing).toBe(true);
  await asked[1]?.answer('fail');
  expect(list.items).toEqual([]);
  list.fetchInitial();
  expect(list.isInitialLoading).toBe(true);
  expect(list.isEmpty).toBe(false);
  await asked[2]?.answer([]);
  expect(list.isEmpty).toBe(true);
});

test('a refresh that failed keeps the rows, and is what the next try repeats', async () => {
  const list = create();
  list.fetchInitial();
  await asked[0]?.answer([1, 2, 3]);
  list.onRefresh();
  await asked[1]?.answer('fail');
  expect(list.items).toEqual([1, 2, 3]);
  list.retry();
  expect(asked[2]?.page).toBe(1);
});

test('who looks again finds the old rows until their page has come', async () => {
  const list = create();
  list.fetchInitial();
  await asked[0]?.answer([1, 2, 3]);
  list.fetchMore();
  await asked[1]?.answer([4, 5, 6]);
  list.fetchMore();
  await asked[2]?.answer([7, 8]);

  list.lookAgain();
  expect(asked).toHaveLength(3);
  noteChange();
  list.lookAgain();
  await asked[3]?.answer([0, 8, 1]);
  expect(list.items).toEqual([0, 8, 1, 4, 5, 6, 7]);
  list.fetchMore();
  await asked[4]?.answer([2, 4, 3]);
  expect(list.items).toEqual([0, 8, 1, 2, 4, 3, 7]);
  await asked[5]?.answer([6]);
  expect(list.items).toEqual([0, 8, 1, 2, 4, 3, 6]);
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 3, 1, 2, 3]);
});

test('an end reached while the first page comes anew is not forgotten', async () => {
  const list = create();
  list.fetchInitial();
  list.fetchMore();
  await asked[0]?.answer([1, 2, 3]);
  expect(asked).toHaveLength(1);
  list.fetchInitial();
  list.fetchMore();
  await asked[1]?.answer([1, 2, 3]);
  expect(asked[2]?.page).toBe(2);
});
