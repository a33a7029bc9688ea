import { createRef, type ReactElement, type Ref, useImperativeHandle, useState } from 'react';
import { FlatList, Text, TextInput, View } from 'react-native';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { cdp, page, userEvent } from 'vitest/browser';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { ToastHost } from '@/components/toasts/ToastHost';
import { emitter } from '@/core/navigation/emitter';
import { resetForSignOut } from '@/core/session/signOut';
import { errorReporting } from '@/platform/errorReporting';
import { button } from '@/testing/finders';
import { openKeyboard } from '@/testing/openKeyboard';
import { render } from '@/testing/render';
import { sizes } from '@/theme';
import { delay } from '@/utils/delay';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
  dismissAppPresentedSheet,
  dismissAppSheet,
  presentAppSheet,
} from './AppAutoHeightBottomSheet';
import { BaseBottomSheetViewer } from './BaseBottomSheetViewer';
import {
  dismissGlobalFittedSheet,
  GlobalSheetView,
  presentGlobalFittedSheet,
} from './GlobalSheetView';
import { HelpBottomSheet2 } from './HelpBottomSheet2';
import { SheetProvider } from './SheetProvider';
import { type BottomSheetAlertData, SimpleTextViewSheet } from './SimpleTextViewSheet';
import { type SheetMotion, useSheetMotion } from './useSheetMotion';

const sheetNamed = (name: string) => page.getByRole('dialog', { name, exact: true });

/** An open sheet stands on the lower edge of the page, except while it comes, goes or is dragged. */
const isAnySheetMoving = () =>
  [...document.querySelectorAll('[role=dialog] > :nth-child(2)')].some(
    (panel) => Math.abs(panel.getBoundingClientRect().bottom - innerHeight) > 1,
  );

/** Until the sheets have rested for some frames: a movement begins a few frames after its cause. */
async function settled() {
  for (let resting = 0; resting < 15; resting += 1) {
    await new Promise(requestAnimationFrame);
    if (isAnySheetMoving()) resting = 0;
  }
}

const draw = (element: ReactElement) => render(<SheetProvider>{element}</SheetProvider>);

/** Draws a sheet that is open. */
async function drawOpen(props: Parameters<typeof AppAutoHeightBottomSheet>[0]) {
  const sheet = createRef<AppSheetHandle>();
  draw(<AppAutoHeightBottomSheet ref={sheet} title="Sheet" {...props} />);
  await vi.waitFor(() => expect(sheet.current).not.toBeNull());
  sheet.current?.present();
  await expect.element(sheetNamed('Sheet')).toBeInTheDocument();
  await settled();
  return sheet;
}

/** Moves a real finger over the page. */
async function swipe(from: number, to: number) {
  const frame = window.frameElement?.getBoundingClientRect() ?? { left: 0, top: 0 };
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    cdp().send('Input.dispatchTouchEvent', {
      type,
      touchPoints: y === undefined ? [] : [{ x: frame.left + 200, y: frame.top + y }],
    });
  await touch('touchStart', from);
  for (let step = 1; step <= 10; step += 1)
    await touch('touchMove', from + ((to - from) * step) / 10);
  await touch('touchEnd');
  await settled();
}

function Field() {
  const [value, setValue] = useState('');
  return <TextInput aria-label="Name" value={value} onChangeText={setValue} />;
}

function Faulty(): never {
  throw new Error('faulty');
}

const ignore = () => {};

/** Moves as a sheet does, in the test's hand. */
function Panel({ ref, onGone }: { ref: Ref<SheetMotion>; onGone: () => void }) {
  const { motion } = useSheetMotion(ignore, onGone);
  useImperativeHandle(ref, () => motion, [motion]);
  return null;
}

function TwoOfOneName() {
  const [isSecond, setIsSecond] = useState(true);
  return (
    <>
      <AppAutoHeightBottomSheet name="sheet" title="First" />
      {isSecond && <AppAutoHeightBottomSheet name="sheet" title="Second" />}
      <PrimaryButton title="Remove" onPress={() => setIsSecond(false)} />
    </>
  );
}

