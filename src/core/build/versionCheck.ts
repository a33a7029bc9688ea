import { api } from '@/core/api/Api';
import { waitInternet } from '@/core/api/network';
import { translate } from '@/localization/i18n';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { type AlertButton, alert } from '@/platform/alert';
import { log } from '@/platform/log';
import { appVersion } from '@/settings';
import { storeLinks } from './storeAdapter';

export const getPackageVersion = () => appVersion.version;

export const getSettingsVersion = () => `${appVersion.version}(${appVersion.code})`;

/** Opens this app's page in the store it came from. */
export const openInStore = () => storeLinks.openDetails(AppModuleManager.packageName);

const askToUpdate = (...others: AlertButton[]) =>
  alert.alert({
    title: 'Attention: Update Required',
    message:
      'We have released a new version of our application with significant improvements and security fixes. To continue using our app, you must update to the latest version immediately.',
    buttons: [{ text: 'Open store', style: 'default', id: 'update' }, ...others],
    isButtonRequired: true,
  });

/** Major and minor number; a part without digits is NaN and compares with nothing. */
const numbersOf = (version: string) =>
  version.split('.').map((part) => Number.parseInt(part, 10)) as [number, number?];

/** Tells whether the start-up may go on. A new major version stops it once the store has opened. */
export async function appVersionChecker(newestVersion = waitInternet().then(api.checkVersion)) {
  const current = await newestVersion;
  log('[AppVersionChecker.response]', current);
  if (current.type === 'error' || !current.data) return true;
  const [major, minor = Number.NaN] = numbersOf(appVersion.version);
  const [newestMajor, newestMinor = Number.NaN] = numbersOf(current.data);
  if (newestMajor > major) {
    await askToUpdate();
    const isOpened = await openInStore();
    log('[AppVersionChecker.==]', isOpened);
    return !isOpened;
  }
  if (newestMajor === major && newestMinor > minor) {
    const answer = await askToUpdate({
      text: translate('cancel'),
      style: 'destructive',
      id: 'cancel',
    });
    if (answer === 'update') await openInStore();
  }
  return true;
}
