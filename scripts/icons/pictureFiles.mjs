import { readdirSync } from 'node:fs';
import { basename, relative, sep } from 'node:path';
import { fileURLToPath } from 'node:url';

export const iconsFolder = fileURLToPath(new URL('../../src/icons/', import.meta.url));

/**
 * The pictures under `src/icons`, by name. A picture is named after its file, with an underscore
 * and the small letter in place of every capital.
 */
export function pictureFiles() {
  return readdirSync(iconsFolder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile() && entry.name.endsWith('.webp'))
    .map((entry) => {
      const path = `${entry.parentPath}${sep}${entry.name}`;
      return {
        name: basename(entry.name, '.webp').replace(
          /[A-Z]/g,
          (letter) => `_${letter.toLowerCase()}`,
        ),
        path,
        from: `./${relative(iconsFolder, path).replaceAll(sep, '/')}`,
      };
    })
    .sort((a, b) => (a.name < b.name ? -1 : 1));
}
