import {
  actualEndpoint,
  appEndpoints,
  currentEndpointKey,
  setEndpoint,
} from '@/core/api/endpoints';
import { authStore } from '@/core/auth/authStore';
import { countryStore } from '@/core/countries/countryStore';
import { type SheetAlertButton, sheetAlert } from '@/platform/alert';
import { toastPresenter } from '@/platform/toast';
import { settings } from '@/settings';
import { getSettingsVersion } from './versionCheck';

const cancel: SheetAlertButton = { text: 'Cancel', style: 'cancel' };

/** Lets a tester switch the backend environment. */
export async function openChooseEndpoint() {
  const active = currentEndpointKey();
  const buttons = Object.entries(appEndpoints).map(([id, { api }]) => ({
    id,
    text: id === active ? `+| ${api}` : api,
  }));
  const key = await sheetAlert.show({ buttons: [...buttons, cancel] });
  if (!key || !setEndpoint(key)) return;
  toastPresenter({ props: { title: 'Endpoint changed', message: actualEndpoint() } });
  await countryStore.fetchCountries();
}

/** Lets a tester fill the sign-in form. */
export async function openChooseTestAccount() {
  const buttons = settings.testAccounts.map((account) => {
    const [email = '', , label] = account.split('|');
    return { id: account, text: label || email };
  });
  const account = await sheetAlert.show({
    message: { text: `build ${getSettingsVersion()}` },
    buttons: [...buttons, cancel],
  });
  if (!account) return;
  const [email = '', password] = account.split('|');
  authStore.setEmail(email);
  authStore.setPassword(password);
}
