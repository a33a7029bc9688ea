// A phone without a phone: runs the app's Android bundle in an engine that knows what Hermes knows,
// upon native parts that know what the installed packages bring to Android.
import { createCustomer } from './customer.mjs';
import { answersOf, createMemory } from './device.mjs';
import { createDrawing } from './drawing.mjs';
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
  const { parse } = Date;
  Object.assign(Date, { now, parse: (text) => parse(read(text)) });
  globalThis.Date = new Proxy(Date, {
    construct: (target, args, as) =>
      Reflect.construct(target, args.length === 0 ? [now()] : args.map(read), as),
  });
}

/** Runs within the engine. */
const createTextEncoder = (encode) =>
  class TextEncoder {
    encode(text = '') {
      return Uint8Array.from(encode(text));
    }
  };

/** What libraries say in the log of any app. */
const chatter =
  /Non-serializable values|Amplitude Logger|new NativeEventEmitter\(\)|getViewManagerConfig\(/;

/** How the engine names a mistake, with its kind or without. */
const mistake = /(Type|Reference)Error|Cannot (read|set) prop|is not (a function|defined|iterable)/;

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
 * Opens the app as a phone does that remembers this much of it, or at the screen that is wished for.
 * Whatever would trouble a customer is added to the faults.
 */
export async function startPhone({ code, server, wish, faults, memory = createMemory() }) {
  const isRtl = wish?.language === 'ar';
  const phone = { memory, screen: wish?.route };
  function report(message, { node, stack } = {}) {
    if (chatter.test(message) || faults.some((known) => known.message === message)) return;
    faults.push({ message, screen: phone.screen, components: componentsOf(node), stack });
  }

  const engine = createEngine(report);
  const { context, guard, setTimer, stopTimer } = engine;
  const listeners = new Map();
  const emit = (name, event) =>
    guard(() => listeners.get('RCTDeviceEventEmitter')().emit(name, engine.take(event)));

  const calls = [];
  const clock = { ahead: 0, now: () => performance.now() + clock.ahead };
  const network = createNetwork({ engine, server, world: memory.world, report, emit });
  const drawing = createDrawing({ engine, isRtl, report });
  const worklets = createWorklets({ engine, report });
  const device = answersOf({ engine, isRtl, memory });
  const reactModules = createReactModules({
    engine,
    report,
    calls,
    answers: { ...device.react, ...network.react, ...worklets.answers, ...drawing.answers },
  });
  // Those that are written in C++ describe themselves nowhere.
  const core = {
    NativeDOMCxx: drawing.dom,
    NativeMicrotasksCxx: { queueMicrotask: (call) => queueMicrotask(() => guard(call)) },
    NativeReactNativeFeatureFlagsCxx: {},
    NativePerformanceCxx: { now: () => performance.now() },
  };

  function readDate(value) {
    if (typeof value === 'string' && !readableDate.test(value))
      report(`Hermes may not read the date "${value}"`, new Error());
    return value;
  }
  engine.run(replaceDate, () => Date.now() + clock.ahead, readDate);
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
      // The app goes on after some of its own mistakes, and only notes them.
      if (level > 1 || mistake.test(text)) report(text);
    },
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, get) => void listeners.set(name, get),
    RN$handleException({ message, stack, componentStack }) {
      report(message, { stack: `${stack}\n${componentStack}` });
      return true;
    },
    __nativeComponentRegistry__hasComponent: () => true,
    nativeFabricUIManager: drawing.manager,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => core[name] ?? reactModules(name) }),
    expo: createExpo({ engine, report, calls, answers: { ...device.expo, ...network.expo } }),
  });
  guard(() => engine.evaluate(code, 'app.js'));

  const customer = createCustomer({ drawing, worklets, network, emit, clock, calls, faults });
  const { RN$AppRegistry: registry, phoneRun: app } = context;
  await customer.until('The app registers nothing', () => registry.getAppKeys().includes('main'));
  guard(() => registry.runApplication('main', engine.take({ rootTag: 1, fabric: true })));
  await app.opened;
  await customer.until('The app draws nothing', () => drawing.nodes().length > 1);
  await customer.settle();
  return Object.assign(phone, customer, {
    app,
    emit,
    submit: network.submit,
    steer: network.steer,
    stop() {
      engine.stop();
      worklets.stop();
    },
  });
}
