// npm run phone: goes through the app's Android half as customers do, without a phone. A word after
// it picks the ways that have it in their name.
import { preview } from 'vite';
import { buildBundle, placesOf } from './bundle.mjs';
import { root } from './packages.mjs';
import { startPhone } from './phone.mjs';
import { steps } from './steps.mjs';

/**
 * Port 0 lets the system pick a free one, so the address is read from the running server.
 */
const server = await preview({ root, build: { outDir: 'public' }, preview: { port: 0 } });
const options = { code: buildBundle(), server: new URL(server.resolvedUrls.local[0]).origin };

const describe = ({ screen, message, components = [], stack }) =>
  [
    `${screen ? `${screen}: ` : ''}${message}`,
    ...components.slice(0, 4),
    ...new Set(placesOf(stack).slice(0, 4)),
  ].join('\n      ');

let isFine = true;
async function walk([name, step]) {
  const began = Date.now();
  const faults = [];
  const phones = [];
  try {
    await step(async (wish, memory) => {
      // The phones of one step share its list of faults. They are noted as well, so that they get
      // stopped even when the step throws halfway.
      const phone = await startPhone({ ...options, wish, faults, memory });
      phones.push(phone);
      return phone;
    });
  } catch (error) {
    faults.push(error);
  }
  for (const phone of phones) phone.stop();
  isFine &&= faults.length === 0;
  const seconds = Math.round((Date.now() - began) / 1000);
  console.log(`${faults.length === 0 ? '✓' : '✗'} ${name} (${seconds} s)`);
  for (const fault of faults) console.log(`    ${describe(fault)}`);
}

const [, , wanted = ''] = process.argv;
const left = Object.entries(steps).filter(([name]) => name.includes(wanted));
async function walkOn() {
  // shift takes the way off the list before the wait begins, so the three walkers below never get
  // the same one.
  while (left.length > 0) await walk(left.shift());
}
await Promise.all([walkOn(), walkOn(), walkOn()]);
// Ends the process although the preview server still listens, and tells a script by the code
// whether anything failed.
process.exit(isFine ? 0 : 1);
