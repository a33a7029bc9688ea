import app from '../../app.json';
import { settings } from './settings';

export { type EndpointKey, settings } from './settings';

/** What this build may do. */
export const environment = {
  environment: settings.environment,
  isAnalyticsEnabled: true,
  isSwahiliEnabled: true,
  isArabicEnabled: true,
};

const { version, android } = app.expo;

export const appVersion = { version, code: String(android.versionCode) };

export const isProduction = () => environment.environment === 'production';

/** Switch it on to work with made-up data. */
const isDebug: boolean = false;

declare global {
  /** Gives the debug value only while the debug switch is on. Needs no import. */
  function debugData<Value>(production: Value, debug: Value, isWanted?: boolean): Value;
}

globalThis.debugData = (production, debug, isWanted = true) =>
  isDebug && isWanted ? debug : production;
