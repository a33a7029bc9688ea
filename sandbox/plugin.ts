import { getRequestListener } from '@hono/node-server';
import type { Connect, Plugin } from 'vite';
import { app } from './app.ts';
import { cabinet, isCabinetPage } from './outside/cabinet.ts';

const options = { overrideGlobalObjects: false };
const backend = getRequestListener(app.fetch, options);
const cabinetPages = getRequestListener(cabinet.fetch, options);

const middleware: Connect.NextHandleFunction = (request, response, next) => {
  if (request.url?.startsWith('/api/')) backend(request, response);
  else if (isCabinetPage(request)) cabinetPages(request, response);
  else next();
};

/** Serves the sandbox beside the app: in development, in previews of a build and in tests. */
export function sandbox(): Plugin {
  return {
    name: 'velmora-sandbox',
    configureServer: ({ middlewares }) => {
      middlewares.use(middleware);
    },
    configurePreviewServer: ({ middlewares }) => {
      middlewares.use(middleware);
    },
  };
}
