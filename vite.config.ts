import { fileURLToPath } from 'node:url';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { openAnyScreen } from './sandbox/open/plugin.ts';
import { sandbox } from './sandbox/plugin.ts';
import { findBrowser } from './scripts/browser.mjs';
import { compileStylesLate } from './scripts/compileStylesLate.ts';
import { pictures } from './scripts/icons/picturesPlugin.mjs';
import { importAgain } from './scripts/importAgain.ts';
import { importOptionals } from './scripts/importOptionals.ts';
import { passOverHiddenScrolls } from './scripts/passOverHiddenScrolls.ts';
import { patienceMs } from './scripts/patience.mjs';
import { preloadStart } from './scripts/preloadStart.ts';
import { tellLostStart } from './scripts/tellLostStart.ts';
import { findFaults } from './src/settings/findFaults.ts';
import { settings } from './src/settings/settings.ts';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));

const webFirst = ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.jsx', '.json'];

// Some React Native packages ship JSX in .js files and import names that only exist on the phone.
const rolldownOptions = {
  resolve: { extensions: webFirst },
  moduleTypes: { '.js': 'jsx' as const },
  shimMissingExports: true,
  plugins: [passOverHiddenScrolls()],
};

// What the packages' own code gives rise to.
const knownLogs: (string | undefined)[] = ['SHIMMED_EXPORT', 'MODULE_LEVEL_DIRECTIVE', 'EVAL'];

const faults = findFaults(settings);
if (faults.length > 0) {
  console.error(`Settings (src/settings/settings.ts): ${faults.join('; ')}`);
  process.exit(1);
}

export default defineConfig(({ mode }) => {
  const development = mode !== 'production';
  return {
    plugins: [
      importOptionals(),
      openAnyScreen(),
      sandbox(),
      preloadStart(
        '/src/app/toolkit.ts',
        '/src/app/main.tsx',
        '/src/screens/onboarding/OnboardingScreen.tsx',
        {
          signIn: [
            '/src/screens/auth/ChooseAuthTypeScreen.tsx',
            '/src/screens/auth/SignInScreen.tsx',
            '/src/screens/security/CreatePinScreen.tsx',
            '/src/screens/security/StartAskPermissionsScreen.tsx',
            '/src/screens/security/EnableNotificationPermissionsScreen.tsx',
          ],
          home: ['/src/app/AppTabs.tsx'],
          cards: [
            '/src/screens/contests/list/allContestsWidget.tsx',
            '/src/screens/contests/anniversary/anniversaryContestWidget.tsx',
            '/src/screens/giftShop/giftWidget.tsx',
            '/src/screens/bonus111/bonus111Widget.tsx',
            '/src/screens/bonus150/bonus150Widget.tsx',
          ],
          tabs: [
            '/src/screens/payments/PaymentsTabScreen.tsx',
            '/src/app/TraderTabStack.tsx',
            '/src/screens/trade/TraderChooseAccountScreen.tsx',
            '/src/screens/copyTrading/VuzeduvozTab.tsx',
          ],
        },
      ),
      importAgain(),
      tellLostStart(),
      compileStylesLate(),
      pictures(),
    ],
    resolve: {
      alias: [
        { find: /^react-native$/, replacement: 'react-native-web' },
        { find: /^@\//, replacement: `${at('./src')}/` },
        { find: /^@sandbox\//, replacement: `${at('./sandbox')}/` },
      ],
      extensions: webFirst,
    },
    // Else each text of the dictionary would become a variable of its own.
    json: { namedExports: false },
    define: {
      __DEV__: JSON.stringify(development),
      'process.env.EXPO_OS': '"web"',
      'process.env.NODE_ENV': JSON.stringify(development ? 'development' : 'production'),
      global: 'globalThis',
    },
    optimizeDeps: {
      rolldownOptions,
      // What is imported late would be found late, and reload the page.
      include: [
        'react-dom/client',
        'react/jsx-dev-runtime',
        '@amplitude/analytics-react-native',
        'expo-auth-session',
        'html2canvas',
      ],
    },
    build: {
      outDir: 'dist/web',
      target: 'es2022',
      chunkSizeWarningLimit: 2000,
      license: { fileName: 'licenses.md' },
      rolldownOptions: {
        ...rolldownOptions,
        onLog: (level, log, print) => knownLogs.includes(log.code) || print(level, log),
      },
    },
    server: { host: '127.0.0.1' },
    preview: { host: '127.0.0.1' },
    test: {
      silent: 'passed-only',
      projects: [
        {
          extends: true,
          test: {
            name: 'app',
            include: ['src/**/*.test.{ts,tsx}', 'sandbox/**/*.test.ts'],
            setupFiles: ['src/testing/setup.ts'],
            testTimeout: 6 * patienceMs,
            expect: { poll: { timeout: patienceMs } },
            provide: { patienceMs },
            browser: {
              enabled: true,
              headless: true,
              screenshotFailures: false,
              viewport: { width: 390, height: 844 },
              provider: playwright({
                actionTimeout: patienceMs,
                launchOptions: mode === 'test' ? findBrowser() : undefined,
                contextOptions: { locale: 'en-US' },
              }),
              instances: [{ browser: 'chromium' }],
            },
          },
        },
        {
          test: {
            name: 'journeys',
            include: ['journeys/**/*.test.ts'],
            globalSetup: ['journeys/serve.ts'],
            testTimeout: 6 * patienceMs,
            expect: { poll: { timeout: patienceMs } },
            hookTimeout: 120_000,
            // Each drives a browser of its own, against a backend world of its own. They come last.
            maxWorkers: 3,
            sequence: { groupOrder: 1 },
          },
        },
      ],
    },
  };
});
