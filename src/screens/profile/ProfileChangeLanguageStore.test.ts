import { beforeEach, expect, test, vi } from 'vitest';
import { appState } from '@/core/session/appState';
import { currentLanguage, setDefaultLanguage } from '@/localization/i18n';
import { supportedLocales } from '@/localization/supportedLocales';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { alert } from '@/platform/alert';
import { pushDevice } from '@/platform/pushService';
import { layout, restartApp } from '@/platform/restart';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { ProfileChangeLanguageStore } from './ProfileChangeLanguageStore';

vi.mock('@/platform/restart', { spy: true });

const restart = vi.mocked(restartApp);
const item = (changeCode: string, code = changeCode.slice(0, 2)) => ({
  code,
  changeCode,
  displayName: changeCode,
  name: '',
});

const [english, spanish, portuguese] = [item('en_US'), item('es_ES'), item('pt_PT')];
const indonesian = item('id_ID', 'in');

const offer = (...items: ReturnType<typeof item>[]) =>
  vi.spyOn(AppModuleManager, 'availableLocales').mockResolvedValue(items);

const changeLanguage = { method: 'PUT', path: '/user/v1/change-language' };

beforeEach(async () => {
  restart.mockClear().mockImplementation(() => {});
  appState.setLanguage('en');
  await setDefaultLanguage();
});

test('offers the locales of the phone that the app has, English first', async () => {
  const store = new ProfileChangeLanguageStore(appState);
  offer(spanish, item('pt_BR'), english, item('en_GB'), english, indonesian, item('in_ID'));
  await store.setup();
  expect(store.items.map((one) => one.changeCode)).toEqual(['en_US', 'es_ES', 'id_ID', 'in_ID']);
  expect(store.code).toEqual(english);
});

test('every language of the app can be chosen on this device', async () => {
  const store = new ProfileChangeLanguageStore(appState);
  await store.setup();
  const codes = store.items.map(({ code }) => code);
  expect(codes[0]).toBe('en');
  expect(codes.sort().join()).toBe('ar,en,es,fr,id,ja,ms,pt,sw,th,uz,vi');

  appState.setLanguage('in');
  await store.setup();
  expect(store.code?.displayName).toBe('Bahasa Indonesia');
});

test('restarts after the sheet has closed, and only for another direction', async () => {
  const store = new ProfileChangeLanguageStore(appState);
  const setRtl = vi.spyOn(layout, 'setRtl');
  store.setNewLanguage(spanish);
  await store.restartIfPending();
  expect(restart).not.toHaveBeenCalled();

  await store.setNewLanguage(item('ar_AE'));
  await expect.poll(currentLanguage).toBe('ar');
  expect(appState.getLanguage()).toBe('ar');
  expect(setRtl).toHaveBeenLastCalledWith(true);
  expect(restart).not.toHaveBeenCalled();
  await Promise.all([store.restartIfPending(), store.restartIfPending()]);
  expect(restart).toHaveBeenCalledOnce();
  expect(appState.getBoolean('restartsItself')).toBe(true);

  store.setNewLanguage(item('ar_AE'));
  store.setNewLanguage(english);
  await store.restartIfPending();
  expect(setRtl).toHaveBeenLastCalledWith(false);
  expect(restart).toHaveBeenCalledOnce();
});

test('a language whose texts do not come is taken once the line is back', async () => {
  const store = new ProfileChangeLanguageStore(appState);
  const load = vi.spyOn(supportedLocales, 'es').mockRejectedValue(new Error('no line'));
  await sandbox.set({ isOffline: true });
  const choice = store.setNewLanguage(spanish);
  await shownAlert();
  expect(appState.getLanguage()).toBe('en');
  load.mockRestore();
  await sandbox.set({ isOffline: false });
  await pressAlert('try');
  await choice;
  expect(appState.getLanguage()).toBe('es');
  await expect.poll(currentLanguage).toBe('es');
});

test('offers for messages what the backend has for this product', async () => {
  const languages = ['en', 'en', 'id', 'pt'];
  const items = [
    { product: 'other', languages: ['es'] },
    { product: 'velmora', languages },
  ];
  await sandbox.script({
    method: 'GET',
    path: '/dictionary/v1/languages-by-products',
    status: 200,
    body: { items },
  });
  appState.setCommunicationLanguage('id');
  const store = new ProfileChangeLanguageStore(appState);
  offer(indonesian, spanish, portuguese, english, item('en_GB'));
  await store.setupCommunicationLanguage();
  expect(store.items).toEqual([english, indonesian, portuguese]);
  expect(store.code).toEqual(indonesian);
});

test('a language for messages applies at once and goes back when it is refused', async () => {
  const show = vi.spyOn(alert, 'alert').mockResolvedValue(undefined);
  const store = new ProfileChangeLanguageStore(appState);
  offer(english, indonesian, portuguese);
  appState.setCommunicationLanguage('en');
  await store.setupCommunicationLanguage();
  const shown = () => [store.code?.code, appState.getCommunicationLanguage(), pushDevice.lang];

  await sandbox.script({ ...changeLanguage, status: 200 });
  const accepted = store.setNewCommunicationLanguage(indonesian);
  expect(shown()).toEqual(['in', 'in', 'in']);
  await accepted;
  const [request] = await sandbox.requests(changeLanguage.path);
  expect(request?.body).toEqual({ language: 'id' });

  await sandbox.script({ ...changeLanguage, status: 422 });
  const refused = store.setNewCommunicationLanguage(portuguese);
  expect(shown()).toEqual(['pt', 'pt', 'pt']);
  await refused;
  expect(shown()).toEqual(['in', 'in', 'in']);
  expect(show).toHaveBeenCalledOnce();
});

test('a late refusal leaves a newer choice alone', async () => {
  const store = new ProfileChangeLanguageStore(appState);
  await sandbox.script({ ...changeLanguage, status: 422, times: 1, held: 'first' });
  const refused = store.setNewCommunicationLanguage(portuguese);
  await expect.poll(() => sandbox.requests(changeLanguage.path)).toHaveLength(1);
  await sandbox.script({ ...changeLanguage, status: 200 });
  await store.setNewCommunicationLanguage(spanish);
  await sandbox.release('first');
  await refused;
  expect(store.code).toEqual(spanish);
  expect(appState.getCommunicationLanguage()).toBe('es');
});