describe('a sheet', () => {
  test('of 1,000 rows scrolls, and is dragged closed from its top', async () => {
    const onDismiss = vi.fn();
    const rows = Array.from({ length: 1000 }, (_, index) => `Row ${index}`);
    await drawOpen({
      onDismiss,
      children: (
        <FlatList
          testID="rows"
          data={rows}
          renderItem={({ item }) => <Text style={{ height: 48 }}>{item}</Text>}
        />
      ),
    });
    const list = page.getByTestId('rows').element();
    expect(list.getBoundingClientRect().bottom).toBeCloseTo(window.innerHeight, -1);

    await swipe(700, 300);
    expect(list.scrollTop).toBeGreaterThan(200);
    await swipe(300, 500);
    await expect.element(sheetNamed('Sheet')).toBeInTheDocument();

    list.scrollTop = 0;
    await swipe(300, 800);
    await expect.element(sheetNamed('Sheet')).not.toBeInTheDocument();
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test('that begins to close is out of reach before the next touch', async () => {
    const sheet = await drawOpen({ children: <PrimaryButton title="Send" onPress={() => {}} /> });
    const { x, y, width, height } = button('Send').element().getBoundingClientRect();
    const isInReach = () =>
      document.elementFromPoint(x + width / 2, y + height / 2)?.textContent === 'Send';
    expect(isInReach()).toBe(true);
    sheet.current?.dismiss();
    // What follows without a pause: no touch can come between.
    for (const _ of Array.from({ length: 50 })) await undefined;
    expect(isInReach()).toBe(false);
  });

  test('that may not be dragged is closed only by the code, and reports it once', async () => {
    const onDismiss = vi.fn();
    await drawOpen({ onDismiss, enablePanDownToClose: false, children: <Text>Stay</Text> });
    await swipe(window.innerHeight - 30, window.innerHeight - 1);
    await userEvent.keyboard('{Escape}');
    await userEvent.click(document.body, { position: { x: 200, y: 40 } });
    await settled();
    await expect.element(sheetNamed('Sheet')).toBeInTheDocument();
    dismissAppPresentedSheet();
    dismissAppPresentedSheet();
    await settled();
    await expect.element(sheetNamed('Sheet')).not.toBeInTheDocument();
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test('that is let go while it closes goes on closing', async () => {
    const onGone = vi.fn();
    const motion = createRef<SheetMotion>();
    render(<Panel ref={motion} onGone={onGone} />);
    await vi.waitFor(() => expect(motion.current).not.toBeNull());
    motion.current?.resize(400);
    motion.current?.drag(40);
    motion.current?.leave();
    motion.current?.release(0);
    await vi.waitFor(() => expect(onGone).toHaveBeenCalledOnce());
  });

  test('closes by a tap beside it and forgets what was typed', async () => {
    const sheet = await drawOpen({ children: <Field /> });
    await page.getByLabelText('Name').fill('Ada');
    await userEvent.click(document.body, { position: { x: 200, y: 40 } });
    await settled();
    await expect.element(page.getByLabelText('Name')).not.toBeInTheDocument();
    sheet.current?.present();
    await expect.element(page.getByLabelText('Name')).toHaveValue('');
  });

  test('presented again while it closes reports the closing and opens anew', async () => {
    const events: string[] = [];
    const sheet = await drawOpen({
      onDismiss: () => events.push('closed'),
      children: (data: unknown) => <Text>{`Data ${data}`}</Text>,
    });
    sheet.current?.dismiss();
    await delay(50);
    sheet.current?.present('second');
    await expect.element(page.getByText('Data second')).toBeInViewport();
    expect(events).toEqual(['closed']);
  });

  test('whose content fails closes with a message, and the app stays', async () => {
    const report = vi.spyOn(errorReporting, 'captureException').mockReturnValue();
    const onDismiss = vi.fn();
    draw(
      <>
        <BaseBottomSheetViewer />
        <ToastHost />
        <PrimaryButton
          title="Open"
          onPress={() => emitter.emit('showBottomSheet', { view: <Faulty />, onDismiss })}
        />
      </>,
    );
    // Within the page: the toast may be gone before a click from outside is answered.
    (button('Open').element() as HTMLElement).click();
    await expect.element(page.getByText('Something went wrong')).toBeVisible();
    await vi.waitFor(() => expect(onDismiss).toHaveBeenCalledOnce());
    await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
    await expect.element(button('Open')).toBeVisible();
    expect(report).toHaveBeenCalledOnce();
  });

  test('keeps the focus, and gives it back', async () => {
    const sheet = createRef<AppSheetHandle>();
    draw(
      <>
        <PrimaryButton title="Open" onPress={() => sheet.current?.present()} />
        <AppAutoHeightBottomSheet ref={sheet} title="Sheet">
          <PrimaryButton title="First" />
          <PrimaryButton title="Last" />
        </AppAutoHeightBottomSheet>
      </>,
    );
    await expect.element(button('Open')).toBeInTheDocument();
    await userEvent.keyboard('{Tab}{Enter}');
    await expect.element(sheetNamed('Sheet')).toHaveFocus();
    for (const name of ['First', 'Last', 'First']) {
      await userEvent.keyboard('{Tab}');
      await expect.element(button(name)).toHaveFocus();
    }
    await userEvent.keyboard('{Escape}');
    await expect.element(button('Open')).toHaveFocus();
  });

  test('lifts its field above the keyboard', async () => {
    await drawOpen({
      children: (
        <>
          <TextInput aria-label="Code" style={{ height: 50 }} />
          <KeyboardSpacer openedSpacing={16} />
        </>
      ),
    });
    const keyboardTop = openKeyboard(300);
    await settled();
    const field = page.getByLabelText('Code').element().getBoundingClientRect();
    expect(field.bottom).toBeLessThan(keyboardTop - 15);
    expect(field.bottom).toBeGreaterThan(keyboardTop - 40);
  });

  test('shows what a search has found above the keyboard', async () => {
    await drawOpen({
      children: (
        <View style={{ height: sizes.bottomSheetMaxHeight, flexShrink: 1 }}>
          <TextInput aria-label="Search" style={{ height: 50 }} />
          <Text>Germany</Text>
        </View>
      ),
    });
    const keyboardTop = openKeyboard(400);
    await settled();
    const found = page.getByText('Germany').element().getBoundingClientRect();
    expect(found.bottom).toBeLessThan(keyboardTop);
  });
});

test('a name answers to the latest sheet that is still there', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  draw(<TwoOfOneName />);
  await expect.element(button('Remove')).toBeInTheDocument();
  presentAppSheet('unknown');
  presentAppSheet('sheet');
  await expect.element(sheetNamed('Second')).toBeInTheDocument();
  dismissAppSheet('sheet');
  await settled();
  await button('Remove').click();
  presentAppSheet('sheet');
  await expect.element(sheetNamed('First')).toBeInTheDocument();
});

test.each([
  ['Only a sentence.', 'center'],
  ['Choose one:\n• Cent\n• Pro', 'left'],
])('the help "%s" is aligned at the %s', async (message, alignment) => {
  draw(<HelpBottomSheet2 message={message} buttons={[]} />);
  const help = page.getByText(message.slice(0, 6));
  await expect.element(help).toBeInTheDocument();
  expect(getComputedStyle(help.element()).textAlign).toBe(alignment);
});

describe('from anywhere', () => {
  const showText = (data: BottomSheetAlertData) => emitter.emit('showBottomSheetAlertData', data);

  beforeEach(async () => {
    draw(
      <>
        <GlobalSheetView />
        <SimpleTextViewSheet />
        <BaseBottomSheetViewer />
        <PrimaryButton title="Screen" />
      </>,
    );
    await expect.element(button('Screen')).toBeInTheDocument();
  });

  test('a text sheet takes one press, then runs it, which may raise the next', async () => {
    let isScreenFree = true;
    const onPress = vi.fn(() => {
      const { x, y } = button('Screen').element().getBoundingClientRect();
      isScreenFree = document.elementFromPoint(x + 20, y + 20) === button('Screen').element();
      showText({ title: 'Second' });
    });
    const question = {
      title: 'First',
      message: 'Are you **sure**?',
      buttons: [{ title: 'Yes', onPress }],
    };
    showText(question);
    showText(question);
    await settled();
    const yes = button('Yes').element() as HTMLElement;
    yes.click();
    yes.click();
    expect(onPress).not.toHaveBeenCalled();
    await expect.element(sheetNamed('Second')).toBeInTheDocument();
    await settled();
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(isScreenFree).toBe(false);
    await expect.element(sheetNamed('First')).not.toBeInTheDocument();
  });

  test('a text sheet waits for the one that shows, unless its customer signs out', async () => {
    showText({ title: 'About fees' });
    showText({ title: 'Thank you!' });
    await settled();
    await expect.element(sheetNamed('Thank you!')).not.toBeInTheDocument();
    dismissAppPresentedSheet();
    await expect.element(sheetNamed('Thank you!')).toBeInTheDocument();
    showText({ title: 'Done!' });
    await settled();
    resetForSignOut();
    await settled();
    await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  });

  test('a text sheet raised by another appears though the app was busy meanwhile', async () => {
    showText({
      title: 'First',
      buttons: [{ title: 'Yes', onPress: () => showText({ title: 'Second' }) }],
    });
    await settled();
    (button('Yes').element() as HTMLElement).click();
    await delay(30);
    const busyUntil = performance.now() + 700;
    while (performance.now() < busyUntil);
    await expect.element(sheetNamed('Second')).toBeInTheDocument();
  });

  const help = (title: string, onPress?: () => void, onDismiss?: () => void) =>
    emitter.emit('showBottomSheet', {
      title,
      onDismiss,
      view: <HelpBottomSheet2 message={`About ${title}`} buttons={[{ title: 'Next', onPress }]} />,
    });

  test.each([
    ['at once', (raise: () => void) => raise()],
    ['while it closes', (raise: () => void) => void setTimeout(raise, 100)],
  ])('a sheet that a closing sheet raises %s does appear', async (_, when) => {
    const onDismiss = vi.fn();
    help('First', () => when(() => help('Second')), onDismiss);
    await settled();
    await button('Next').click();
    await expect.element(page.getByText('About Second')).toBeInTheDocument();
    await settled();
    await expect.element(page.getByText('About Second')).toBeInViewport();
    expect(onDismiss).toHaveBeenCalledTimes(1);
    emitter.emit('hidePresentedBottomSheet');
    await settled();
    await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  });

  test('a record takes the place of the one that is shown', async () => {
    const onDismiss = vi.fn();
    help('First', undefined, onDismiss);
    await settled();
    help('Second');
    await expect.element(sheetNamed('Second')).toBeInTheDocument();
    expect(page.getByRole('dialog').elements()).toHaveLength(1);
    expect(onDismiss).not.toHaveBeenCalled();
  });

  test('a sheet without a screen reports its closing, unless it is taken away', async () => {
    const onDismiss = vi.fn();
    const children = <Text role="heading">Global</Text>;
    presentGlobalFittedSheet({ name: 'global', children, onDismiss });
    await expect.element(sheetNamed('Global')).toBeInTheDocument();
    dismissGlobalFittedSheet('global');
    await expect.element(sheetNamed('Global')).not.toBeInTheDocument();
    expect(onDismiss).not.toHaveBeenCalled();
    presentGlobalFittedSheet({ name: 'global', children, onDismiss });
    await expect.element(sheetNamed('Global')).toBeInTheDocument();
    await userEvent.keyboard('{Escape}');
    await expect.element(sheetNamed('Global')).not.toBeInTheDocument();
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });
});
