import { describe, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { alert, sheetAlert } from '@/platform/alert';
import { button } from '@/testing/finders';
import { render } from '@/testing/render';
import { AlertHost } from './AlertHost';

describe('an alert', () => {
  test('answers with the pressed button, the newest alert first', async () => {
    render(<AlertHost />);
    const first = alert.alert({ title: 'First' });
    const second = alert.alert({
      message: 'Delete it?',
      buttons: [
        { text: 'Delete', style: 'destructive', id: 'delete' },
        { text: 'Cancel', style: 'cancel', id: 'cancel' },
      ],
    });
    await expect.element(page.getByRole('alertdialog', { name: 'Delete it?' })).toBeVisible();
    await button('Delete').click();
    expect(await second).toBe('delete');
    await button('Ok').click();
    expect(await first).toBe('ok');
    await expect.element(page.getByRole('alertdialog')).not.toBeInTheDocument();
  });

  test('closed by Escape is no choice', async () => {
    render(<AlertHost />);
    const answer = alert.alert({ title: 'Question', buttons: [{ text: 'Yes', id: 'yes' }] });
    await expect.element(page.getByRole('alertdialog')).toHaveFocus();
    await userEvent.keyboard('{Escape}');
    expect(await answer).toBeUndefined();
  });

  test('asks for values, and gives the focus back', async () => {
    render(
      <>
        <PrimaryButton title="Screen" />
        <AlertHost />
      </>,
    );
    await expect.element(button('Screen')).toBeInTheDocument();
    await userEvent.keyboard('{Tab}');
    const answer = alert.prompt({
      title: 'Promo code',
      fields: [
        { id: 'code', placeholder: 'Code' },
        { id: 'note', defaultValue: 'none' },
      ],
      buttons: [{ text: 'Apply', id: 'apply' }],
    });
    await expect.element(page.getByPlaceholder('Code')).toHaveFocus();
    await userEvent.keyboard('GOLD');
    await button('Apply').click();
    expect(await answer).toEqual({ id: 'apply', values: { code: 'GOLD', note: 'none' } });
    await expect.element(button('Screen')).toHaveFocus();
  });
});

test.each([
  ['A', 'a'],
  ['Cancel', undefined],
  [undefined, undefined],
])('a list of choices answers %s with %s', async (choice, expected) => {
  render(<AlertHost />);
  const answer = sheetAlert.show({
    title: { text: 'Choose' },
    buttons: [
      { id: 'a', text: 'A' },
      { text: 'Cancel', style: 'cancel' },
    ],
  });
  await expect.element(page.getByRole('dialog', { name: 'Choose' })).toBeInTheDocument();
  if (choice) await button(choice).click();
  else await userEvent.keyboard('{Escape}');
  expect(await answer).toBe(expected);
});
