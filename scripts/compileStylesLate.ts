import type { Plugin } from 'vite';

const changes = [
  ['compiledStyles = compileAndInsertReset(', 'compiledStyles = () => compileAndInsertReset('],
  ['compiledStyles = compileAndInsertAtomic(', 'compiledStyles = () => compileAndInsertAtomic('],
  ['var compiledStyle = staticStyleMap.get(style);', 'var compiledStyle = compiledOf(style);'],
] as const;

const compiledOf = `
function compiledOf(style) {
  var compiled = staticStyleMap.get(style);
  if (typeof compiled === 'function') {
    compiled = compiled();
    staticStyleMap.set(style, compiled);
  }
  return compiled;
}`;

/**
 * `StyleSheet.create` turns every style of a module into CSS as soon as the module runs, most of
 * them for views that this start never draws. Here each waits until it is first drawn.
 */
export function compileStylesLate(): Plugin {
  return {
    name: 'compile-styles-late',
    apply: 'build',
    transform: {
      filter: { id: /react-native-web\/dist\/exports\/StyleSheet\/index\.js/ },
      handler(code) {
        for (const [eager, late] of changes) {
          if (!code.includes(eager)) throw new Error(`react-native-web has changed: no "${eager}"`);
          code = code.replace(eager, late);
        }
        return { code: code + compiledOf, map: null };
      },
    },
  };
}
