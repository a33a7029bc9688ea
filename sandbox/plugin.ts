import { getRequestListener } from '@hono/node-server';
import type { Connect, Plugin } from 'vite';
import { app } from './app.ts';

const listener = getRequestListener(app.fetch, { overrideGlobalObjects: false });

const middleware: Connect.NextHandleFunction = (request, response, next) => {
  if (request.url?.startsWith('/api/')) listener(request, response);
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
