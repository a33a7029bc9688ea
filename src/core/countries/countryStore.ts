import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import type { Country } from '@/core/api/types';
import { currentUserStore } from '@/core/session/currentUserStore';
import { onSignOut } from '@/core/session/signOut';
import { device } from '@/platform/device';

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
  /** The whole dictionary, in the backend's order. */
  originalCountries: Country[] = [];
  /** True until the first load has ended. */
  isLoading = true;
  query = '';
  selectedCountry: Country | undefined = undefined;
  /** The device's country, two letters. */
  currentCode: string | undefined = undefined;
  private loads = 0;

  constructor() {
    makeAutoObservable<this, 'loads'>(
      this,
      {
        originalCountries: observableRef,
        selectedCountry: observableRef,
        loads: false,
      },
      { autoBind: true },
    );
  }

  get allowedCountries() {
    return this.originalCountries.filter(({ isForbidden }) => !isForbidden);
  }

  /** What the picker lists: the allowed countries whose names begin as the search does. */
  get countries() {
    const start = this.query.toLowerCase();
    return this.allowedCountries.filter(({ name }) => name.toLowerCase().startsWith(start));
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
    runInAction(() => {
      this.isLoading = false;
    });
  }

  async fetchApiCountries() {
    this.loads += 1;
    const load = this.loads;
    const answer = await api.fetchCountries();
    if (isResponseError(answer) || load !== this.loads) return;
    runInAction(() => {
      this.originalCountries = Object.values(answer.data.countries ?? {});
    });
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

/** Whether the signed-in customer lives in a Muslim country. */
export const isMuslim = () =>
  countryStore.findById(currentUserStore.currentUser?.country)?.isMuslim === true;
