// A phone without a phone: runs the app's Android bundle in an engine that knows what Hermes knows,
// upon native parts that know what the installed packages bring to Android.
import { patienceMs } from '../scripts/patience.mjs';
import { answersOf } from './device.mjs';
import { createDrawing, isField, isText, textOf } from './drawing.mjs';
import { createEngine } from './engine.mjs';
import { createExpo } from './expoModules.mjs';
import { createNetwork } from './network.mjs';
import { createReactModules } from './reactModules.mjs';
import { createWorklets } from './worklets.mjs';

/** What Hermes reads as a date: ISO, and how it writes one itself. Browsers read nearly anything. */
const readableDate =
  /^([+-]?\d{4,6}(-\d\d(-\d\d)?)?([T ]\d\d:\d\d(:\d\d([.,]\d+)?)?)?\s*(Z|[+-]\d\d:?\d\d)?|\w{3},? .*)$/;

/** Runs within the engine: a clock that can be put forward, and tells which texts it reads. */
function replaceDate(now, read) {
  globalThis.Date = new Proxy(Date, {
    construct: (target, args, as) =>
      Reflect.construct(target, args.length === 0 ? [now()] : args.map(read), as),
    get: (target, key) => ({ now, parse: (text) => target.parse(read(text)) })[key] ?? target[key],
  });
}

/** Runs within the engine. */
function createTextEncoder(encode) {
  return class TextEncoder {
    encode(text = '') {
      return Uint8Array.from(encode(text));
    }
  };
}

