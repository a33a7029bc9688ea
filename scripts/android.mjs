// Makes the Android bundle: everything of the app that a phone build packs.
import { spawnSync } from 'node:child_process';
import { createServer } from 'vite';

// Loading the config checks the settings.
const vite = await createServer({ server: { middlewareMode: true }, appType: 'custom' });
await vite.close();

const run = spawnSync('npx', ['expo', 'export', '-p', 'android', '--output-dir', 'dist/android'], {
  stdio: 'inherit',
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' },
});
process.exit(run.status ?? 1);
