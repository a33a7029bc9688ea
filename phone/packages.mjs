/*
 * Reads the package.json of what is installed in node_modules once, when the module loads, and
 * keeps the parsed contents as one list. Versions are looked up in that list, while source texts
 * are read from disk at each call.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

const installed = join(root, 'node_modules');

/** What the packages say of themselves. */
export const packages = readdirSync(installed)
  .flatMap((name) =>
    name.startsWith('@') ? readdirSync(join(installed, name)).map((own) => `${name}/${own}`) : name,
  )
  .filter((name) => existsSync(join(installed, name, 'package.json')))
  .map((name) => JSON.parse(readFileSync(join(installed, name, 'package.json'), 'utf8')));

/**
 * Throws a TypeError where no package in the list has the name, as find then gives undefined.
 */
export const versionOf = (name) => packages.find((item) => item.name === name).version;

/** The texts of all files of a package's folder whose path fits. */
export function readSources(folder, pattern) {
  const from = join(installed, folder);
  if (!existsSync(from)) return [];
  return readdirSync(from, { recursive: true })
    .filter((path) => pattern.test(path) && !/(^|\/)(node_modules|\w*tests?_*)\//i.test(path))
    .map((path) => ({ path, text: readFileSync(join(from, path), 'utf8') }));
}
