// Makes the Android bundle: everything of the app that a phone build packs.
import { spawnSync } from 'node:child_process';
import { resolveConfig } from 'vite';

// Reading the config checks the settings.
await resolveConfig({}, 'build');

const run = spawnSync('npx', ['expo', 'export', '-p', 'android', '--output-dir', 'dist/android'], {
  stdio: 'inherit',
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
});
process.exit(run.status ?? 1);
