import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { refuse, showErrorToast } from '@/core/api/refuse';
import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { log } from '@/platform/log';
import { isValidEmail } from '@/utils/isValidEmail';
import {
  isValidatesValid,
  nameSanitize,
  noRulesMet,
  passwordRules,
  validateName,
} from '@/utils/validators';
import { api } from '../api/Api';
import { RegistrationSocialType } from '../api/apiEnums';
import {
  type ApiFieldErrors,
  apiErrors,
  apiErrorText,
  getApiFieldErrorTKey,
  type HttpError,
  isResponseError,
  isUnanswered,
} from '../api/apiErrors';
import { OrderKey } from '../api/OrderKey';
import { socialProof } from '../api/socialProof';
import type { Identification, RegistrationAvailability } from '../api/types';
import { countryStore } from '../countries/countryStore';
import { createNewest } from '../loading/newest';
import { logCompleteRegistration } from '../reporting/analytics';
import { appState } from '../session/appState';
import { type CurrentUser, currentUserStore } from '../session/currentUserStore';
import { localAuthStore, whenAuthorized } from '../session/localAuthStore';
import { whileSignedIn } from '../session/signOut';
import { openSupportChat } from '../support/openSupportChat';
import { firstPassword } from './firstPassword';
import { generatePass } from './generatePass';
import { resendTimer } from './resendTimer';
import { whileProcessing } from './whileProcessing';

export interface EmailCodeResult {
  /** Seconds until another code may be asked for. */
  timer: number;
  isSuccess: boolean;
}

export const maxNameLength = 32;

/** The fields of the sign-up form that show a refusal. */
const signUpFields = ['email', 'firstName', 'lastName'];

const registrationMethods = {
  [RegistrationSocialType.Invalid]: 'Email',
  [RegistrationSocialType.Google]: 'Google',
  [RegistrationSocialType.Facebook]: 'Facebook',
  [RegistrationSocialType.Apple]: 'AppleID',
} as const;

const isValidName = (name: string) => validateName(name) && name.length <= maxNameLength;

function openSession(tokens: Identification) {
  currentUserStore.clear();
  appState.openSession(tokens);
}

/** The form of the signed-out screens, and the calls that sign in, register and confirm. */
export class AuthStore {
  email = '';
  password = '';
  firstName = '';
  lastName = '';
  isProcessing = false;
  /** Messages by field; one for no field in particular stands under "msg". */
  error: ApiFieldErrors = {};
  emailErrorTKey: string | undefined = undefined;
  passwordValidates = noRulesMet;
  countryRegistrationAvailability: RegistrationAvailability | undefined = undefined;
  /** The account wants a new password before its first sign-in. */
  resetPassword: boolean | undefined = undefined;

  // The social attempt under way
  socialToken: string | undefined = undefined;
  socialTokenType: RegistrationSocialType | undefined = undefined;
  socialEmail: string | undefined = undefined;

  private codeCalls = new Set<symbol>();
  private newest = createNewest();
  private registrationKey = new OrderKey();
  private codeAtSignIn: Promise<unknown> | undefined = undefined;
  private signingIn = new AbortController();
  private registering = new AbortController();

  constructor() {
    makeAutoObservable<this, 'newest' | 'codeAtSignIn' | 'signingIn' | 'registering'>(
      this,
      {
        error: observableRef,
        passwordValidates: observableRef,
        countryRegistrationAvailability: observableRef,
        socialToken: false,
        socialTokenType: false,
        socialEmail: false,
        canRegisterWithSocial: false,
        isAwaitingSignIn: false,
        newest: false,
        codeAtSignIn: false,
        signingIn: false,
        registering: false,
      },
      { autoBind: true },
    );
  }

  get isSendingEmailConfirmation() {
    return this.codeCalls.size > 0;
  }

  get isValidEmail() {
    return isValidEmail(this.email);
  }

  get emailValidationErrorKey() {
    if (this.isValidEmail) return undefined;
    const isUnfinished =
      this.email !== '' && !(this.email.includes('@') && this.email.includes('.'));
    return isUnfinished ? 'emailFormatError' : 'emailError';
  }

  /** The address that confirmation codes go to: the account's, whatever the form holds. */
  get accountEmail() {
    return currentUserStore.currentUser?.email || this.email;
  }

