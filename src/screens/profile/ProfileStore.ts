import { makeAutoObservable, runInAction } from 'mobx';
import { isResponseError } from '@/core/api/apiErrors';
import { createNewest } from '@/core/loading/newest';
import { httpError } from '@/core/reporting/errors';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { ProfilePasswordStore } from './ProfilePasswordStore';
import { profileApi, type UserProfile } from './profileApi';

/** The customer's profile, for as long as the profile is open. */
export class ProfileStore {
  isInitialLoading = true;
  isRefreshing = false;
  profile?: UserProfile = undefined;
  /** For the screen that changes the password. */
  readonly passwordStore = new ProfilePasswordStore();
  private newest = createNewest();

  constructor() {
    makeAutoObservable<this, 'newest'>(
      this,
      { passwordStore: false, newest: false },
      { autoBind: true },
    );
  }

  /** Loaded in vain, with no earlier profile to show. */
  get isProfileBroken() {
    return !this.isInitialLoading && !this.profile;
  }

  async fetchProfile() {
    const isNewest = this.newest.begin();
    const answer = await profileApi.fetchProfile();
    if (!isNewest()) return;
    if (isResponseError(answer)) {
      httpError(answer);
    } else {
      runInAction(() => {
        this.profile = answer.data;
      });
      const { language, twoFA } = answer.data;
      if (language) appState.setCommunicationLanguage(language);
      if (twoFA) localAuthStore.setUse2FA(twoFA.isActive);
      await currentUserStore.fetchUser();
      if (!isNewest()) return;
    }
    runInAction(() => {
      this.isRefreshing = false;
      this.isInitialLoading = false;
    });
  }

  onRefresh() {
    if (this.isRefreshing) return;
    this.isRefreshing = true;
    this.fetchProfile();
  }
}
