import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '@/core/api/Api';
import type { Country } from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import { currentUserStore } from '@/core/session/currentUserStore';
import { whenAuthorized } from '@/core/session/localAuthStore';
import { onSignOut } from '@/core/session/signOut';
import { currentLanguage, onLanguageChange } from '@/localization/i18n';
import { device } from '@/platform/device';
import { forSearch } from '@/utils/forSearch';

/** The device's country as two letters, where it tells one. */
export async function getCountryCode(): Promise<{ code: string } | undefined> {
  try {
    const code = device.country();
    return code ? { code } : undefined;
  } catch {
    return undefined;
  }
}

export class SelectCountryStore {
  /** The dictionary. A failure keeps what was known. */
  readonly load = new Load(api.fetchCountries, { isQuiet: true });
  query = '';
  selectedCountry: Country | undefined = undefined;
  /** The device's country, two letters. */
  currentCode: string | undefined = undefined;
  private language = '';

  constructor() {
    makeAutoObservable<this, 'language'>(
      this,
      { selectedCountry: observableRef, language: false },
      { autoBind: true },
    );
  }

  /** All countries, in the backend's order. */
  get originalCountries(): Country[] {
    return Object.values(this.load.data?.countries ?? {});
  }

  get allowedCountries() {
    return this.originalCountries.filter(({ isForbidden }) => !isForbidden);
  }

  /** What the picker lists: the allowed countries whose names begin as the search does. */
  get countries() {
    const start = forSearch(this.query);
    return this.allowedCountries.filter(({ name }) => forSearch(name).startsWith(start));
  }

  /** Where the customer seems to live, whether or not registration is open there. */
  get rawUserCountry() {
    const code = (this.selectedCountry?.A2 ?? this.currentCode)?.toLowerCase();
    return this.originalCountries.find(({ A2 }) => A2.toLowerCase() === code);
  }

  get userCountry() {
    const { alpha3, country } = currentUserStore.currentUser ?? {};
    return this.findById(alpha3 || country);
  }

  async fetchCountries() {
    await this.fetchApiCountries();
    await this.setCountryCode();
  }

  async fetchApiCountries() {
    this.language = currentLanguage();
    await this.load.load();
  }

  /** The backend names the countries in the app's language. */
  followLanguage() {
    if (this.load.data && this.language !== currentLanguage()) this.fetchApiCountries();
  }

  async setCountryCode() {
    const country = await getCountryCode();
    runInAction(() => {
      this.currentCode = country?.code;
    });
  }

  /** Finds an allowed country by its three-letter code. */
  findById(code?: string) {
    return this.allowedCountries.find(({ A3 }) => A3 === code);
  }

  searchByQuery(query: string) {
    this.query = query;
  }

  select(country?: Country) {
    this.selectedCountry = country;
  }

  /** Forgets the search text and the device's country; the selection stays. */
  clear() {
    this.query = '';
    this.currentCode = '';
  }
}

export const countryStore = new SelectCountryStore();

onSignOut(() => countryStore.select());
onLanguageChange(countryStore.followLanguage);
// A start without the backend has none.
whenAuthorized(() => {
  if (!countryStore.load.data) countryStore.fetchApiCountries();
});

/** Whether the signed-in customer lives in a Muslim country. */
export const isMuslim = () =>
  countryStore.findById(currentUserStore.currentUser?.country)?.isMuslim === true;
