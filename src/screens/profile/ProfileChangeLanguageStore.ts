import { makeAutoObservable } from 'mobx';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { waitInternetAtStartup } from '@/core/api/network';
import { noteChange } from '@/core/loading/changes';
import { createNewest } from '@/core/loading/newest';
import { whileCovered } from '@/core/loading/whileCovered';
import { setPushWooshLanguage } from '@/core/push/pushRegistration';
import { httpError } from '@/core/reporting/errors';
import type { AppStateStore } from '@/core/session/appState';
import { appDirection, isRtlLanguage } from '@/localization/direction';
import { applyLayoutDirection, changeLanguage, fetchTexts } from '@/localization/i18n';
import { finNativeLanguageByCode, supportedNativeLanguages } from '@/localization/nativeLanguages';
import { normalizeLang } from '@/localization/syncCrowdinOta';
import { AppModuleManager } from '@/platform/AppModuleManager';
import type { LanguageItem } from '@/platform/locales';
import { log } from '@/platform/log';
import { restartApp } from '@/platform/restart';

/** One locale for each of the codes, in the phone's order. */
function localesFor(codes: readonly string[], locales: LanguageItem[]) {
  const left = [...codes];
  return locales.filter(({ changeCode }) => {
    const at = left.findIndex((code) => changeCode.startsWith(code));
    if (at >= 0) left.splice(at, 1);
    return at >= 0;
  });
}

/** Whether the locale is the stored one: phones have stored Indonesian under its old code too. */
const isStored = ({ code }: LanguageItem, stored: string) =>
  code === stored || (code === 'id' && stored === 'in');

/** Behind a row that offers languages: those of the app, or those the broker writes in. */
export class ProfileChangeLanguageStore {
  static supportedNativeLanguages = supportedNativeLanguages;
  static finNativeLanguageByCode = finNativeLanguageByCode;

  /** The present choice. */
  code?: LanguageItem = undefined;
  items: LanguageItem[] = [];
  restartPending = false;
  private changing: Promise<void> | undefined = undefined;
  /** The communication language that the backend knows. */
  private agreed: { code: string; item?: LanguageItem } = { code: 'en' };
  private newest = createNewest();

  constructor(readonly appState: AppStateStore) {
    makeAutoObservable<this, 'agreed' | 'newest' | 'changing'>(this, {
      restartPending: false,
      englishFirst: false,
      restartIfPending: false,
      agreed: false,
      newest: false,
      changing: false,
    });
  }

  setCode(item: LanguageItem) {
    this.code = item;
  }

  englishFirst(items: LanguageItem[]) {
    const isEnglish = ({ code }: LanguageItem) => code === 'en';
    return [...items.filter(isEnglish), ...items.filter((item) => !isEnglish(item))];
  }

  private offer(items: LanguageItem[], isCurrent: (item: LanguageItem) => boolean) {
    this.items = this.englishFirst(items);
    this.code = this.items.find(isCurrent) ?? this.code;
  }

  async setup() {
    const locales = await AppModuleManager.availableLocales();
    log('🍓[ProfileChangeLanguageStore.setup]', locales);
    const current = this.appState.getLanguage() ?? 'en';
    this.offer(localesFor(supportedNativeLanguages, locales), (item) => isStored(item, current));
    log('[ProfileChangeLanguageStore.setup.items]', this.items);
  }

  async setupCommunicationLanguage() {
    const answer = await this.newest.run('offered', () => api.getCommunicationLanguage());
    if (!answer) return;
    if (isResponseError(answer)) {
      httpError(answer);
      return;
    }
    const locales = await AppModuleManager.availableLocales();
    const product = answer.data.items?.find((item) => item.product === 'velmora');
    const codes = [...new Set(product?.languages)];
    log('[ProfileChangeLanguageStore.====]', codes);
    const current = this.appState.getCommunicationLanguage() ?? 'en';
    this.offer(
      localesFor(codes, locales),
      (item) => isStored(item, current) || (item.code === 'in' && current === 'id'),
    );
    this.agreed = { code: current, item: this.code };
  }

  /** The row names the choice at once. All else stays as it is until the texts are there. */
  setNewLanguage(item: LanguageItem) {
    log('🍏[ChangeLanguageStore.setNewLanguage]', item);
    this.setCode(item);
    this.changing = this.changeTo(item);
    return this.changing;
  }

  private async changeTo(item: LanguageItem) {
    const isNewest = this.newest.begin('language');
    const isTurning = isRtlLanguage(item.code) !== (appDirection() === 'rtl');
    // The new start for another direction needs a line too: without one the page itself would be gone.
    if (isTurning || !(await fetchTexts(item.code))) await waitInternetAtStartup();
    const isFetched = await fetchTexts(item.code);
    if (!isNewest()) return;
    if (isFetched) changeLanguage(item.code);
    this.appState.setLanguage(item.code);
    applyLayoutDirection(item.code);
    // A host that lacks the texts has a newer app, which only a new start brings.
    this.restartPending = isTurning || !isFetched;
    // What the backend has written in the last language is old.
    noteChange();
  }

  /** For the moment when the sheet has closed. */
  async restartIfPending() {
    // Nothing may be begun that the new start would take away.
    await whileCovered(async () => this.changing);
    if (!this.restartPending) return;
    this.restartPending = false;
    this.appState.set('restartsItself', true);
    restartApp();
  }

  private applyCommunicationLanguage(code: string, item?: LanguageItem) {
    this.appState.setCommunicationLanguage(code);
    this.code = item;
    setPushWooshLanguage(code);
  }

  /** Applies at once, and goes back to the earlier choice when the backend refuses. */
  async setNewCommunicationLanguage(item: LanguageItem) {
    log('🍏[ChangeLanguageStore.setNewCommunicationLanguage]', item);
    const isNewest = this.newest.begin('choice');
    const request = api.changeLanguage(normalizeLang(item.code));
    this.applyCommunicationLanguage(item.code, item);
    const outcome = await request;
    if (!isResponseError(outcome)) {
      this.agreed = { code: item.code, item };
    } else if (isNewest()) {
      this.applyCommunicationLanguage(this.agreed.code, this.agreed.item);
      httpError(outcome);
    }
  }
}
