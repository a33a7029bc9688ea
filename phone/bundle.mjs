// The app's Android bundle with a start of its own, as text.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';
import { root } from './packages.mjs';

const folder = join(root, 'node_modules/.cache/phone');
const file = join(folder, 'app.js');

// Stands where Expo looks for the compiler of Hermes, and keeps what that would be given. All else is
// as in `npm run build:android`: what that has made of each source file isn't made again.
const compiler = `#!/bin/sh
cp "$4" '${file}'
cp "$4.map" '${file}.map'
echo > "$3"
echo '{"version":3,"sources":[],"names":[],"mappings":""}' > "$3.map"
`;

const env = {
  ...process.env,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  CI: '1',
  REACT_NATIVE_OVERRIDE_HERMES_DIR: folder,
};

export function buildBundle() {
  mkdirSync(join(folder, 'build/bin'), { recursive: true });
  writeFileSync(join(folder, 'build/bin/hermesc'), compiler, { mode: 0o755 });
  const run = spawnSync(
    'npx',
    [
      ...['expo', 'export:embed', '--platform', 'android', '--dev', 'false', '--bytecode'],
      ...['--entry-file', 'phone/entry.ts', '--bundle-output', join(folder, 'compiled')],
      ...['--sourcemap-output', join(folder, 'compiled.map')],
    ],
    { cwd: root, encoding: 'utf8', env },
  );
  if (run.status !== 0) throw new Error(run.stderr);
  return readFileSync(file, 'utf8');
}

let map;

/** The lines of the app's own code that a stack leads through. */
export function placesOf(stack = '') {
  map ??= new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')));
  return [...stack.matchAll(/app\.js:(\d+):(\d+)/g)]
    .map(([, line, column]) => map.findEntry(line - 1, column - 1))
    .filter(({ originalSource: source }) => /^\/(src|sandbox)/.test(source))
    .map(({ originalSource, originalLine }) => `${originalSource.slice(1)}:${originalLine + 1}`);
}
