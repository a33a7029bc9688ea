import type { AxiosResponse } from 'axios';
import { expect, test } from 'vitest';
import { Load } from './Load';

interface Account {
  name: string;
  balance: number;
}

test('a change is not undone by what was asked for before, and the load still brings the rest', async () => {
  const answers: ((account: Account) => void)[] = [];
  const load = new Load(
    () =>
      new Promise<AxiosResponse<Account>>((resolve) => {
        answers.push((data) => resolve({ data } as AxiosResponse<Account>));
      }),
  );
  const isLoaded = load.load();
  load.set({ name: 'New', balance: 1 });
  answers[0]?.({ name: 'Old', balance: 5 });
  await expect.poll(() => answers.length).toBe(2);
  expect(load).toMatchObject({ data: { name: 'New', balance: 1 }, isLoading: true });

  answers[1]?.({ name: 'New', balance: 5 });
  expect(await isLoaded).toBe(true);
  expect(load).toMatchObject({ data: { name: 'New', balance: 5 }, isLoading: false });
});
