// Makes the Android bundle: everything of the app that a phone build packs, and the notices that its
// libraries ask for.
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { resolveConfig } from 'vite';

const out = 'dist/android';

/** The folder of each package that the bundle holds a file of, by the bundle's source map. */
function findPackages() {
  const map = readdirSync(out, { recursive: true }).find((file) => file.endsWith('.map'));
  const { sources } = JSON.parse(readFileSync(`${out}/${map}`, 'utf8'));
  rmSync(`${out}/${map}`);
  const folders = sources.map((file) => /^.*\/node_modules\/(@[^/]+\/)?[^/]+/.exec(file)?.[0]);
  return [...new Set(folders.filter(Boolean))].sort();
}

function noticeOf(folder) {
  const read = (file) => readFileSync(`.${folder}/${file}`, 'utf8').trim();
  const { name, version, license } = JSON.parse(read('package.json'));
  const text = readdirSync(`.${folder}`).find((file) => /^(licen[cs]e|copying)/i.test(file));
  return `## ${name} - ${version} (${license})\n\n${text ? `${read(text)}\n` : ''}`;
}

// Reading the config checks the settings.
await resolveConfig({}, 'build');

const options = ['-p', 'android', '--output-dir', out, '--source-maps', 'external'];
const run = spawnSync('npx', ['expo', 'export', ...options], {
  stdio: 'inherit',
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
});
if (run.status !== 0) process.exit(run.status ?? 1);
writeFileSync(`${out}/licenses.md`, `# Licenses\n\n${findPackages().map(noticeOf).join('\n')}`);