/** What libraries say in the log of any app. */
const chatter =
  /Non-serializable values|Amplitude Logger|new NativeEventEmitter\(\)|getViewManagerConfig\(/;

const pause = (ms) => new Promise((done) => setTimeout(done, ms));

/** The components that drew a view, from within to without. */
function componentsOf(node) {
  const names = [];
  for (let fiber = node?.view.instance; fiber; fiber = fiber.return) {
    const { displayName, name, render } = fiber.type ?? {};
    names.push(displayName ?? render?.name ?? name);
  }
  return names.filter((name) => /^[A-Z]/.test(name) && !/^(View|Text|Animated)/.test(name));
}

/**
 * Opens the app as it is after its installation, or at the screen that is wished for. What would
 * trouble a customer is added to the faults.
 */
export async function startPhone({ code, server, wish, faults }) {
  const isRtl = wish?.language === 'ar';
  const phone = { calls: [], screen: wish?.route };
  function report(message, { node, stack } = {}) {
    if (chatter.test(message) || faults.some((known) => known.message === message)) return;
    faults.push({ message, screen: phone.screen, components: componentsOf(node), stack });
  }

  const engine = createEngine(report);
  const { context, guard, setTimer, stopTimer } = engine;
  const listeners = new Map();
  const emit = (name, event) =>
    guard(() => listeners.get('RCTDeviceEventEmitter')().emit(name, engine.take(event)));

  const network = createNetwork({ engine, server, report, emit });
  const drawing = createDrawing({ engine, isRtl, report });
  const worklets = createWorklets({ engine, report });
  const { react, expo } = answersOf({ engine, isRtl });

  const reactModules = createReactModules({
    engine,
    report,
    calls: phone.calls,
    answers: { ...react, ...network.react, ...worklets.answers },
  });
  // Those that are written in C++ describe themselves nowhere.
  const core = {
    NativeDOMCxx: drawing.dom,
    NativeMicrotasksCxx: { queueMicrotask: (call) => queueMicrotask(() => guard(call)) },
    NativeReactNativeFeatureFlagsCxx: {},
    NativePerformanceCxx: { now: () => performance.now() },
  };

  let ahead = 0;
  const clock = () => performance.now() + ahead;
  engine.run(
    replaceDate,
    () => Date.now() + ahead,
    (value) => {
      if (typeof value === 'string' && !readableDate.test(value))
        report(`Hermes may not read the date "${value}"`, new Error());
      return value;
    },
  );
  Object.assign(context, {
    global: engine.run(() => globalThis),
    phoneRun: { wish: engine.take(wish) },
    HermesInternal: engine.run(() => ({
      hasPromise: () => true,
      getRuntimeProperties: () => ({}),
    })),
    TextEncoder: engine.run(createTextEncoder, (text) => Buffer.from(text)),
    btoa,
    atob,
    setTimeout: setTimer,
    clearTimeout: stopTimer,
    setInterval: engine.setRepeating,
    clearInterval: stopTimer,
    requestAnimationFrame: (call) => setTimer(() => call(performance.now()), 16),
    cancelAnimationFrame: stopTimer,
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook(text, level) {
      if (level > 1) report(text);
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, get) => void listeners.set(name, get),
    RN$handleException(error) {
      report(error?.message ?? String(error), { stack: error?.stack });
      return true;
    },
    __nativeComponentRegistry__hasComponent: () => true,
    nativeFabricUIManager: drawing.manager,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => core[name] ?? reactModules(name) }),
    expo: createExpo({
      engine,
      report,
      calls: phone.calls,
      answers: { ...expo, ...network.expo },
    }),
  });
  guard(() => engine.evaluate(code, 'app.js'));

  /** As one reads it: without the marks that turn its direction. */
  const read = (node) => textOf(node).replace(/[\u2066-\u2069]/g, '');
  const texts = () => drawing.nodes().filter(isText).map(read);
  const last = (fits) => drawing.nodes().findLast(fits);
  const webPage = () => last((node) => node.name === 'RNCWebView');
  const isCalled = ({ props }, name) =>
    props.accessibilityLabel === name || props.placeholder === name;
  const find = (name) =>
    last((node) => isCalled(node, name) || (isText(node) && read(node) === name));
  const isFree = ({ props, view }) =>
    !props.accessibilityState?.disabled && (!view.parent || isFree(view.parent));
  const findFree = (name) => [find(name)].find((node) => node && isFree(node));
  const findField = (name) => last((node) => isField(node) && isCalled(node, name));

  let pressedAt = 0;
  function touch({ view }, name, timestamp = clock()) {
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

  Object.assign(phone, {
    texts,
    find,
    webPage,
    emit,
    context,
    engine,
    drawing,
    worklets,
    network,
    async until(what, isTrue) {
      const began = Date.now();
      // What has failed already hardly comes.
      while (Date.now() < began + (faults.length > 0 ? 1000 : patienceMs)) {
        const found = isTrue();
        if (found) return found;
        await pause(20);
      }
      throw new Error(`${what}. On screen: ${texts().slice(-30).join(' | ')}`);
    },
    see: (text) =>
      phone.until(`"${text}" doesn't come`, () => texts().some((item) => item.includes(text))),
    /** Waits until nothing is fetched or drawn any more. */
    async settle() {
      for (let quiet = 0, seen = -1, left = 100; quiet < 2 && left > 0; left--) {
        await pause(40);
        quiet = network.inFlight === 0 && drawing.changes === seen ? quiet + 1 : 0;
        seen = drawing.changes;
      }
    },
    async press(name) {
      const look = () =>
        phone.until(`Nothing called "${name}" takes a press`, () => findFree(name));
      await look();
      await phone.settle();
      const node = await look();
      // Who presses on and on at one place means nothing by it.
      ahead += 1000;
      pressedAt = clock();
      touch(node, 'topTouchStart', pressedAt);
      await pause(60);
      touch(node, 'topTouchEnd');
      await pause(60);
    },
    /** The second tap falls on what the first has brought there. */
    async pressTwice(name) {
      await phone.press(name);
      const node = await phone.until(`Nothing else is called "${name}"`, () => find(name));
      touch(node, 'topTouchStart', pressedAt + 120);
      touch(node, 'topTouchEnd', pressedAt + 180);
      await phone.settle();
    },
    async type(name, text) {
      const { view } = await phone.until(`No field is called "${name}"`, () => findField(name));
      drawing.tell(view, 'topFocus', { target: view.tag });
      drawing.tell(view, 'topChange', { target: view.tag, text, eventCount: 1 });
    },
    /** A finger that draws what it holds downwards: the last gesture that the app listens for. */
    async pullDown() {
      const [, tag, view] = phone.called('RNGestureHandlerModule.attachGestureHandler');
      const hear = (name, event) =>
        worklets.tell(name, view, { handlerTag: tag, numberOfPointers: 1, ...event });
      const touchAt = (eventType, y) =>
        hear('onGestureHandlerEvent', {
          eventType,
          allTouches: [{ id: 0, x: 100, y, absoluteX: 100, absoluteY: y }],
          numberOfTouches: 1,
          state: 2,
        });
      await phone.settle();
      touchAt(1, 300);
      touchAt(2, 330);
      hear('onGestureHandlerStateChange', { oldState: 2, state: 4 });
      for (let y = 0; y < 300; y += 50)
        hear('onGestureHandlerEvent', { state: 4, translationY: y });
      hear('onGestureHandlerStateChange', { oldState: 4, state: 5, velocityY: 900 });
    },
    /** The page within the app goes to another address, as far as the app lets it. */
    browse(url) {
      const { view } = webPage();
      for (const name of ['topShouldStartLoadWithRequest', 'topLoadingStart', 'topLoadingFinish'])
        drawing.tell(view, name, { url, title: '', loading: false, navigationType: 'other' });
    },
    /** The last call of a native function, with what it was given. */
    called: (name) => phone.calls.findLast(([called]) => called === name),
    leave(minutes) {
      emit('appStateDidChange', { app_state: 'background' });
      ahead += minutes * 60_000;
      emit('appStateDidChange', { app_state: 'active' });
    },
    stop() {
      engine.stop();
      worklets.stop();
    },
  });
  const { RN$AppRegistry: registry, phoneRun } = context;
  await phone.until('The app registers nothing', () => registry.getAppKeys().includes('main'));
  guard(() => registry.runApplication('main', engine.take({ rootTag: 1, fabric: true })));
  await phoneRun.opened;
  await phone.until('The app draws nothing', () => texts().length > 0);
  await phone.settle();
  return phone;
}