  get isEmailInUse() {
    return this.emailErrorTKey === 'error.email-is-busy';
  }

  get isValidPassword() {
    return isValidatesValid(this.passwordValidates);
  }

  get isLoginButtonEnabled() {
    return this.isValidEmail && this.password !== '';
  }

  get isSignUpButtonEnabled() {
    return this.isValidEmail && isValidName(this.firstName) && isValidName(this.lastName);
  }

  /** Nobody has come in yet, nor is about to: an answer that comes late may still sign in. */
  isAwaitingSignIn() {
    return ['init', 'unauthorized'].includes(localAuthStore.step) && !this.isProcessing;
  }

  /** The provider told enough to register without a form. */
  canRegisterWithSocial() {
    return Boolean(
      this.socialEmail &&
        this.email === this.socialEmail &&
        this.socialToken &&
        this.firstName &&
        this.lastName,
    );
  }

  // Form

  setEmail(text: string) {
    this.setEmailError();
    this.email = text.replace(/\s/g, '');
  }

  setFirstName(text: string) {
    this.error = { ...this.error, firstName: undefined };
    this.firstName = nameSanitize(text);
  }

  setLastName(text: string) {
    this.error = { ...this.error, lastName: undefined };
    this.lastName = nameSanitize(text);
  }

  setPassword(text = '') {
    this.error = {};
    this.password = text.trim();
    this.passwordValidates = passwordRules(text);
  }

  generatePassword() {
    this.setPassword(generatePass());
  }

  setEmailError(message?: string) {
    const { email: _, ...others } = this.error;
    this.error = message ? { ...others, email: message } : others;
    this.emailErrorTKey = undefined;
  }

  clearError() {
    this.error = {};
    this.emailErrorTKey = undefined;
  }

  clearErrors() {
    this.clearError();
    this.passwordValidates = noRulesMet;
  }

  /** Ends a social attempt, so that what follows is a registration by e-mail. */
  clearSocial() {
    this.socialToken = undefined;
    this.socialTokenType = undefined;
    this.socialEmail = undefined;
  }

  clear() {
    log('[AuthStore.clear]');
    this.email = '';
    this.password = '';
    this.firstName = '';
    this.lastName = '';
    this.codeCalls.clear();
    this.registrationKey.forget();
    this.clearSocial();
    this.clearErrors();
  }

  // Sign-in

  /** Signs in with the form's e-mail and password. */
  login() {
    return whileProcessing(this, async () => {
      const { email, password } = this;
      this.signingIn = new AbortController();
      const { signal } = this.signingIn;
      // A password that was typed is the customer's own. The form may also hold the backend's.
      const isOwn = password !== appState.getPassword();
      const answer = await api.login(email, password, signal);
      if (signal.aborted) return false;
      if (isResponseError(answer)) {
        runInAction(() => {
          this.error = apiErrors(answer, true);
        });
        if (!this.error.email) showErrorToast(answer);
        this.isBlocked(answer);
        return false;
      }
      openSession(answer.data.identificationResult);
      appState.set('password', password);
      appState.set('email', email);
      if (isOwn) firstPassword.settle(email);
      if (this.socialTokenType) appState.set('loggedInViaSocial', this.socialTokenType);
      const left = new Promise((resolve) => signal.addEventListener('abort', resolve));
      await Promise.race([currentUserStore.fetchUser(), left]);
      if (signal.aborted) {
        appState.logout();
        return false;
      }
      if (!appState.isLoggedIn) {
        showErrorToast();
        return false;
      }
      if (currentUserStore.currentUser?.isEmailConfirmed !== true) {
        this.codeAtSignIn = api.resendEmailConfirmationRequest();
      }
      return true;
    });
  }

  /** The password is for nobody who comes after, and an answer that is still to come signs nobody in. */
  leaveSignIn() {
    this.signingIn.abort();
    this.setPassword();
    this.clearErrors();
  }

  /** Other ways in are free at once. The account may come about: the same form still leads to it. */
  leaveSignUp() {
    this.registering.abort();
    this.clearErrors();
  }

