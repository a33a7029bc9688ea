// npm test: installs when needed, finds or unpacks a browser, and runs every test.
import { spawnSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { install } from './install.mjs';

install();

const root = fileURLToPath(new URL('..', import.meta.url));
const vitest = fileURLToPath(new URL('../node_modules/vitest/vitest.mjs', import.meta.url));
const wanted = process.argv.slice(2);
const run = spawnSync(process.execPath, [vitest, 'run', ...wanted], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, VELMORA_ALL_TESTS: wanted.length > 0 ? '' : 'yes' },
});
process.exit(run.status ?? 1);
