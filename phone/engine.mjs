// The JavaScript engine of a phone: it knows what Hermes knows, and nothing that browsers add.
import vm from 'node:vm';

/** Takes away what this engine has and Hermes lacks. */
function forgetNews() {
  const forget = (target, ...names) => {
    for (const name of names) delete target[name];
  };
  const forgetAllBut = (target, known) =>
    forget(target, ...Object.getOwnPropertyNames(target).filter((name) => !known.includes(name)));

  forget(globalThis, 'SharedArrayBuffer', 'Atomics', 'WebAssembly', 'FinalizationRegistry');
  forgetAllBut(Intl, ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales']);
  for (const { prototype } of [Intl.DateTimeFormat, Intl.NumberFormat])
    forget(prototype, 'formatRange', 'formatRangeToParts');
  forget(Array, 'fromAsync');
  forget(Array.prototype, 'toSorted');
  forget(Object, 'groupBy');
  forget(Map, 'groupBy');
  forget(Promise, 'withResolvers', 'try');
  forget(String.prototype, 'isWellFormed', 'toWellFormed');
  forgetAllBut(Set.prototype, [
    ...['constructor', 'has', 'add', 'delete', 'clear', 'size'],
    ...['entries', 'values', 'keys', 'forEach'],
  ]);
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  forgetAllBut(iterator, ['constructor']);
  forget(globalThis, 'Iterator');
}

/** An engine of its own, which reports whatever nobody catches. */
export function createEngine(report) {
  const context = vm.createContext({});

  const evaluate = (code, filename) => vm.runInContext(code, context, { filename });
  /** Calls a function that is made anew within the engine, and sees nothing of its surroundings. */
  const run = (work, ...args) => evaluate(`(${work})`)(...args);
  run(forgetNews);
  const { Array: List, Error: Fault, JSON: Json, Promise: Later } = run(() => globalThis);

  /** Whatever the app throws at its caller ends it on a phone. */
  function guard(call) {
    try {
      return call();
    } catch (error) {
      report(error?.message ?? String(error), { stack: error?.stack });
    }
  }

  const timers = new Set();
  const timer =
    (start) =>
    (call, delay, ...args) => {
      const id = Number(start(() => guard(() => call(...args)), delay));
      timers.add(id);
      return id;
    };

  const rejected = (reason, promise) => {
    if (promise instanceof Later)
      report(reason?.message ?? String(reason), { stack: reason?.stack });
  };
  process.on('unhandledRejection', rejected);

  return {
    context,
    evaluate,
    run,
    guard,
    setTimer: timer(setTimeout),
    setRepeating: timer(setInterval),
    stopTimer(id) {
      clearTimeout(id);
      timers.delete(id);
    },
    /** Hands over a value of the native side as one of the app's own. */
    take: (value) =>
      value !== null && typeof value === 'object' ? Json.parse(JSON.stringify(value)) : value,
    list: (items) => List.from(items),
    /** A promise of the app's own for something that the native side does. */
    promise: (work) =>
      new Later((resolve, reject) => {
        work().then(
          (value) => guard(() => resolve(value)),
          ({ message, code }) => reject(Object.assign(new Fault(message), { code })),
        );
      }),
    stop() {
      for (const id of timers) clearTimeout(id);
      process.off('unhandledRejection', rejected);
    },
  };
}
