import { readFileSync } from 'node:fs';
import { pictureFiles } from './pictureFiles.mjs';

/**
 * Vite plugin: serves each picture as `/pictures/<name>.webp`. The app makes the address from the
 * name, so no table of 442 addresses travels with its first screen.
 */
export function pictures() {
  return {
    name: 'pictures',
    configureServer(server) {
      server.middlewares.use('/pictures', (request, response, next) => {
        const asked = request.url?.match(/^\/(\w+)\.webp/)?.[1];
        const file = asked && pictureFiles().find(({ name }) => name === asked);
        if (!file) return next();
        response.setHeader('Content-Type', 'image/webp');
        response.end(readFileSync(file.path));
      });
    },
    generateBundle() {
      for (const { name, path } of pictureFiles()) {
        this.emitFile({
          type: 'asset',
          fileName: `pictures/${name}.webp`,
          source: readFileSync(path),
        });
      }
    },
  };
}