  /**
   * Signs in with a provider's token. True: signed in; false: refused; otherwise nobody has
   * registered with this account yet, and the result is the token to register with, if there is one.
   */
  async loginBySocial(token?: string): Promise<boolean | string | undefined> {
    const socialType = this.socialTokenType;
    const answer = await api.loginBySocial({ socialType, ...socialProof(socialType, token) });
    if (isResponseError(answer)) {
      runInAction(() => {
        this.error = apiErrors(answer);
      });
      // The alert of a blocked account says it all.
      if (answer.response?.status === 403) this.isBlocked(answer);
      else showErrorToast(answer);
      return false;
    }
    const { identificationResult, registrationParams } = answer.data;
    if (!identificationResult) {
      if (registrationParams?.email) this.setEmail(registrationParams.email);
      return registrationParams?.socialAccessToken;
    }
    openSession(identificationResult);
    if (socialType) appState.set('loggedInViaSocial', socialType);
    const isUserKnown = await currentUserStore.fetchUser();
    if (!isUserKnown) showErrorToast();
    const email = currentUserStore.currentUser?.email;
    if (email) {
      this.setEmail(email);
      firstPassword.settle(email);
    }
    return isUserKnown;
  }

  /** Tells the customer of a blocked account why, and offers the support chat. */
  async isBlocked(refusal: HttpError) {
    if (refusal.response?.status !== 403) return false;
    this.resetPassword = false;
    const choice = await alert.alert({
      title: apiErrorText(refusal),
      buttons: [
        { text: translate('sharedOkay'), id: 'ok', style: 'default' },
        { text: translate('createAccountLimitSupportButton'), id: 'support', style: 'default' },
      ],
    });
    if (choice === 'support') openSupportChat();
    return true;
  }

  // Registration

  async checkRegistrationAvailability() {
    const answer = await this.newest.run('availability', api.checkRegistrationAvailability);
    if (!answer) return;
    if (isResponseError(answer)) return refuse(this, answer, 'email');
    runInAction(() => {
      this.countryRegistrationAvailability = answer.data;
    });
  }

  /**
   * Registers with the form's data, by the social account of the attempt under way if there is one.
   * Whoever has come back to the form from the next step has the account already.
   */
  createAccount() {
    return whileProcessing(this, async () => {
      const isByEmail = appState.isLoggedIn && !this.socialToken;
      const user = isByEmail ? currentUserStore.currentUser : undefined;
      if (user?.email.toLowerCase() === this.email.toLowerCase()) return this.correctAccount(user);
      return this.register();
    });
  }

  /** Sends the chosen country. Without one the backend keeps what it has. */
  async updateCountry() {
    const country = countryStore.selectedCountry?.A3;
    if (!country) return true;
    const answer = await api.updateCountry(country);
    if (!isResponseError(answer)) return true;
    showErrorToast(answer);
    return false;
  }

  /** Sets the first password of a new account. */
  changePassword() {
    return whileProcessing(this, async () => {
      const { password } = this;
      const answer = await api.changeUserPassword(password, 'REGISTRATION');
      if (isResponseError(answer)) return refuse(this, answer, 'password');
      appState.setPassword(password);
      firstPassword.settle(this.accountEmail);
      return true;
    });
  }

  // Confirmation of the e-mail address

  /** Sends a code to the form's address, which becomes the account's. */
  sendEmailConfirmationRequest() {
    this.error = {};
    return this.withCodeCall(async (): Promise<EmailCodeResult> => {
      const { email } = this;
      if (!email) return { timer: 60, isSuccess: false };
      const answer = await whileSignedIn(api.sendEmailConfirmationRequest(email));
      if (!answer) return { timer: 0, isSuccess: false };
      const timer = resendTimer(answer);
      const user = currentUserStore.currentUser;
      if (!isResponseError(answer)) {
        if (user) currentUserStore.setUser({ ...user, email });
      } else {
        // The account has the new address also when only the answer got lost.
        const isKnown = isUnanswered(answer) && (await currentUserStore.fetchUser());
        if (!isKnown || this.accountEmail.toLowerCase() !== email.toLowerCase()) {
          refuse(this, answer, 'email', 'msg');
          return { timer, isSuccess: false };
        }
      }
      appState.set('email', this.accountEmail);
      return { timer, isSuccess: true };
    });
  }

