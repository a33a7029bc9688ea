/*
 * Opens the date field's sheet and follows a day from the calendar to `onSelect`. Each case starts
 * with `open`, which renders the field, presses it and waits for the sheet's button, so the steps
 * after it can rely on a visible calendar. The mock is shared by all cases, and `open` clears its
 * calls first.
 */
import { expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { button } from '@/testing/finders';
import { inTimeZones } from '@/testing/functions';
import { render } from '@/testing/render';
import { DateDropdownSelection } from './DateDropdownSelection';

const onSelect = vi.fn();

async function open(props: {
  date?: Date;
  minDate?: Date;
  maxDate?: Date;
  displayFormat?: string;
}) {
  onSelect.mockClear();
  render(
    <SheetProvider addGlobalSheetView>
      <DateDropdownSelection {...props} onSelect={onSelect} title="dateFrom" />
    </SheetProvider>,
  );
  // The button's name goes on with the date when there is one, so only its beginning is matched.
  await page.getByRole('button', { name: /^From/ }).click();
  await expect.element(button('Confirm')).toBeVisible();
}

// First, since the calendar remembers the zone in which it was first drawn.
inTimeZones(() => {
  it('takes the confirmed day', async () => {
    // A phone reads no date in this spelling.
    vi.spyOn(Date.prototype, 'toLocaleString').mockReturnValue('unreadable');
    // Months count from 0, so 2 is March. The time 14:30 has to come through the choice of another
    // day unchanged.
    await open({ date: new Date(2024, 2, 5, 14, 30) });
    await expect.element(button('From 05.03.2024')).toBeInTheDocument();
    await page.getByText('17', { exact: true }).click();
    // The calendar may show another month than that of the chosen day.
    const told = page.getByRole('dialog').getByText('17.03.2024').element();
    // The chosen day has to stand in a live region, or a screen reader would not tell of the
    // change.
    expect(told.closest('[aria-live]')).not.toBeNull();
    await button('Confirm').click();
    expect(onSelect).toHaveBeenCalledExactlyOnceWith(new Date(2024, 2, 17, 14, 30));
  });
}, ['Asia/Jakarta']);

it('keeps the old day after "Cancel"', async () => {
  await open({ date: new Date(2024, 2, 5), displayFormat: 'yyyy.MM.dd' });
  await expect.element(button('From 2024.03.05')).toBeInTheDocument();
  await page.getByText('17', { exact: true }).click();
  await button('Cancel').click();
  await vi.waitFor(() => expect(button('Cancel').query()).toBeNull());
  expect(onSelect).not.toHaveBeenCalled();
});

it('offers no day beyond its bounds', async () => {
  await open({ minDate: new Date(2024, 2, 10), maxDate: new Date(2024, 2, 20, 23, 59, 59) });
  await expect.element(page.getByText('March')).toBeVisible();
  // A click on the element itself skips the wait for an enabled target, which a day out of bounds
  // might never become.
  (page.getByText('21', { exact: true }).element() as HTMLElement).click();
  await button('Confirm').click();
  // Without a `date` the sheet starts from now, which `maxDate` pulls back to its own moment,
  // seconds included. A 21st that got through would be pulled back to the same moment.
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(new Date(2024, 2, 20, 23, 59, 59));
});

it('opens on its first day when that lies ahead', async () => {
  // Far enough ahead that the present day lies before it, so the clamp has to raise the start to
  // this bound.
  const minDate = new Date(2100, 2, 10);
  await open({ minDate });
  await expect.element(page.getByText('March')).toBeVisible();
  await button('Confirm').click();
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(minDate);
});

it('keeps to a bound within the last day', async () => {
  await open({ date: new Date(2024, 2, 5, 14, 30), maxDate: new Date(2024, 2, 10) });
  await page.getByText('10', { exact: true }).click();
  await button('Confirm').click();
  // The pressed 10th keeps 14:30 and so falls after the bound at 0:00 of that day; the clamp
  // brings it back to midnight.
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(new Date(2024, 2, 10));
});
