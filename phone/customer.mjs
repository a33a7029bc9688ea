// What a customer sees on the phone, and does with it.
import { patienceMs } from '../scripts/patience.mjs';
import { isField, isText, textOf } from './drawing.mjs';

const pause = (ms) => new Promise((done) => setTimeout(done, ms));

const attaching = 'RNGestureHandlerModule.attachGestureHandler';
/** The stages of a gesture, and who hears of them. */
const [resting, begun, active, ended] = [0, 2, 4, 5];
const inApp = 4;

export function createCustomer({ drawing, worklets, network, emit, clock, calls, faults }) {
  const last = (fits) => drawing.nodes().findLast(fits);
  /** As one reads it: without the marks that turn its direction. */
  const read = (node) => textOf(node).replace(/[\u2066-\u2069]/g, '');
  const texts = () => drawing.nodes().filter(isText).map(read);
  const isCalled = ({ props }, name) =>
    props.accessibilityLabel === name || props.placeholder === name;
  const find = (name) =>
    last((node) => isCalled(node, name) || (isText(node) && read(node) === name));
  const isFree = ({ props, view }) =>
    !props.accessibilityState?.disabled && (!view.parent || isFree(view.parent));
  const webPage = () => last(({ name }) => name === 'RNCWebView');

  async function until(complaint, look) {
    const began = Date.now();
    // After a fault the rest hardly comes.
    while (Date.now() < began + (faults.length > 0 ? 1000 : patienceMs)) {
      const found = look();
      if (found) return found;
      await pause(20);
    }
    throw new Error(`${complaint}. On screen: ${texts().slice(-30).join(' | ')}`);
  }

  /** Nothing tells a page within the app that it has loaded. */
  const isLoading = () => !webPage() && last(({ name }) => name === 'AndroidProgressBar');

  /** Waits until nothing is fetched or drawn any more. */
  async function settle() {
    for (let quiet = 0, seen = -1, left = 100; quiet < 2 && left > 0; left--) {
      await pause(40);
      const isQuiet = network.inFlight === 0 && drawing.changes === seen && !isLoading();
      quiet = isQuiet ? quiet + 1 : 0;
      seen = drawing.changes;
    }
  }

  let pressedAt = 0;
  function touch({ view }, name, timestamp = clock.now()) {
    const finger = {
      identifier: 0,
      target: view.tag,
      pageX: view.pageX + view.layout.width / 2,
      pageY: view.pageY + view.layout.height / 2,
      timestamp,
    };
    const touches = name === 'topTouchEnd' ? [] : [finger];
    drawing.tell(view, name, { ...finger, touches, changedTouches: [finger] });
  }

  /** Tells the gestures of a view, and of all that hold it, how a tap goes on. */
  function tellGestures({ view }, oldState, state) {
    for (const [name, handlerTag, tag, place] of calls)
      if (name === attaching && tag === view.tag && place === inApp)
        emit('onGestureHandlerStateChange', { handlerTag, oldState, state });
    if (view.parent) tellGestures(view.parent, oldState, state);
  }

  async function tap(node) {
    pressedAt = clock.now();
    touch(node, 'topTouchStart', pressedAt);
    tellGestures(node, resting, begun);
    await pause(60);
    touch(node, 'topTouchEnd');
    tellGestures(node, begun, ended);
    await pause(60);
  }

  function drag([, handlerTag, view]) {
    const tell = (name, event) =>
      worklets.tell(name, view, { handlerTag, numberOfPointers: 1, ...event });
    const touchAt = (eventType, y) =>
      tell('onGestureHandlerEvent', {
        eventType,
        allTouches: [{ id: 0, x: 100, y, absoluteX: 100, absoluteY: y }],
        numberOfTouches: 1,
        state: begun,
      });
    touchAt(1, 300);
    touchAt(2, 330);
    tell('onGestureHandlerStateChange', { oldState: begun, state: active });
    const speed = { velocityX: 0, velocityY: 900 };
    const moved = (by) => ({ translationX: 0, translationY: by, ...speed, scale: 1 });
    for (let by = 0; by < 300; by += 50)
      tell('onGestureHandlerEvent', { state: active, ...moved(by) });
    tell('onGestureHandlerStateChange', { oldState: active, state: ended, ...moved(300) });
  }

  /** The last call of a native function, with what it was given. */
  const called = (name) => calls.findLast(([other]) => other === name);

  const customer = {
    find,
    webPage,
    until,
    settle,
    called,
    see: (text) =>
      until(`"${text}" doesn't come`, () => texts().some((item) => item.includes(text))),
    async press(name) {
      const look = () =>
        until(`Nothing called "${name}" takes a press`, () => {
          const node = find(name);
          return node && isFree(node) && node;
        });
      await look();
      await settle();
      const node = await look();
      // Who presses on and on at one place means nothing by it.
      clock.ahead += 1000;
      await tap(node);
    },
    /** The second tap falls on what the first has brought there. */
    async pressTwice(name) {
      await customer.press(name);
      const node = await until(`Nothing else is called "${name}"`, () => find(name));
      touch(node, 'topTouchStart', pressedAt + 120);
      touch(node, 'topTouchEnd', pressedAt + 180);
      await settle();
    },
    async type(name, text) {
      const { view } = await until(`No field is called "${name}"`, () =>
        last((node) => isField(node) && isCalled(node, name)),
      );
      drawing.tell(view, 'topFocus', { target: view.tag });
      drawing.tell(view, 'topChange', { target: view.tag, text, eventCount: 1 });
    },
    /** Draws down what listened last for such a gesture. */
    async pullDown() {
      await settle();
      drag(called(attaching));
    },
    /** Draws down whatever listens for it on this screen. */
    async dragAll() {
      await settle();
      const views = new Set(drawing.nodes().map(({ view }) => view.tag));
      const isDrag = ([name, handler, tag]) =>
        name === attaching &&
        views.has(tag) &&
        calls.some(([, kind, id]) => id === handler && /^(Pan|Pinch)Gesture/.test(kind));
      for (const call of calls.filter(isDrag)) drag(call);
    },
    /** The page within the app goes to another address, if the app lets it. */
    browse(url) {
      const { view } = webPage();
      const tell = (name, event) => drawing.tell(view, name, { url, title: '', ...event });
      tell('topShouldStartLoadWithRequest', { lockIdentifier: 1 });
      const [, isAllowed] = called('RNCWebViewModule.shouldStartLoadWithLockIdentifier');
      if (isAllowed) tell('topLoadingStart', { loading: true });
      if (isAllowed) tell('topLoadingFinish', { loading: false });
    },
    goBack: () => emit('hardwareBackPress'),
    /** Uses another app for a while. */
    leave(minutes) {
      emit('appStateDidChange', { app_state: 'background' });
      clock.ahead += minutes * 60_000;
      emit('appStateDidChange', { app_state: 'active' });
    },
  };
  return customer;
}