  /** Sends a new code to the account's address. */
  resendEmailConfirmationRequest() {
    return this.withCodeCall(async (): Promise<EmailCodeResult> => {
      const answer = await api.resendEmailConfirmationRequest();
      const isSuccess = !isResponseError(answer);
      if (!isSuccess) showErrorToast(answer);
      return { timer: resendTimer(answer), isSuccess };
    });
  }

  /** Seconds until another code may be asked for. Sends none. */
  getEmailConfirmationRequest() {
    return this.withCodeCall(async () => {
      // Before that is sent, the backend knows of no code to wait for.
      await this.codeAtSignIn;
      return resendTimer(await api.getEmailConfirmationRequest());
    });
  }

  async checkEmailConfirmationStatus() {
    const answer = await api.checkEmailConfirmationStatus();
    return !isResponseError(answer) && answer.data.isEmailConfirmed === true;
  }

  checkEmailConfirmation(code: string) {
    return this.withCodeCall(async () => {
      const answer = await api.checkEmailConfirmation(this.accountEmail, code);
      if (!isResponseError(answer)) {
        currentUserStore.setUser(answer.data.user);
        return true;
      }
      // The answer may have got lost, or the mail's link was quicker: the account tells.
      await currentUserStore.fetchUser();
      return currentUserStore.currentUser?.isEmailConfirmed || refuse(this, answer, 'code');
    });
  }

  private async withCodeCall<Result>(operation: () => Promise<Result>) {
    const call = Symbol();
    this.codeCalls.add(call);
    try {
      return await operation();
    } finally {
      runInAction(() => this.codeCalls.delete(call));
    }
  }

  /** Sends what the form says otherwise than the account. */
  private async correctAccount(user: CurrentUser) {
    const { firstName, lastName } = this;
    if (user.firstName !== firstName || user.lastName !== lastName) {
      const answer = await api.updateFirstLastName({ firstName, lastName });
      if (isResponseError(answer)) return refuse(this, answer, 'firstName', 'lastName');
      currentUserStore.setUser({ ...user, firstName, lastName });
    }
    return this.updateCountry();
  }

  /** A refusal leaves the session of an account that an earlier attempt has made. */
  private async register() {
    const { socialToken, socialTokenType, firstName, lastName, email } = this;
    const user = { firstName, lastName, email: email.toLowerCase() };
    const social = socialToken && {
      ...user,
      socialAccessToken: socialToken,
      socialType: socialTokenType,
    };
    // Until the account can be gone on with, the same form leads to the same one.
    const headers = this.registrationKey.headersFor(social || user);
    this.registering = new AbortController();
    const { signal } = this.registering;
    // The mail may come though the answer does not: its link lets the customer in as well.
    const isFirstTry = !social && firstPassword.expect(email);
    const answer = await (social
      ? api.createSocialUser(social, { headers, signal })
      : api.createUser(user, { headers, signal }));
    if (signal.aborted) return false;
    if (isResponseError(answer)) {
      this.registrationKey.hearRefusal(answer);
      if (isFirstTry && !isUnanswered(answer)) firstPassword.settle(email);
      const errors = apiErrors(answer);
      const isShown = signUpFields.some((field) => errors[field]);
      runInAction(() => {
        this.error = isShown ? errors : { ...errors, email: apiErrorText(answer) };
        this.emailErrorTKey = getApiFieldErrorTKey(answer, 'email');
      });
      return false;
    }
    logCompleteRegistration(registrationMethods[socialTokenType ?? 0]);
    const { identificationResult } = answer.data;
    openSession(identificationResult);
    if (identificationResult.generatedPassword) {
      appState.setPassword(identificationResult.generatedPassword);
    }
    appState.set('email', email);
    if (social) firstPassword.settle(email);
    const isCountrySet = Boolean(socialToken) || (await this.updateCountry());
    const isUserKnown = isCountrySet && (await currentUserStore.fetchUser());
    if (isUserKnown) {
      this.registrationKey.forget();
    } else {
      appState.closeSession();
      if (isCountrySet) showErrorToast();
    }
    return isUserKnown;
  }
}

export const authStore = new AuthStore();

whenAuthorized(authStore.clear);
