import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RegistrationSocialType } from '@/core/api/apiEnums';
import {
  type ApiFieldErrors,
  type ApiResult,
  type HttpError,
  isResponseError,
} from '@/core/api/apiErrors';
import { lookAfter } from '@/core/api/lookAfter';
import { refuse } from '@/core/api/refuse';
import { socialProof } from '@/core/api/socialProof';
import { whileProcessing } from '@/core/auth/whileProcessing';
import { Load } from '@/core/loading/Load';
import { httpError } from '@/core/reporting/errors';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { signInEra, whileSignedIn } from '@/core/session/signOut';
import { ProfilePasswordStore } from './ProfilePasswordStore';
import { profileApi, type SocialLink, type UserProfile } from './profileApi';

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
  /** A change is on its way to the backend. */
  isProcessing = false;
  /** Messages by field of the last refused change. */
  error?: ApiFieldErrors = undefined;
  /** The sign-in whose profile this is. */
  readonly era = signInEra();
  /** For the screen that changes the password. */
  readonly passwordStore = new ProfilePasswordStore();
  private readonly load = new Load(fetchProfile, { isQuiet: true });
  private readonly socialsLoad = new Load(profileApi.fetchSocials, { isQuiet: true });

  constructor() {
    makeAutoObservable(this, { error: observableRef }, { autoBind: true });
  }

  get profile(): UserProfile | undefined {
    return this.load.data;
  }

  get socials(): SocialLink[] {
    return this.socialsLoad.data?.socials ?? [];
  }

  get isInitialLoading() {
    return this.load.isInitialLoading;
  }

  /** Loaded in vain, with no earlier profile to show. */
  get isProfileBroken() {
    return !this.isInitialLoading && !this.profile;
  }

  get verificationStatus() {
    return this.profile?.verification?.status;
  }

  /** The document alone has to be sent again. */
  get shouldShowShortVerificationForm() {
    return this.verificationStatus === 'EXPIRED';
  }

  get fullName() {
    const { firstName, middleName, lastName } = this.profile ?? {};
    return [firstName, middleName, lastName].filter(Boolean).join(' ');
  }

  async fetchProfile() {
    await this.socialsLoad.load();
    if (!(await this.load.load()) && this.load.failure) httpError(this.load.failure);
    runInAction(() => {
      this.isRefreshing = this.load.isLoading;
    });
  }

  /** Meanwhile the broker may have decided, or the customer changed something elsewhere. */
  comeBack() {
    if (!this.profile) return;
    this.load.load();
    this.socialsLoad.load();
  }

  onRefresh() {
    if (this.isRefreshing) return;
    this.isRefreshing = true;
    this.fetchProfile();
  }

  clearError() {
    this.error = undefined;
  }

  /** True once the backend has the names; so with the phone and the address. */
  updateUserFirstLastName(firstName: string, lastName: string) {
    const names = { firstName, lastName };
    return this.changeByForm(profileApi.updateFirstLastName(names), names);
  }

  updateProfilePhone(phone: string) {
    return this.changeByForm(profileApi.updatePhone({ phone }), { phone });
  }

  updateAddress(address: string) {
    return this.changeByForm(profileApi.changeAddress({ address }), { address });
  }

  /** Shows at once, and gives way to the former country when the backend refuses. */
  async updateCountry(country: string) {
    const former = this.profile?.country;
    this.merge({ country });
    const refusal = await this.change(profileApi.updateCountry({ country }), { country });
    if (!refusal) return;
    this.merge({ country: former });
    httpError(refusal);
  }

  async hideProfileChangeResult() {
    this.merge({ profileChangeRequest: undefined });
    // What is loaded meanwhile may be older than this.
    if (await whileSignedIn(profileApi.hideProfileChangeResult())) this.load.load();
  }

  linkSocial(socialType: RegistrationSocialType, token: string) {
    const proof = socialProof(socialType, token);
    return this.changeSocials(profileApi.linkSocial({ socialType, ...proof }));
  }

  unlinkSocial(socialType: RegistrationSocialType) {
    return this.changeSocials(profileApi.unlinkSocial({ socialType }));
  }

  /** Gives the refusal, and whether `socials` are up to date again. */
  private async changeSocials(call: Promise<ApiResult>) {
    const answer = await call;
    const isKnown = await this.socialsLoad.load();
    return { refusal: isResponseError(answer) ? answer : undefined, isKnown };
  }

  private async changeByForm(call: Promise<ApiResult>, changed: Partial<UserProfile>) {
    const refusal = await this.change(call, changed);
    return !refusal || refuse(this, refusal, ...Object.keys(changed));
  }

  /** Gives the refusal, if there is one. */
  private change(call: Promise<ApiResult>, changed: Partial<UserProfile>) {
    return whileProcessing(this, async () => {
      const answer = await whileSignedIn(call);
      if (isResponseError(answer) && !(await this.hasArrived(answer, changed))) return answer;
      this.merge(changed);
      return undefined;
    });
  }

  /** After a lost answer: whether the backend has the change all the same. */
  private async hasArrived(failure: HttpError, changed: Partial<UserProfile>) {
    const profile = await lookAfter(failure, profileApi.fetchProfile);
    if (!profile) return false;
    this.load.set(profile);
    const fields = Object.keys(changed) as (keyof UserProfile)[];
    return fields.every((field) => profile[field] === changed[field]);
  }

  private merge(changed: Partial<UserProfile>) {
    if (this.profile) this.load.set({ ...this.profile, ...changed });
  }
}
