import { expo } from '../../app.json';
import { settings } from './settings';

export { type EndpointKey, settings } from './settings';

/** What this build may do. */
export const environment = {
  environment: settings.environment,
  isAnalyticsEnabled: true,
  isSwahiliEnabled: true,
  isArabicEnabled: true,
};

export const appVersion = { version: expo.version, code: String(expo.android.versionCode) };

export const isProduction = () => environment.environment === 'production';
