// npm start: installs when needed, builds, and serves the app with its sandbox at one address.
import { fileURLToPath } from 'node:url';
import { install } from './install.mjs';

install();

const { build, preview } = await import('vite');
const root = fileURLToPath(new URL('..', import.meta.url));
await build({ root, logLevel: 'warn' });
const server = await preview({ root, preview: { port: Number(process.env.PORT) || 4173 } });
// Browsers allow passkeys, which stand in for a fingerprint, on this name alone.
const address = server.resolvedUrls?.local[0]?.replace('127.0.0.1', 'localhost');

console.log(`
  Velmora runs at ${address}

  Demo customer   demo@velmora.test
  Password        Velmora2026
  Any code        123456
  Sandbox         ${address}api/sandbox
`);
