/*
 * Runs the password row together with its sheet, from the first press to the saved value, with
 * only the saving replaced. The row needs the sheet provider and the viewer around it, because the
 * sheet it presents is drawn there. The record is observable, so a saved password shows up in the
 * row without another render call.
 */
import { NavigationContainer } from '@react-navigation/native';
import { observable, runInAction } from 'mobx';
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { BaseBottomSheetViewer } from '@/components/sheets/BaseBottomSheetViewer';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { appState } from '@/core/session/appState';
import { setDefaultLanguage } from '@/localization/i18n';
import { clipboard } from '@/platform/clipboard';
import { toastHost } from '@/platform/toast';
import { button, text } from '@/testing/finders';
import { render } from '@/testing/render';
import { signInDemo } from '@/testing/session';
import { MtPasswordField } from './MtPasswordField';

const field = page.getByRole('textbox', { name: 'Your password' });

// Each test starts from a new demo session, and the finders go by the labels of the default
// language.
beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await setDefaultLanguage();
});

/**
 * Each test decides through save whether the change is accepted. The mock comes back to the
 * caller, who can count the calls and read the password that was sent.
 */
function draw(save: (password: string) => Promise<boolean>) {
  const model = observable({ password: '', platform: 'PAAP_MT5' as const });
  const update = vi.fn(async (password: string) => {
    const isSaved = await save(password);
    // Keeps the promise the field relies on: once true is returned, the record already holds the
    // password. A refusal leaves the record alone.
    if (isSaved) runInAction(() => Object.assign(model, { password }));
    return isSaved;
  });
  render(
    <NavigationContainer>
      <SheetProvider>
        <MtPasswordField model={model} updateMtPassword={update} />
        <BaseBottomSheetViewer />
      </SheetProvider>
    </NavigationContainer>,
  );
  return update;
}

test('a password is typed by the rules, saved, copied and shown', async () => {
  const copied = vi.spyOn(clipboard, 'set').mockResolvedValue();
  const update = draw(async () => true);
  await text('Change').click();
  // The blanks at both ends are trimmed. What remains has a number but no uppercase letter, so one
  // rule is met, another is not, and Save stays disabled.
  await field.fill('  trader#2026 ');
  await expect.element(field).toHaveValue('trader#2026');
  await expect.element(page.getByRole('checkbox', { name: 'A number' })).toBeChecked();
  await expect
    .element(page.getByRole('checkbox', { name: 'An uppercase letter' }))
    .not.toBeChecked();
  await expect.element(button('Save')).toBeDisabled();
  await field.fill('Trader#2026');
  await button('Save').click();
  await expect.element(field).not.toBeInTheDocument();
  await expect.element(text('Trader#2026')).toBeVisible();
  expect(update.mock.calls).toEqual([['Trader#2026']]);
  expect(copied).toHaveBeenCalledWith('Trader#2026');
  expect(toastHost.shown?.props.title).toBe(
    'The new password will be displayed only for 15 minutes.',
  );

  await button('Edit: MT Password').click();
  // The sheet opens with the saved password in its field, so an immediate save meets the sameness
  // check and update stays at one call.
  await button('Save').click();
  await expect.element(text('passwords are the same')).toBeVisible();
  expect(update).toHaveBeenCalledOnce();
  await field.fill('Trader#2027');
  await expect.element(text('passwords are the same')).not.toBeInTheDocument();
});

test('what is typed replaces a generated password that nobody has seen, after a blank too', async () => {
  draw(async () => true);
  await text('Change').click();
  // The blank at the end is trimmed, so the field holds 'trader' when the generated password
  // replaces it.
  await userEvent.type(field, 'trader ');
  await text('Generate password').click();
  await expect.element(field).not.toHaveValue('trader');
  // One letter must replace the whole generated text, not be added to its end.
  await userEvent.type(field, 'T');
  await expect.element(field).toHaveValue('T');
});

test('a generated password that is refused stays in the open sheet', async () => {
  const update = draw(async () => false);
  await button('Edit: MT Password').click();
  await text('Generate password').click();
  await button('Save').click();
  await expect.element(text('Please create a password to keep your account secure')).toBeVisible();
  // The generated text cannot be known beforehand, so it is read from the call that was refused.
  await expect.element(field).toHaveValue(update.mock.calls[0]?.[0]);
});
