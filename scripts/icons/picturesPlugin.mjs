import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { pictureFiles } from './pictureFiles.mjs';

const flagFolder = fileURLToPath(
  new URL('../../node_modules/circle-flags/flags/', import.meta.url),
);

const flagFiles = () =>
  readdirSync(flagFolder)
    .filter((file) => /^[a-z]{2}\.svg$/.test(file))
    .map((file) => ({ address: `flags/${file}`, path: flagFolder + file }));

const files = () => [
  ...pictureFiles().map(({ name, path }) => ({ address: `pictures/${name}.webp`, path })),
  ...flagFiles(),
];

const types = { webp: 'image/webp', svg: 'image/svg+xml' };

/**
 * Vite plugin: serves each picture as `/pictures/<name>.webp` and each flag as `/flags/<country>.svg`.
 * The app makes the address from the name, so no table of addresses travels with its first screen.
 */
export function pictures() {
  return {
    name: 'pictures',
    configureServer(server) {
      server.middlewares.use((request, response, next) => {
        const asked = request.url?.match(/^\/((?:pictures|flags)\/\w+\.(webp|svg))/);
        const file = asked && files().find(({ address }) => address === asked[1]);
        if (!file) return next();
        response.setHeader('Content-Type', types[asked[2]]);
        response.end(readFileSync(file.path));
      });
    },
    generateBundle() {
      for (const { address, path } of files()) {
        this.emitFile({ type: 'asset', fileName: address, source: readFileSync(path) });
      }
    },
  };
}
