import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { getMimeType } from 'hono/utils/mime';
import { build, type Plugin, type Rolldown } from 'vite';

const path = '/api/sandbox/open';

/** The app's own page with another start. */
const withOwnStart = (html: string) => html.replace('/index.web.ts', '/sandbox/open/start.ts');

/** Builds the app with that start, and gives the files by their paths. */
async function buildFiles(root: string) {
  const { output } = (await build({
    root,
    logLevel: 'error',
    // Fits whatever NODE_ENV the process runs with, tests included.
    mode: 'development',
    build: { write: false, minify: false },
    plugins: [{ name: 'own-start', transformIndexHtml: { order: 'pre', handler: withOwnStart } }],
  })) as Rolldown.RolldownOutput;
  return new Map(
    output.map((file) => [
      file.fileName === 'index.html' ? path : `/${file.fileName}`,
      file.type === 'chunk' ? file.code : file.source,
    ]),
  );
}

/**
 * Serves the page that opens the app at any screen. Beside a built app it is a build of its own,
 * made when it is first asked for: what customers get holds nothing of it.
 */
export function openAnyScreen(): Plugin {
  return {
    name: 'velmora-open-any-screen',
    configureServer(server) {
      server.middlewares.use(path, async (_request, response) => {
        const html = withOwnStart(await readFile(join(server.config.root, 'index.html'), 'utf8'));
        response.setHeader('Content-Type', 'text/html');
        response.end(await server.transformIndexHtml('/', html));
      });
    },
    configurePreviewServer({ config: { root }, middlewares }) {
      let files: ReturnType<typeof buildFiles> | undefined;
      middlewares.use(async ({ url = '/' }, response, next) => {
        const [name = '/'] = url.split('?');
        if (name === path) files ??= buildFiles(root);
        try {
          const file = (await files)?.get(name);
          if (file === undefined) return next();
          response.setHeader('Content-Type', getMimeType(name) ?? 'text/html');
          // Their names change with them.
          if (name !== path) response.setHeader('Cache-Control', 'max-age=86400');
          response.end(file);
        } catch (error) {
          files = undefined;
          response.statusCode = 500;
          response.end(String(error));
        }
      });
    },
  };
}
