// Finds the browser that runs the tests: a setting, one on PATH, or the one an npm package carries.
import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

function onPath() {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      const file = join(folder, name);
      try {
        accessSync(file, constants.X_OK);
        return file;
      } catch {}
    }
  }
}

function carried() {
  const folder = fileURLToPath(new URL('../node_modules/.cache/browser', import.meta.url));
  mkdirSync(folder, { recursive: true });
  const env = { ...process.env, TMPDIR: folder, AWS_EXECUTION_ENV: 'nodejs20.x' };
  // The package's own settings look for its fonts elsewhere: without any, texts have no width.
  const fontSettings = join(folder, 'fonts.conf');
  if (!existsSync(fontSettings)) {
    const unpack = "import c from '@sparticuz/chromium'; await c.executablePath();";
    execFileSync(process.execPath, ['--input-type=module', '-e', unpack], {
      env,
      cwd: fileURLToPath(new URL('..', import.meta.url)),
      stdio: ['ignore', 'ignore', 'inherit'],
    });
    const places = `<dir>${folder}/fonts</dir><cachedir>${folder}/font-cache</cachedir>`;
    writeFileSync(fontSettings, `<fontconfig>${places}</fontconfig>`);
  }
  const libraries = [join(folder, 'al2023', 'lib'), process.env.LD_LIBRARY_PATH].filter(Boolean);
  return {
    executablePath: join(folder, 'chromium'),
    env: {
      ...process.env,
      LD_LIBRARY_PATH: libraries.join(':'),
      FONTCONFIG_FILE: fontSettings,
    },
  };
}

/**
 * Launch options for Playwright. The browser runs in UTC by its environment, since a test can't
 * change a time zone that Playwright has set.
 */
export function findBrowser() {
  const executablePath = process.env.VELMORA_BROWSER || onPath();
  const options = executablePath ? { executablePath, env: process.env } : carried();
  return { ...options, env: { ...options.env, TZ: 'UTC' } };
}
