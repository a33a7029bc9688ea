import { build, preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    /** Where the built app and its sandbox are served. */
    address: string;
  }
}

const settings = {
  mode: 'production',
  logLevel: 'error',
  build: { outDir: 'dist/journeys' },
} as const;

/** Builds the app once and serves it to every journey. */
export default async function serve(project: TestProject) {
  // The test runner's own value would bring React's development build.
  process.env.NODE_ENV = 'production';
  await build(settings);
  process.env.NODE_ENV = 'test';
  const server = await preview({ ...settings, preview: { port: 5300 } });
  const address = server.resolvedUrls?.local[0];
  if (!address) throw new Error('The built app is not served');
  project.provide('address', address);
  return () => server.close();
}
