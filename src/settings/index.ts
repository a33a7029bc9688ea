import { settings } from './settings';

export { type EndpointKey, settings } from './settings';

/** What this build may do. */
export const environment = {
  environment: settings.environment,
  isAnalyticsEnabled: true,
  isSwahiliEnabled: true,
  isArabicEnabled: true,
};

export const appVersion = { version: '3.36.0', code: '1866' };

export const isProduction = () => environment.environment === 'production';
