import type { Plugin } from 'vite';

/**
 * Some packages ask for one that may be missing by `require`. All are there, and only what is
 * imported can be left out where nobody uses it: `require` would bring the whole toolkit along.
 */
export function importOptionals(): Plugin {
  return {
    name: 'import-optionals',
    apply: 'build',
    transform: {
      filter: {
        id: /reanimatedWrapper\.js|ScreenFallback\.js|webUtils\.web\.js/,
        code: /require\(/,
      },
      handler(code) {
        const imports: string[] = [];
        const changed = code.replace(/require\(('[^']+')\)/g, (_, name) => {
          imports.push(`import * as optional${imports.length} from ${name};`);
          return `optional${imports.length - 1}`;
        });
        return { code: `${imports.join('')}${changed}`, map: null };
      },
    },
  };
}
