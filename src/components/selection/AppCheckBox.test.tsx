/*
 * Runs the check box and the radio button in a browser page and watches what reaches their
 * callbacks. Their state comes in as fixed props, so a press shows up as a call and not as a
 * changed box. The help case puts a sheet provider around the box, because the explanation appears
 * in a dialog outside it.
 */
import { expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { BaseBottomSheetViewer } from '@/components/sheets/BaseBottomSheetViewer';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { render } from '@/testing/render';
import { AppCheckBox } from './AppCheckBox';
import { AppRadioButton } from './AppRadioButton';

it('reports the opposite state, by finger and by space bar', async () => {
  const onChange = vi.fn();
  render(<AppCheckBox isChecked onChange={onChange} title="Swap-free" />);
  const box = page.getByRole('checkbox', { name: 'Swap-free' });
  await expect.element(box).toBeChecked();
  await box.click();
  (box.element() as HTMLElement).focus();
  await userEvent.keyboard(' ');
  // Nobody feeds the answer back, so `isChecked` stays true and both the click and the space bar
  // report `!true`.
  expect(onChange.mock.calls).toEqual([[false], [false]]);
});

it('explains a choice that can not be changed', async () => {
  render(
    <SheetProvider addGlobalSheetView>
      <AppCheckBox hintMessage="No swaps at night" title="Swap-free" />
      <BaseBottomSheetViewer />
    </SheetProvider>,
  );
  await page.getByRole('button', { name: 'Info' }).click();
  const sheet = page.getByRole('dialog');
  await expect.element(sheet.getByText('Swap-free')).toBeVisible();
  await expect.element(sheet.getByText('No swaps at night')).toBeVisible();
  await sheet.getByRole('button', { name: 'Okay' }).click();
  // The dialog may outlive the press for a moment while it closes, hence the waiting.
  await vi.waitFor(() => expect(sheet.query()).toBeNull());
});

it('a disabled radio button takes no press', async () => {
  const onPress = vi.fn();
  render(
    <>
      <AppRadioButton isSelected onPress={onPress} title="copyingModeAllOrders" />
      <AppRadioButton disabled onPress={onPress} title="copyingModeNewOrders" />
    </>,
  );
  // A plain click could wait for the row to become enabled; `force` sends it at once.
  await page.getByText('Copy new orders only').click({ force: true });
  expect(onPress).not.toHaveBeenCalled();
  const chosen = page.getByRole('radio', { name: 'Copy all orders including open positions' });
  await expect.element(chosen).toBeChecked();
  await chosen.click();
  // A chosen button still reports its press; only `disabled` holds one back.
  expect(onPress).toHaveBeenCalledOnce();
});
