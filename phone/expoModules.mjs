// Expo's native modules: what they know stands in the Kotlin sources of their packages.
import { join } from 'node:path';
import { packages, readSources } from './packages.mjs';

/** From the first brace after `start` to where it closes. */
function blockAt(text, start) {
  // When no brace follows, indexOf gives -1, the loop does not start and the result is empty. From
  // 'a { b { } } c' comes '{ b { } }', as the depth is back at 0 with the second closing brace.
  const from = text.indexOf('{', start);
  let depth = 0;
  for (let at = from; at >= 0 && at < text.length; at++) {
    if (text[at] === '{') depth += 1;
    if (text[at] === '}') depth -= 1;
    if (depth === 0) return text.slice(from, at + 1);
  }
  return '';
}

/** The names that a text gives to what it defines by such calls. */
function namesIn(text, call) {
  // The word boundary keeps the kinds apart: a search for Function finds Function("open") but not
  // AsyncFunction("open") or StaticFunction("open"). The name may stand on the next line.
  const named = new RegExp(`\\b${call}(?:WithoutArgs)?(?:<[^(]*>)?\\(\\s*"(\\w+)"`, 'g');
  return [...text.matchAll(named)].map(([, name]) => name);
}

function describe(text, constants) {
  let own = blockAt(text, text.search(/ModuleDefinition\s*\{/));
  // The name is either quoted in place or given as a constant, which the last step looks up in
  // `constants`.
  const [, quoted, constant] = /\bName\((?:"(\w+)"|(\w+))\)/.exec(own) ?? [];
  const classes = {};
  // What stands within a class or a view is no function of the module itself.
  const inner = /\b(Class|View)(?:<\w+>)?\((?:"(\w+)"(?:, )?)?(?:(\w+)::class)?\)/g;
  // matchAll goes on reading the text as it was at the start, so cutting blocks out of `own`
  // within the loop does not disturb it.
  for (const [opening, kind, name, type] of own.matchAll(inner)) {
    const block = blockAt(own, own.indexOf(opening));
    // With the block gone, its functions are not counted as the module's own below. Those of a
    // class are kept apart, those of a view are dropped.
    own = own.replace(block, '');
    if (kind === 'Class')
      classes[name ?? type] = {
        functions: [...namesIn(block, 'Function'), ...namesIn(block, 'AsyncFunction')],
        statics: [...namesIn(block, 'StaticFunction'), ...namesIn(block, 'StaticAsyncFunction')],
      };
  }
  return {
    name: quoted ?? constants[constant],
    classes,
    functions: namesIn(own, 'Function'),
    promises: namesIn(own, 'AsyncFunction'),
  };
}

/**
 * This is filled once when the module loads, and every call of createExpo reads from it.
 */
const described = {};
for (const { name } of packages) {
  if (!name.startsWith('expo')) continue;
  const texts = readSources(join(name, 'android'), /\.kt$/).map(({ text }) => text);
  // The constants are gathered from all sources of the package first, since the one that names a
  // module may stand in another file than its definition.
  const constants = Object.fromEntries(
    texts.flatMap((text) =>
      [...text.matchAll(/\bval (\w+)(?:: String)? = "([^"]+)"/g)].map((match) => match.slice(1)),
    ),
  );
  for (const text of texts) {
    if (!/ModuleDefinition\s*\{/.test(text)) continue;
    const module = describe(text, constants);
    described[module.name] = module;
  }
}

/** Runs within the engine. */
function createClasses() {
  class EventEmitter {
    #handlers = new Map();
    addListener(name, handler) {
      // As the handlers form a Set, one that is added twice under a name is called once and gone
      // after one removal.
      if (!this.#handlers.has(name)) this.#handlers.set(name, new Set());
      this.#handlers.get(name).add(handler);
      return { remove: () => this.removeListener(name, handler) };
    }
    removeListener(name, handler) {
      this.#handlers.get(name)?.delete(handler);
    }
    removeAllListeners(name) {
      this.#handlers.delete(name);
    }
    emit(name, ...args) {
      // The loop runs over the live Set: a handler removed during the call and not yet reached is
      // skipped, and one added meanwhile is called too.
      for (const handler of this.#handlers.get(name) ?? []) handler(...args);
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}
  return { EventEmitter, NativeModule, SharedObject, SharedRef };
}

/** Runs within the engine: the app's own classes inherit from those of its modules. */
function createClass(Base, functions, statics, call) {
  class Native extends Base {}
  // A plain function is needed here, as an arrow function would not see the instance as `this`.
  for (const name of functions)
    Native.prototype[name] = function (...args) {
      return call(name, args, this);
    };
  for (const name of statics) Native[name] = (...args) => call(name, args);
  return Native;
}

/** What Expo's native part puts into the engine; its modules give these answers. */
export function createExpo({ engine, answers, report, calls }) {
  // One set of classes serves all modules of this engine, so `instanceof` holds both for the app
  // and for `take` below.
  const classes = engine.run(createClasses);

  // The description says which functions exist and `answers` says what they give. A function
  // without an answer can still be called and gives undefined.
  const build = ({ name, functions, promises, classes: own }) => {
    const given = answers[name] ?? {};
    const known = [
      ...[...functions, ...promises, ...Object.keys(own)],
      ...Object.entries(own).flatMap(([key, { functions: methods }]) =>
        methods.map((method) => `${key}.${method}`),
      ),
    ];
    // Plain values such as a directory pass unchecked, because the description lists functions and
    // classes but no constants.
    const isUnknown = (key) => typeof given[key] === 'function' && !known.includes(key);
    const unknown = Object.keys(given).find(isUnknown);
    if (unknown) throw new Error(`The native module ${name} has no ${unknown} any more.`);

    // The answers go in first for the sake of their plain values. The wrapped functions and
    // classes below then take the place of the raw ones.
    const module = Object.assign(new classes.NativeModule(), given, { ViewPrototypes: {} });
    const call = (path, args) => {
      calls.push([`${name}.${path}`, ...args]);
      return given[path]?.apply(module, args);
    };
    // A shared object must pass as it is, since engine.take copies through JSON and would strip
    // its class and methods.
    const take = (answer) =>
      answer instanceof classes.SharedObject ? answer : engine.take(answer);
    for (const key of functions) module[key] = (...args) => take(call(key, args));
    // The async wrapper turns an error thrown by an answer into a rejection, which engine.promise
    // makes anew as an error of the app's own.
    for (const key of promises)
      module[key] = (...args) => engine.promise(async () => take(await call(key, args)));
    // An answer under the name of a class is called with the base class and returns the finished
    // class, as the network does. Otherwise one is made whose methods lead to answers such as
    // 'Context.renderAsync', and their results go back without `take`.
    for (const [key, { functions: methods, statics }] of Object.entries(own))
      module[key] =
        given[key]?.(classes.SharedObject) ??
        engine.run(createClass, classes.SharedObject, methods, statics, (method, args) =>
          call(`${key}.${method}`, args),
        );
    return module;
  };

  const built = {};
  const modules = new Proxy(
    {},
    {
      // A module is built when it is first asked for, so an outdated answer throws at that point.
      // A name without a description gives undefined.
      get(_, name) {
        if (name in described) built[name] ??= build(described[name]);
        return built[name];
      },
    },
  );
  return {
    ...classes,
    modules,
    reloadAppAsync: () => void calls.push(['reloadAppAsync']),
    getViewConfig(name) {
      if (!described[name]) report(`Expo has no native view of ${name}`);
      return engine.take({ validAttributes: {}, directEventTypes: {} });
    },
  };
}
