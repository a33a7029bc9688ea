import { makeAutoObservable, runInAction } from 'mobx';
import { isResponseError } from '@/core/api/apiErrors';
import { Load } from '@/core/loading/Load';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { whileSignedIn } from '@/core/session/signOut';
import { ProfilePasswordStore } from './ProfilePasswordStore';
import { profileApi, type UserProfile } from './profileApi';

/** The profile with what the app knows of it elsewhere brought up to date. */
async function fetchProfile() {
  const answer = await whileSignedIn(profileApi.fetchProfile());
  if (answer && !isResponseError(answer)) {
    const { language, twoFA } = answer.data;
    if (language) appState.setCommunicationLanguage(language);
    if (twoFA) localAuthStore.setUse2FA(twoFA.isActive);
    await currentUserStore.fetchUser();
  }
  return answer;
}

/** The customer's profile, for as long as the profile is open. */
export class ProfileStore {
  isRefreshing = false;
  /** For the screen that changes the password. */
  readonly passwordStore = new ProfilePasswordStore();
  private readonly load = new Load(fetchProfile);

  constructor() {
    makeAutoObservable<this, 'load'>(
      this,
      { passwordStore: false, load: false },
      { autoBind: true },
    );
  }

  get profile(): UserProfile | undefined {
    return this.load.data;
  }

  get isInitialLoading() {
    return this.load.isInitialLoading;
  }

  /** Loaded in vain, with no earlier profile to show. */
  get isProfileBroken() {
    return !this.isInitialLoading && !this.profile;
  }

  async fetchProfile() {
    await this.load.load();
    runInAction(() => {
      this.isRefreshing = this.load.isLoading;
    });
  }

  onRefresh() {
    if (this.isRefreshing) return;
    this.isRefreshing = true;
    this.fetchProfile();
  }
}
