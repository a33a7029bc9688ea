/*
 * Holds the signed-in customer's record and keeps late answers from spoiling it. `fetchUser` and
 * `setUser` both end in `replace`, which also updates the stored email-code flag and the push
 * user. Fetches are guarded twice, by the sign-in era and by the newest promise; uploads have a
 * guard of their own and end with a fetch, which brings the new picture.
 */
import { makeAutoObservable, runInAction } from 'mobx';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { isAuthRejection } from '@/core/api/sessionRecovery';
import type { User } from '@/core/api/types';
import { createNewest } from '@/core/loading/newest';
import { registerPushwoosh, setPushWooshUser } from '@/core/push/pushRegistration';
import { setAnalyticsUserId } from '@/core/reporting/analytics';
import { httpError } from '@/core/reporting/errors';
import { appState } from './appState';
import { customerStore, signInEra } from './signOut';

export interface CurrentUser extends User {
  /** "UP_CHAT" allows the AI assistant. */
  userPermissions?: string[];
}

/** The signed-in customer as the backend describes them. */
export class CurrentUserStore {
  currentUser: CurrentUser | undefined = undefined;
  isUploading = false;
  /**
   * The fetch started last. It stays here after it settles, until another replaces it.
   */
  private newestFetch: Promise<boolean> | undefined = undefined;
  private uploads = createNewest();

  constructor() {
    // The two guards are bookkeeping that no view should react to. `autoBind` lets methods be
    // passed on without their object.
    makeAutoObservable<this, 'newestFetch' | 'uploads'>(
      this,
      { newestFetch: false, uploads: false },
      { autoBind: true },
    );
  }

  get isUserPresent() {
    return this.currentUser !== undefined;
  }

  get isVerified() {
    return this.currentUser?.isVerified === true;
  }

  get hasChatPermission() {
    return this.currentUser?.userPermissions?.includes('UP_CHAT') ?? false;
  }

  get displayName() {
    return this.currentUser?.firstName ?? '';
  }

  /** For congratulations, which need a name. */
  get firstOrLastName() {
    return this.displayName || (this.currentUser?.lastName ?? '');
  }

  /**
   * 'Maya' and 'Santoso' give 'Maya Santoso'; without a last name the first stands alone, and
   * without a record the result is ''.
   */
  get fullName() {
    const { firstName = '', lastName } = this.currentUser ?? {};
    return lastName ? `${firstName} ${lastName}` : firstName;
  }

  /** True once the user is known; an overtaken fetch has the outcome of the newest. */
  fetchUser(): Promise<boolean> {
    // Taken before the request, to be compared once the answer is there.
    const era = signInEra();
    const load = async (): Promise<boolean> => {
      const answer = await api.fetchUserDetails();
      // The sign-in has changed meanwhile: the answer belongs to an earlier customer and must not
      // be stored.
      if (signInEra() !== era) return false;
      // `running` is declared further down, but this line runs after an await, when it has its
      // value.
      if (this.newestFetch && this.newestFetch !== running) return this.newestFetch;
      if (isResponseError(answer)) {
        // Only a rejected session signs out. After any other failure the earlier record stays.
        if (isAuthRejection(answer)) appState.logout();
        return false;
      }
      const { user, userPermissions } = answer.data;
      this.replace({ ...user, userPermissions });
      setAnalyticsUserId(user);
      registerPushwoosh('login');
      return true;
    };
    const running = load();
    this.newestFetch = running;
    return running;
  }

  /** A record without permissions keeps the earlier ones. */
  setUser(user: CurrentUser) {
    // The order matters: permissions in `user` override the earlier ones. `fetchUser` skips this
    // merge, so there the backend's answer counts as it is.
    this.replace({ userPermissions: this.currentUser?.userPermissions, ...user });
  }

  /** False when the picture was refused. */
  async uploadAvatar(uri: string, name: string) {
    const isNewest = this.uploads.begin();
    this.isUploading = true;
    const answer = await api.uploadAvatar({ uri, name, type: 'image/jpeg' });
    // A later upload has begun. This one gives false without an alert and leaves `isUploading` to
    // the other.
    if (!isNewest()) return false;
    if (!isResponseError(answer)) await this.fetchUser();
    runInAction(() => {
      // Asked again, since another upload may have begun during the fetch. After an await the
      // change needs its own action.
      if (isNewest()) this.isUploading = false;
    });
    // Shows the alert and gives false. On success the method ends with undefined, so callers must
    // compare with false.
    if (isResponseError(answer)) return httpError(answer);
  }

  clear() {
    this.replace(undefined);
    this.isUploading = false;
  }

  private replace(user: CurrentUser | undefined) {
    this.currentUser = user;
    // Only an explicit false awaits a code; a record without the field doesn't. Clearing the user
    // leaves the entry as it was.
    if (user) appState.set('awaitsEmailCode', user.isEmailConfirmed === false);
    setPushWooshUser(user?.userID, user?.email);
  }
}

export const currentUserStore = customerStore(new CurrentUserStore());

/** By the backend's word, or by the code that was accepted on this device. */
export const isEmailConfirmed = () =>
  currentUserStore.currentUser?.isEmailConfirmed === true || appState.getBoolean('emailConfirmed');
