/*
 * Checks the list of choices by itself and then within the field that opens it in a sheet. The
 * same records serve both, so the row texts and the choice made by keyboard rest on one set of
 * titles.
 */
import { useState } from 'react';
import { expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { render } from '@/testing/render';
import { SimpleListBottomSheet, type SimpleListItem } from './SimpleListBottomSheet';
import { SimpleListSelectionSection } from './SimpleListSelectionSection';

/**
 * Each record brings an edge case: a sign of more than two letters, a title with leading blanks,
 * an empty title and an empty sign.
 */
const items: SimpleListItem[] = [
  { id: 1, title: 'xyz', sign: '€uro' },
  { id: 2, title: '  gold' },
  { id: 3, title: '' },
  { id: 4, title: 'cancel', sign: '' },
];

it('lists translated titles behind their badges', async () => {
  render(<SimpleListBottomSheet items={items} onSubmit={vi.fn()} />);
  await expect.element(page.getByText('Cancel')).toBeVisible();
  const rows = page.getByRole('option').elements();
  // Each text is the badge followed by the title. '€uro' is cut to '€U', the blanks are dropped
  // for the badge but not for the title, and the empty sign leaves 'Cancel' without a letter.
  expect(rows.map((row) => row.textContent)).toEqual(['€Uxyz', 'G  gold', '', 'Cancel']);
});

it('hands back the record and its place in the shown list', async () => {
  const onSubmit = vi.fn();
  render(
    <SimpleListBottomSheet items={items} onSubmit={onSubmit} renderItem={({ id }) => id !== 1} />,
  );
  await page.getByRole('option', { name: 'gold' }).click();
  // `renderItem` turns the first record away here, so 'gold' stands at 0 in the shown list
  // although it is `items[1]`. With such a filter, use the record and not the index to look into
  // the full list.
  expect(onSubmit).toHaveBeenCalledWith(0, items[1]);
});

/**
 * Keeps the choice, as the section only shows what it is given and reports a new one.
 */
function Field() {
  const [selected, setSelected] = useState<SimpleListItem>();
  return (
    <SimpleListSelectionSection
      items={items}
      onSelect={setSelected}
      selected={selected}
      title="chooseCurrency"
    />
  );
}

it('chooses one of several in a sheet, by keyboard too', async () => {
  render(
    <SheetProvider addGlobalSheetView>
      <Field />
    </SheetProvider>,
  );
  const field = page.getByRole('button', { name: 'Choose currency' });
  await field.click();
  await expect.element(page.getByRole('option', { name: 'Cancel' })).toBeVisible();
  expect(page.getByRole('option', { selected: true }).elements()).toHaveLength(0);
  // Focus and the space bar stand in for a press, so the row has to answer the keyboard as well.
  (page.getByRole('option', { name: 'Cancel' }).element() as HTMLElement).focus();
  await userEvent.keyboard(' ');
  await expect.element(field).toHaveAccessibleName('Choose currency Cancel');
  // The old rows have to be gone before the field is pressed again, or the last check could find
  // one of them.
  await vi.waitFor(() => expect(page.getByRole('option').query()).toBeNull());
  await field.click();
  await expect.element(page.getByRole('option', { selected: true })).toHaveTextContent('Cancel');
});
