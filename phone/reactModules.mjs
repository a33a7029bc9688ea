// React Native's native modules: what they know stands in the descriptions for its code generator.
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { packages, readSources } from './packages.mjs';

const require = createRequire(import.meta.url);
const { FlowParser } = require('@react-native/codegen/lib/parsers/flow/parser');
const { TypeScriptParser } = require('@react-native/codegen/lib/parsers/typescript/parser');
/**
 * The keys are the file endings that the pattern below captures, so the ending picks the parser.
 */
const parsers = { js: new FlowParser(), ts: new TypeScriptParser() };

/** Descriptions that Android has a module for: others belong to iPhones. */
const onAndroid = new Set(
  readSources('react-native/ReactAndroid/src/main/java', /\.(kt|java)$/).flatMap(
    ({ text }) => text.match(/\bNative\w+(?=Spec\b)/g) ?? [],
  ),
);

/**
 * Keyed by the module name that the parser finds in the source, not by the file's. A later
 * description of the same name replaces an earlier one.
 */
const described = {};
for (const { name, codegenConfig } of packages) {
  if (!codegenConfig) continue;
  const isCore = name === 'react-native';
  const folder = join(name, isCore ? 'src/private' : codegenConfig.jsSrcsDir);
  for (const { path, text } of readSources(folder, /\bNative\w+\.(js|ts)$/)) {
    const [, file, language] = /(\w+)\.(js|ts)$/.exec(path);
    // Checked before parsing, so a file that merely has a fitting name never reaches the parser.
    // Only React Native's own descriptions are held against the Android sources.
    if (!text.includes('TurboModuleRegistry') || (isCore && !onAndroid.has(file))) continue;
    for (const module of Object.values(parsers[language].parseString(text, path).modules))
      if (module.type === 'NativeModule') described[module.moduleName] = module;
  }
}

/**
 * A type that is missing here, such as a union, has no kind, so refusalOf lets its value pass.
 */
const kinds = {
  ArrayTypeAnnotation: 'array',
  BooleanTypeAnnotation: 'boolean',
  DoubleTypeAnnotation: 'number',
  FloatTypeAnnotation: 'number',
  FunctionTypeAnnotation: 'function',
  GenericObjectTypeAnnotation: 'object',
  Int32TypeAnnotation: 'number',
  NumberTypeAnnotation: 'number',
  ObjectTypeAnnotation: 'object',
  StringTypeAnnotation: 'string',
};
const kindOf = (value) => (Array.isArray(value) ? 'array' : value === null ? 'null' : typeof value);
/**
 * What a call gives back where no answer is written, by kind. A void result has no kind and stays
 * undefined.
 */
const empty = { array: [], boolean: false, number: 0, object: {}, string: '' };

/** Why the phone would refuse the value; nothing where it takes it. */
function refusalOf(value, type, aliases, path) {
  if (type.type === 'TypeAliasTypeAnnotation')
    return refusalOf(value, aliases[type.name], aliases, path);
  if (type.type === 'NullableTypeAnnotation')
    return value == null ? undefined : refusalOf(value, type.typeAnnotation, aliases, path);
  const kind = kinds[type.type];
  if (kind && kind !== kindOf(value)) return `${path} is ${kindOf(value)}, not ${kind}`;
  // The paths grow on the way down, as in items[2].title. An optional property is skipped only
  // when it is undefined: null in it is still checked.
  const parts =
    kind === 'array'
      ? value.map((item, index) => [item, type.elementType, `${path}[${index}]`])
      : (type.properties ?? [])
          .filter(({ name, optional }) => !optional || value[name] !== undefined)
          .map(({ name, typeAnnotation }) => [value[name], typeAnnotation, `${path}.${name}`]);
  for (const [item, itemType, itemPath] of parts) {
    const refusal = itemType && refusalOf(item, itemType, aliases, itemPath);
    if (refusal) return refusal;
  }
  return undefined;
}

/** The modules by name, each with the functions that it has on Android, which give these answers. */
export function createReactModules({ engine, answers, report, calls }) {
  const build = (name, { aliasMap, spec }) => {
    const module = engine.take({});
    const given = answers[name] ?? {};
    const known = spec.methods.map((method) => method.name);
    // An answer for a method that the description doesn't have throws when the module is first
    // asked for, so answers can't outlive an upgrade of the package unnoticed.
    const unknown = Object.keys(given).find((key) => !known.includes(key));
    if (unknown) throw new Error(`The native module ${name} has no ${unknown} any more.`);

    for (const { name: method, typeAnnotation } of spec.methods) {
      // A nullable method wraps its function type once more.
      const { params, returnTypeAnnotation: result } =
        typeAnnotation.typeAnnotation ?? typeAnnotation;
      module[method] = (...args) => {
        // Noted before the check and the answer, so a refused or failing call can be found too.
        calls.push([`${name}.${method}`, ...args]);
        for (const [index, { name: param, optional, typeAnnotation: type }] of params.entries()) {
          if (optional && args[index] === undefined) continue;
          const refusal = refusalOf(args[index], type, aliasMap, param);
          // Only reported: the call is still answered.
          if (refusal) report(`${name}.${method} refuses its call: ${refusal}`, new Error());
        }
        // Called later on purpose: within the async function below, an answer that throws fails
        // the promise and not the call itself.
        const answer = () => given[method]?.(...args);
        if (result.type === 'PromiseTypeAnnotation')
          return engine.promise(async () => engine.take(await answer()));
        // Only null and undefined fall back to the empty value; false, 0 and an empty text stand
        // as answers.
        return engine.take(answer() ?? empty[kinds[result.type]]);
      };
    }
    // The app can subscribe and unsubscribe, but no event comes this way.
    for (const { name: event } of spec.eventEmitters) module[event] = () => ({ remove() {} });
    return module;
  };
  const built = {};
  // Built on first use and then kept, so a name gives the same object each time; a name without a
  // description gives null.
  return (name) => {
    if (name in described) built[name] ??= build(name, described[name]);
    return built[name] ?? null;
  };
}
