import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '@/testing/render';
import { ListItemContestStarInTime } from './ListItemContestStarInTime';

const now = 1_800_000_000;
const until = (seconds: number) => String(now + seconds);
const shown = () => page.getByRole('timer');

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'], now: now * 1000 });
});

const left = observable.box(0);

const Row = observer(function Row() {
  return (
    <ListItemContestStarInTime endedTs={until(left.get())} endTitle="tradingStartsIn" isStarted />
  );
});

test('counts down, stops at nothing, and starts anew for another moment', async () => {
  left.set(90_061);
  render(<Row />);
  const reads = (text: string) => expect.element(shown()).toHaveAccessibleName(text);
  await reads('1 days 1 hours 1 min 1 sec');
  vi.advanceTimersByTime(1000);
  await reads('1 days 1 hours 1 min 0 sec');
  vi.advanceTimersByTime(90_061_000);
  await reads('0 days 0 hours 0 min 0 sec');
  expect(vi.getTimerCount()).toBe(0);
  left.set(2 * 90_061 + 59);
  await reads('1 days 1 hours 1 min 59 sec');
});

test('what comes next is asked for once it is time, and again while nothing has changed', async () => {
  const look = vi.fn(async () => true);
  render(
    <ListItemContestStarInTime
      endedTs={until(5)}
      endTitle="tradingStartsIn"
      isStarted
      look={look}
    />,
  );
  await expect.element(shown()).toHaveAccessibleName('0 days 0 hours 0 min 5 sec');
  const asked = async (seconds: number, times: number) => {
    vi.advanceTimersByTime(seconds * 1000);
    await expect.poll(() => vi.getTimerCount()).toBe(1);
    expect(look).toHaveBeenCalledTimes(times);
  };
  await asked(5, 0);
  await asked(1, 1);
  await asked(1, 2);
  await asked(1, 2);
  await asked(1, 3);
  await asked(3, 3);
  look.mockResolvedValue(false);
  vi.advanceTimersByTime(60_000);
  await expect.poll(() => look.mock.calls.length).toBe(4);
  await expect.poll(() => vi.getTimerCount()).toBe(0);
});

test('a title of the caller stands in place of the usual ones', async () => {
  const titles = { startTitle: 'tradingEndIn', endTitle: 'tradingStartsIn' } as const;
  render(<ListItemContestStarInTime {...titles} endedTs="0" isStarted rawTitle="Iftar in" />);
  await expect.element(page.getByText('Iftar in')).toBeVisible();
  expect(page.getByText('Trading starts in').query()).toBeNull();
});
