/*
 * Runs the authoring screens in a browser against a sandbox backend whose requests can be
 * scripted, held, dropped and read back. Each test signs in afresh and starts from the trader's
 * strategies, with Golden Hour among them. The tests type and press as a trader would, then check
 * both the screen and the request bodies. They cover the commission rules, refusals and lost
 * answers, picture uploads, editing from the preview, stopping and failed loads.
 */
import { beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { navigateToTab, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { chooseFile, picture } from '@/testing/chooseFile';
import { button, field, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
// Fetched before the clock of a test runs.
import './CreateStrategyScreen';
import './StrategyPreviewView';

/**
 * An exact name keeps a longer label that contains the same words from matching.
 */
const checkbox = (name: string) => page.getByRole('checkbox', { name, exact: true });

const path = '/vuzeduvoz/v1/trader/strategy';
const uploadPath = '/vuzeduvoz-files/v1/upload';
const main = '580214467';

/**
 * Reading, creating and updating share one path, so requests are told apart by method. Refused and
 * dropped ones count as well.
 */
const sent = async (method: string) =>
  (await sandbox.requests(path)).filter((request) => request.method === method);
const uploads = () => sandbox.requests(uploadPath);

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await renderApp('authorized');
  navigateToTab(rootNavigation, 'VuzeduvozTab', { tab: 1 });
  // Waiting for the list means that no test begins while the tab is still loading.
  await expect.element(button('Golden Hour')).toBeVisible();
});

/** The form with all that a strategy needs, on the account from which it was opened. */
async function fillForm() {
  // Passing the account makes the store preselect it; the wait below shows that loading and
  // selection are done.
  rootNavigation.navigate('CreateStrategyScreen', { accountID: main });
  await expect
    .element(page.getByRole('button', { name: /^Select an account.*Main/ }))
    .toBeVisible();
  await checkbox('% of profit').click();
  // Typed key by key, 12.5 ends as 12, which the request bodies further down confirm.
  await userEvent.type(field('From 1% to 99%'), '12.5');
  // Two letters enable the button but are too few for the backend, which wants 3 to 40. Tests that
  // need a valid title replace it.
  await field('Strategy name').fill('Ox');
  await checkbox('I agree to the terms and conditions.').click();
}

test('a strategy needs a commission that can be taken', async () => {
  await fillForm();
  const create = button('Create strategy');
  // 150 is cut to 99, the highest share that still enables the button.
  await field('From 1% to 99%').fill('150');
  await expect.element(field('From 1% to 99%')).toHaveValue('99');
  await expect.element(create).toBeEnabled();
  await field('From 1% to 99%').fill('0');
  await expect.element(create).toBeDisabled();
  await checkbox('Fixed commission').click();
  // The comma is read as a decimal point and the third decimal is dropped, which leaves 0.55,
  // still under the $1 minimum.
  await field('From $1').fill('0,555');
  await expect.element(field('From $1')).toHaveValue('0.55');
  await expect.element(create).toBeDisabled();
  // The letter is dropped and the digits stay, so 1e3 turns into 13 and not 1000.
  await field('From $1').fill('1e3');
  await expect.element(field('From $1')).toHaveValue('13');
  // Exactly $1 is enough, although the percentage is still 0.
  await field('From $1').fill('1');
  await expect.element(create).toBeEnabled();
  // Unticking empties the amount, and the 0% that remains doesn't count as a commission.
  await checkbox('Fixed commission').click();
  await expect.element(field('From $1')).toHaveValue('');
  await expect.element(create).toBeDisabled();
});

test('a refused strategy keeps its form, and a lost answer publishes it once', async () => {
  await fillForm();
  await checkbox('Fixed commission').click();
  await field('From $1').fill('5000');
  // The box was already ticked by fillForm, so two clicks take it off and put it on again.
  await checkbox('I agree to the terms and conditions.').dblClick();
  await button('Create strategy').click();
  // Being in the viewport, not merely in the page, shows that the form scrolled to the refused
  // field.
  await expect.element(text('From $1 to $1,000')).toBeInViewport();
  await expect.element(text('From 3 to 40 characters')).toBeVisible();
  await checkbox('Fixed commission').click();
  await field('Strategy name').fill('Quiet Ox');
  // Typing a new title removes its complaint at once, before anything is sent.
  await expect.element(text('From 3 to 40 characters')).not.toBeInTheDocument();
  // The request is held so that the second click falls into the busy time. Its answer is then
  // dropped, so the success message has to come from finding the strategy in the trader's list.
  await sandbox.script({ path, method: 'POST', times: 1, held: 'order', drop: 'after' });
  await button('Create strategy').dblClick();
  await sandbox.release('order');
  await expect.element(text('Your strategy has been successfully created.')).toBeVisible();
  await expect.element(button('Quiet Ox')).toBeVisible();
  // The first POST is the refused one with the title Ox; exactly one more may follow, despite the
  // double click and the lost answer.
  const [, created, ...more] = await sent('POST');
  expect(more).toEqual([]);
  expect(created?.body).toEqual({
    copyableAccountID: main,
    commission: '',
    percentCommission: '12',
    description: '',
    imageName: '',
    title: 'Quiet Ox',
  });
});

test('a picture has to fit and to arrive', async () => {
  await fillForm();
  await field('Strategy name').fill('Quiet Ox');
  // The real size is subtracted below, so that the padding brings the file to an exact number of
  // bytes.
  const { size } = await picture('ox.jpg');
  const pick = async (padding: number) => {
    const file = await picture('ox.jpg', { padding });
    // The chooser opens within the press.
    await Promise.all([chooseFile(file), button('Upload image').click()]);
  };
  // One byte over the limit of 10,000,000 is refused; the next pick hits the limit exactly and is
  // taken.
  await pick(10_000_001 - size);
  await expect.element(page.getByText('The file is too large.')).toBeVisible();
  await pick(10_000_000 - size);
  await expect.element(button('Delete: Strategy appearance')).toBeVisible();
  await expect.element(page.getByText('The file is too large.')).not.toBeInTheDocument();

  await sandbox.script({ path: uploadPath, times: 1, status: 500, body: {} });
  await button('Create strategy').click();
  await expect.element(text('Something went wrong')).toBeVisible();
  // A failed upload ends the attempt before the strategy itself is sent.
  expect(await sent('POST')).toEqual([]);
  // While the upload is held, the picture is deleted and the percentage switched off. The order
  // must still carry both, as they were when the button was pressed.
  await sandbox.script({ path: uploadPath, times: 1, held: 'picture' });
  await button('Create strategy').click();
  await button('Delete: Strategy appearance').click({ force: true });
  await checkbox('% of profit').click({ force: true });
  await sandbox.release('picture');
  await expect.element(button('Quiet Ox')).toBeVisible();
  expect((await sent('POST'))[0]?.body).toMatchObject({
    imageName: expect.stringMatching(/\.jpg$/),
    percentCommission: '12',
  });
});

test('changes from the preview show there, and each keeps the picture', async () => {
  await button('Golden Hour').click();
  // Each round waits for the new title and for the preview route, so the next one starts from
  // refreshed data.
  const change = async (title: string) => {
    await button('Edit').click();
    await field('Strategy name').fill(title);
    await button('Save').click();
    await expect.element(text(title).last()).toBeVisible();
    await expect.poll(routeName).toBe('StrategyPreviewView');
  };
  await change('Silver Hour');
  await change('Copper Hour');

  await button('Edit').click();
  await button('Delete: Strategy appearance').click();
  await checkbox('Fixed commission').click();
  // Brings back the commission of 10 and the picture, both removed just before.
  await button('Discard changes').click();
  await expect.element(field('From $1')).toHaveValue('10');
  await expect.element(button('Delete: Strategy appearance')).toBeVisible();
  await checkbox('Fixed commission').click();
  await button('Save').click();
  await expect.poll(routeName).toBe('StrategyPreviewView');

  const bodies = (await sent('PATCH')).map(({ body }) => body as Record<string, string>);
  // The picture's name is taken from its link each time. The last save has the fixed commission
  // switched off, so that key is missing from the body.
  expect(bodies.map(({ imageName, commission }) => [imageName, commission])).toEqual([
    ['sunrise', '10'],
    ['sunrise', '10'],
    ['sunrise', undefined],
  ]);
  // A picture that is already at the backend is never uploaded again.
  expect(await uploads()).toEqual([]);
});

test('a strategy without a picture gets no old one', async () => {
  await button('Golden Hour').click();
  await expect.element(button('Edit')).toBeVisible();
  const body = { title: 'Golden Hour', commission: '10', percentCommission: '0' };
  // Scripted after the preview has loaded, so the form's own fetch gets a strategy without an
  // image link. The empty imageName shows that the form goes by this answer and not by the
  // strategy handed over in the route.
  await sandbox.script({ path, method: 'GET', status: 200, body });
  await button('Edit').click();
  await field('Strategy name').fill('Silver Hour');
  await button('Save').click();
  await expect.poll(() => sent('PATCH')).toMatchObject([{ body: { imageName: '' } }]);
});

test('a strategy that is stopped in its preview is not asked for again', async () => {
  await button('Golden Hour').click();
  await page.getByRole('tab', { name: 'Statistics' }).last().click();
  await expect.element(text('Likes')).toBeVisible();
  // Counted just before stopping, so the equal count afterwards proves that the refresh event
  // caused no further GET for the strategy.
  const before = (await sent('GET')).length;
  await button('Stop publishing').click();
  await button('Stop').click();
  await expect.element(text('No strategies yet')).toBeVisible();
  expect(routeName()).toBe('VuzeduvozTab');
  expect(await sent('GET')).toHaveLength(before);
  // Statistics are requested for the strategy that was opened, under its own ID.
  expect(await sandbox.requests('/vuzeduvoz/v2/trader/statistics')).toContainEqual(
    expect.objectContaining({ query: { strategyID: '9001', chartTimeRange: 'TIME_RANGE_EMPTY' } }),
  );
});

test('a preview without its strategy leads back', async () => {
  // With a 500 on the first load there is no data to show, so the preview goes back once the alert
  // is dismissed.
  await sandbox.script({ path, method: 'GET', status: 500, body: {} });
  await button('Golden Hour').click();
  await pressAlert('cancel');
  await expect.poll(routeName).toBe('VuzeduvozTab');
});
