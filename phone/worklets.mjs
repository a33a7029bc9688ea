// Animations and gestures run in an engine of their own on a phone. A function gets there only as its
// source text with what it holds; everything else of the app is out of its reach.
import { createEngine } from './engine.mjs';
import { versionOf } from './packages.mjs';

const nothing = () => {};

/** Such functions are named after their files. */
const placeOf = (stack) =>
  /at Object\.(?!\S*reactNative)(\w+)Tsx?\d+ /.exec(stack)?.[1] ?? 'an animation or gesture';

/**
 * Sets up the second engine and the native modules through which the two exchange values. A value
 * crosses by being turned into a reference on one side and unpacked on the other, where its maker
 * builds it for that engine.
 */
export function createWorklets({ engine: app, report }) {
  const ui = createEngine((message, place) =>
    report(`In ${placeOf(place?.stack)}: ${message}`, place),
  );
  /** How to make each value anew in another engine, by what stands for it in the first. */
  const makers = new WeakMap();
  // The reference itself is an empty marked object. Its maker stays outside the engines, and is
  // held weakly, so it goes when the reference does.
  const refer = (engine, make) => {
    const reference = engine.take({ __serializableRef: true });
    makers.set(reference, make);
    return reference;
  };
  // Undefined stands for itself, such as a decorator that wasn't given. Anything else has to be a
  // key of makers, or this throws.
  const unpack = (reference, engine) =>
    reference === undefined ? undefined : makers.get(reference)(engine);

  /** What is to be the same thing each time that it arrives. */
  const keep = (make) => {
    // One value per engine: unpacking twice in the same engine gives the same object, while the
    // other engine gets its own.
    const made = new Map();
    return (engine) => {
      if (!made.has(engine)) made.set(engine, make(engine));
      return made.get(engine);
    };
  };
  const ofObject = (object) => {
    // The entries are taken now and not at unpacking, so a property that is set on the object
    // later doesn't cross.
    const entries = Object.entries(object);
    return (engine) => {
      const made = engine.take({});
      for (const [key, reference] of entries) made[key] = unpack(reference, engine);
      return made;
    };
  };
  const ofArray = (array) => {
    const items = [...array];
    return (engine) => engine.list(items.map((item) => unpack(item, engine)));
  };
  // The fields are put together first, and the engine's own unpacker then makes a function of
  // them.
  const ofWorklet = (worklet) => {
    const make = ofObject(worklet);
    return (engine) => engine.context.__valueUnpacker(make(engine), 'Worklet');
  };

  /** The native module as either engine sees it. */
  function createModule(home) {
    const same = (value) => refer(home, () => value);
    // Without isKept, each unpacking builds a new value.
    const keepIf = (isKept, make) => refer(home, isKept ? keep(make) : make);
    // Runs in the UI engine whichever side asks. What the worklet returns is a reference again,
    // which the callers that wait for it unpack for their own engine.
    const runOnUi = (worklet) => ui.guard(() => unpack(worklet, ui)());
    return {
      createSerializableString: same,
      createSerializableNumber: same,
      createSerializableBoolean: same,
      createSerializableUndefined: same,
      createSerializableNull: () => same(null),
      createSerializableHostObject: same,
      createSerializableObject: (object, isKept) => keepIf(isKept, ofObject(object)),
      createSerializableArray: (array, isKept) => keepIf(isKept, ofArray(array)),
      createSerializableWorklet: (worklet, isKept) => keepIf(isKept, ofWorklet(worklet)),
      createSerializableSet(values) {
        const make = ofArray(values);
        // Built by code that runs within the engine, so that the set is an instance of that
        // engine's own Set and not of the one out here.
        return refer(home, (engine) => engine.run((items) => new Set(items), make(engine)));
      },
      createSerializableInitializer(object) {
        const make = ofObject(object);
        return keepIf(true, (engine) => engine.context.__valueUnpacker(make(engine), 'Handle'));
      },
      createSerializableNonWorkletFunction(call, name) {
        const make = (engine) => {
          if (engine === home) return call;
          const stand = engine.context.__remoteFunctionUnpacker(name);
          makers.set(stand, make);
          return stand;
        };
        return refer(home, make);
      },
      createSerializableRegExp: (...parts) =>
        refer(home, (engine) => engine.run((source, flags) => new RegExp(source, flags), ...parts)),
      createSerializableLEGACY: (value) =>
        refer(home, value.__workletHash === undefined ? ofObject(value) : ofWorklet(value)),
      // The value lives in the UI engine, where host is made once, at first need. Any other engine
      // gets a guest with a new reference to that same host.
      createShareable(_host, initial, _isSync, hostDecorator, guestDecorator) {
        const host = keep(() =>
          ui.context.__shareableHostUnpacker(unpack(initial, ui), unpack(hostDecorator, ui)),
        );
        const make = (engine) =>
          engine === ui
            ? host(ui)
            : engine.context.__shareableGuestUnpacker(
                2,
                refer(engine, make),
                unpack(guestDecorator, engine),
              );
        return refer(home, make);
      },
      /** The app brings along what puts its values together again. */
      loadUnpackers(...parts) {
        // The parts come in threes, of which the first is the source of a function to run at once.
        for (let code = 0; code < parts.length; code += 3) ui.evaluate(`(${parts[code]})()`);
      },
      // Put on a timer, so the caller goes on before the worklets run. Each has a guard of its
      // own.
      scheduleOnUI: (worklets) =>
        void home.setTimer(() => {
          for (const worklet of unpack(worklets, ui)) ui.guard(worklet);
        }),
      // Uses the app's timer even when the UI engine asks, because the function belongs to the
      // app; without arguments it is called with none.
      scheduleOnRN: (call, args) =>
        void app.setTimer(() => unpack(call, app)(...(unpack(args, app) ?? []))),
      runOnUISync: (worklet) => unpack(runOnUi(worklet), home),
      runOnRuntimeSyncWithId: (_id, worklet) => unpack(runOnUi(worklet), home),
      scheduleOnRuntimeWithId: (_id, worklet) => void home.setTimer(() => runOnUi(worklet)),
      getStaticFeatureFlag: () => false,
      setDynamicFeatureFlag: nothing,
      getUIRuntimeHolder: () => ({}),
      getUISchedulerHolder: () => ({}),
    };
  }

  const module = createModule(ui);
  Object.assign(ui.context, {
    global: ui.run(() => globalThis),
    __RUNTIME_KIND: 2,
    _WORKLET: true,
    __DEV__: false,
    __workletsModuleProxy: module,
    _toString: String,
    performance: { now: () => performance.now() },
    __nativeRequestAnimationFrame: (call) => void ui.setTimer(() => call(performance.now()), 16),
    // The worklets keep their timeouts by number, and the engine only wakes them with it.
    _scheduleTimeoutCallback: (delay, id) =>
      void ui.setTimer(() => ui.context.__runTimeoutCallback(id), delay),
  });
  // Within the UI engine the same functions are also globals: createSerializableString is found as
  // _createSerializableString.
  for (const [name, create] of Object.entries(module))
    if (name.startsWith('create')) ui.context[`_${name}`] = create;

  app.context.__RUNTIME_KIND = 1;
  // Read from the installed package, so that the native version and that of the JavaScript agree
  // after an upgrade.
  app.context._WORKLETS_VERSION_CPP = versionOf('react-native-worklets');

  const handlers = new Map();
  const answers = {
    WorkletsModule: {
      installTurboModule() {
        app.context.__workletsModuleProxy = createModule(app);
        return true;
      },
    },
    ReanimatedModule: {
      installTurboModule() {
        app.context._REANIMATED_VERSION_CPP = versionOf('react-native-reanimated');
        Object.assign(ui.context, {
          _updateProps: nothing,
          _maybeFlushUIUpdatesQueue: nothing,
          _getAnimationTimestamp: () => performance.now(),
          _setGestureState: nothing,
        });
        const heard = {
          registerEventHandler(handler, name, view) {
            const id = handlers.size + 1;
            handlers.set(id, { handler, name, view });
            return id;
          },
          // Emptied and not deleted, because the next number is the size plus one: if 2 were
          // deleted from 1, 2 and 3, the next handler would get 3 and replace a living one.
          unregisterEventHandler: (id) => void handlers.set(id, {}),
        };
        // Whatever else is asked of the module is a function that does nothing.
        const get = (_, name) => heard[name] ?? nothing;
        app.context.__reanimatedModuleProxy = new Proxy(heard, { get });
        return true;
      },
    },
  };
  return {
    answers,
    /** Hands an event of the phone to the animations that listen for it. */
    tell(name, view, event) {
      // Goes over a copy, so a handler that is registered meanwhile doesn't get this event. The
      // view -1 listens to all views.
      for (const { handler, name: heard, view: heardOf } of [...handlers.values()])
        if (heard === name && (heardOf === view || heardOf === -1))
          ui.guard(() =>
            unpack(handler, ui)(performance.now(), ui.take({ ...event, eventName: name })),
          );
    },
    stop: ui.stop,
  };
}
