import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { bannerApi } from '@/core/banners/bannerApi';
import { type PopupBodyProps, places } from '@/core/home/places';
import { emitter } from '@/core/navigation/emitter';
import { appState } from '@/core/session/appState';
import { setDefaultLanguage } from '@/localization/i18n';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { ContentKitPopupHost } from './ContentKitPopupHost';

const popupPath = '/contentkit/v1/popup';

beforeEach(async () => {
  appState.logout();
  await setDefaultLanguage();
  await signInDemo();
  renderScreen(() => (
    <SheetProvider>
      <ContentKitPopupHost useInlinePresentation={false} />
    </SheetProvider>
  ));
});

const answer = (name: string, params = {}) =>
  sandbox.script({ method: 'GET', path: popupPath, status: 200, body: { name, params } });

const hidden = async () => (await sandbox.requests(`${popupPath}/hide`)).map(({ body }) => body);

test('an offer is shown, and not sent again once it is closed', async () => {
  const shown: boolean[] = [];
  emitter.on('contentKitPopupPresentationChanged', (isPresented) => shown.push(isPresented));
  const name = 'depositBonus.regBonus';
  await answer(name, { extraDepositPercents: 75, activeDurationHours: 72 });
  emitter.emit('presentContentKitPopup');
  await expect.element(page.getByText('+75% to your first deposit')).toBeVisible();
  expect(await hidden()).toEqual([]);
  await page.getByRole('button', { name: 'Deposit now' }).click();
  await expect.poll(hidden).toEqual([{ name }]);
  expect(shown).toEqual([true, false]);
});

test.each([
  ['without its values', 'depositBonus.regBonus', { extraDepositPercents: 75 }],
  ['of another name', 'bonus200.ended', {}],
  ['without a name', '', {}],
])('a popup %s is neither shown nor hidden', async (_, name, params) => {
  await answer(name, params);
  emitter.emit('presentContentKitPopup');
  await expect.poll(() => sandbox.requests(popupPath)).toHaveLength(1);
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(page.getByRole('dialog').query()).toBeNull();
  expect(await hidden()).toEqual([]);
});

const Body = ({ variant, params, showConfetti }: PopupBodyProps) => (
  <PrimaryButton title={`${variant} ${params.promoCode}`} onPress={showConfetti} />
);

test('the bonus programme brings its own body, with confetti', async () => {
  places.popups.bonus150 = async () => Body;
  await answer('bonus150.bonusEndedWithNoProfit', { promoCode: 'AGAIN' });
  emitter.emit('presentContentKitPopup');
  const body = page.getByText('bonus150.bonusEndedWithNoProfit AGAIN');
  await expect.element(body).toBeVisible();
  // Within the page: the confetti falls for seconds only.
  (body.element() as HTMLElement).click();
  const dialog = page.getByRole('dialog').element();
  await expect
    .poll(() => dialog.querySelectorAll('[aria-hidden="true"] > div').length)
    .toBeGreaterThan(50);
  places.popups.bonus150 = undefined;
});

test('an answer that was asked for before the popup closed does not bring it back', async () => {
  const body = {
    name: 'depositBonus.regBonus',
    params: { extraDepositPercents: 75, activeDurationHours: 72 },
  };
  await answer(body.name, body.params);
  emitter.emit('presentContentKitPopup');
  const deposit = page.getByRole('button', { name: 'Deposit now' });
  await expect.element(deposit).toBeVisible();

  const fetch = vi.spyOn(bannerApi, 'fetchBonusPopup');
  await sandbox.script({ method: 'GET', path: popupPath, status: 200, body, held: 'popup' });
  emitter.emit('presentContentKitPopup');
  await expect.poll(() => sandbox.requests(popupPath)).toHaveLength(2);
  await deposit.click();
  await expect.poll(hidden).toHaveLength(1);
  await sandbox.release('popup');
  await fetch.mock.results[0]?.value;
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(page.getByRole('dialog').query()).toBeNull();
});
