// npm run phone: goes through the app's Android half as customers do, without a phone.
import { preview } from 'vite';
import { buildBundle, placesOf } from './bundle.mjs';
import { root } from './packages.mjs';
import { startPhone } from './phone.mjs';
import { steps } from './steps.mjs';

const server = await preview({ root, build: { outDir: 'public' }, preview: { port: 0 } });
const options = { code: buildBundle(), server: new URL(server.resolvedUrls.local[0]).origin };

/** The components that drew a view, from within to without. */
function componentsOf(node) {
  const names = [];
  for (let fiber = node?.view.instance; fiber; fiber = fiber.return) {
    const { displayName, name, render } = fiber.type ?? {};
    names.push(displayName ?? render?.name ?? name);
  }
  return names.filter((name) => /^[A-Z]/.test(name) && !/^(View|Text|Animated)/.test(name));
}

const describe = ({ screen, message, node, stack }) =>
  [
    `${screen ? `${screen}: ` : ''}${message}`,
    ...componentsOf(node).slice(0, 4),
    ...placesOf(stack).slice(0, 4),
  ].join('\n      ');

let isFine = true;
async function walk([name, step]) {
  const began = Date.now();
  const phones = [];
  const open = async (wish) => {
    phones.push(await startPhone({ ...options, wish }));
    return phones.at(-1);
  };
  const failure = await step(open).then(
    () => [],
    (error) => [{ message: error.message }],
  );
  const faults = [...phones.flatMap((phone) => phone.faults), ...failure];
  for (const phone of phones) phone.stop();
  isFine &&= faults.length === 0;
  const seconds = Math.round((Date.now() - began) / 1000);
  console.log(`${faults.length === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
  for (const fault of faults) console.log(`    ${describe(fault)}`);
}

const wanted = process.argv[2] ?? '';
for (const step of Object.entries(steps)) if (step[0].includes(wanted)) await walk(step);
process.exit(isFine ? 0 : 1);
