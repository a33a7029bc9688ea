import type { Plugin } from 'vite';

/**
 * Runs in the browser in place of Vite's own helper around each `import()`. A browser remembers a
 * module or a preload that it could not fetch, and never asks for it again. So every file of an
 * import is fetched by itself first, and only what has arrived is imported: from the cache.
 */
const helper = (base: string) => `
const arriving = new Map();
for (const { href, src } of document.querySelectorAll('link, script')) arriving.set(href ?? src);

function showStyle(href) {
  return new Promise((onload, onerror) => {
    document.head.append(
      Object.assign(document.createElement('link'), { rel: 'stylesheet', href, onload, onerror }),
    );
  });
}

async function load(href) {
  const answer = await fetch(href);
  // For a file that it lacks, a host may send the start page.
  const isPage = answer.headers.get('Content-Type')?.startsWith('text/html');
  if (!answer.ok || isPage) throw new Error('HTTP ' + answer.status + ' for ' + href);
  await answer.arrayBuffer();
  if (href.endsWith('.css')) await showStyle(href);
}

function fetchOnce(file) {
  const { href } = new URL(${JSON.stringify(base)} + file, location.origin);
  if (!arriving.has(href)) {
    arriving.set(href, load(href).catch((failure) => {
      arriving.delete(href);
      throw failure;
    }));
  }
  return arriving.get(href);
}

export async function __vitePreload(importNow, files = []) {
  await Promise.all(files.map(fetchOnce));
  try {
    return await importNow();
  } catch (failure) {
    // The browser had to fetch it once more, and remembers that it could not.
    throw Object.assign(failure, { isFinal: true });
  }
}

/** What stands around an import whose own then() was moved inside: that gives a function. */
export const __vitePreloadThunk = async (importNow, files) => (await __vitePreload(importNow, files))();
`;

/** Lets an `import()` that failed be tried again. */
export function importAgain(): Plugin {
  let base = '/';
  return {
    name: 'import-again',
    config: () => ({
      build: {
        modulePreload: {
          // Vite names the files that a module needs, but not a module that needs none.
          resolveDependencies: (file, needed, { hostType }) =>
            hostType === 'js' ? [...new Set([file, ...needed])] : needed,
        },
      },
    }),
    configResolved(config) {
      base = config.base;
    },
    transform: {
      filter: { id: /vite\/preload-helper/ },
      handler: () => ({ code: helper(base), map: null }),
    },
    configurePreviewServer({ middlewares }) {
      middlewares.use((request, response, next) => {
        // Another content has another name.
        if (request.url?.startsWith(`${base}assets/`)) {
          response.setHeader('Cache-Control', 'public, max-age=31536000, immutable');
          // An import names its origin and a fetch doesn't: they would not share what has arrived.
          response.removeHeader('Vary');
        }
        next();
      });
    },
  };
}
