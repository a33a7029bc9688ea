// npm run books: a customer moves money for 10,000 steps over a bad line, and the books must balance.
import { spawnSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';

const { values } = parseArgs({
  options: {
    steps: { type: 'string', default: '10000' },
    // That of a failure plays it again.
    seed: { type: 'string', default: String(Math.floor(Math.random() * 1e9)) },
  },
});
console.log(`Seed ${values.seed}`);
const vitest = fileURLToPath(new URL('../node_modules/vitest/vitest.mjs', import.meta.url));
const run = spawnSync(process.execPath, [vitest, 'run', '--project', 'app', 'src/testing/books'], {
  cwd: fileURLToPath(new URL('..', import.meta.url)),
  env: { ...process.env, VITE_BOOKS_STEPS: values.steps, VITE_BOOKS_SEED: values.seed },
  stdio: 'inherit',
});
process.exit(run.status ?? 1);
