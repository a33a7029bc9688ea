import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '@/core/api/Api';
import { type ApiFieldErrors, isResponseError, isUnanswered } from '@/core/api/apiErrors';
import { OrderKey } from '@/core/api/OrderKey';
import { refuse } from '@/core/api/refuse';
import { renewTokens } from '@/core/api/sessionRecovery';
import type { Identification, PasswordResetAnswer, UnixSeconds } from '@/core/api/types';
import { authStore } from '@/core/auth/authStore';
import { generatePass } from '@/core/auth/generatePass';
import { resendRecord } from '@/core/auth/resendTimer';
import { whileProcessing } from '@/core/auth/whileProcessing';
import { appState } from '@/core/session/appState';
import { processResendAfter } from '@/utils/dates';
import { isValidEmail } from '@/utils/isValidEmail';
import { isValidatesValid, noRulesMet, passwordRules } from '@/utils/validators';

/** One recovery of a forgotten password, shared by its screens. */
export class RecoveryPasswordStore {
  /** What the field holds. */
  email: string;
  /** Whose password is recovered: the address that the reset was asked for. */
  accountEmail: string;
  error: ApiFieldErrors | undefined = undefined;
  isProcessing = false;
  password = '';
  passwordValidates = noRulesMet;
  _resendAfter: UnixSeconds | undefined = undefined;
  /** What an accepted code opens. It sets a password and signs nobody in, so the device keeps none. */
  private session: Identification | undefined = undefined;
  /** Whose code opened it: the backend takes that once, the customer may go back and on again. */
  private openedBy = '';
  private readonly orderKey = new OrderKey();
  /** By address: where a code is on its way already, the backend doesn't tell once more. */
  private readonly twoFAs = new Map<string, PasswordResetAnswer['twoFA']>();

  constructor(email = '') {
    this.email = email;
    this.accountEmail = email;
    makeAutoObservable<this, 'session' | 'openedBy'>(
      this,
      {
        error: observableRef,
        _resendAfter: false,
        resendAfter: false,
        session: false,
        openedBy: false,
      },
      { autoBind: true },
    );
  }

  /** Seconds until another code may be asked for. */
  get resendAfter() {
    return processResendAfter(this._resendAfter);
  }

  /** Known once a reset was asked for. */
  get twoFA() {
    return this.twoFAs.get(this.accountEmail);
  }

  get isPasswordRecoveryButtonEnabled() {
    return isValidEmail(this.email);
  }

  get isValidPassword() {
    return isValidatesValid(this.passwordValidates);
  }

  setEmail(text: string) {
    this.email = text;
  }

  setEmailError(message?: string) {
    this.error = message ? { ...this.error, email: message } : undefined;
  }

  clearError() {
    this.error = undefined;
  }

  setPassword(text = '') {
    this.clearError();
    this.password = text.trim();
    this.passwordValidates = passwordRules(text);
  }

  generatePassword() {
    this.setPassword(generatePass());
  }

  /** Asks for a reset. True also when a code is on its way from an earlier request. */
  recoverPassword(email = this.email) {
    this.clearError();
    return whileProcessing(this, async () => {
      const answer = await api.resetPassword(email);
      const isRefused = isResponseError(answer);
      if (isRefused && answer.response?.status !== 403) return refuse(this, answer, 'email');
      this._resendAfter = resendRecord(answer)?.resendAfter;
      // The phone may end the app while the mail is read.
      appState.set('recoveryEmail', email);
      runInAction(() => {
        this.accountEmail = email;
        if (!isRefused) this.twoFAs.set(email, answer.data.twoFA);
      });
      return true;
    });
  }

  /** An accepted code lets the customer choose a password; until then the backend's own is set. */
  checkResetPassword(code: string, isRecoveryCodeUsed: boolean) {
    return whileProcessing(this, async () => {
      const check = { code, email: this.accountEmail, isRecoveryCodeUsed };
      const opener = JSON.stringify(check);
      if (opener === this.openedBy) return authStore.isAwaitingSignIn();
      const answer = await this.orderKey.send(check, (headers) =>
        api.checkResetPassword(check, headers),
      );
      if (isResponseError(answer)) return refuse(this, answer, 'code', 'recoveryCode');
      // Whoever has signed in another way meanwhile needs none.
      if (!authStore.isAwaitingSignIn()) return false;
      this.session = answer.data.identificationResult;
      this.openedBy = opener;
      const { generatedPassword = '' } = this.session;
      runInAction(() => {
        this.password = generatedPassword;
      });
      return true;
    });
  }

  changePassword() {
    return whileProcessing(this, async () => {
      const { password } = this;
      // The code's leave to set a password serves once: the same key asks for the first outcome.
      const answer = await this.orderKey.send({ password }, async (headers) => {
        const send = () =>
          api.changeUserPassword(password, 'RESET', this.session?.accessToken, headers);
        const first = await send();
        if (!isResponseError(first)) return first;
        const isTooLate = first.response?.status === 401;
        return isUnanswered(first) || (isTooLate && (await this.renew())) ? send() : first;
      });
      if (isResponseError(answer)) return refuse(this, answer, 'password');
      // Whatever was typed meanwhile is nobody's password.
      this.setPassword(password);
      return authStore.isAwaitingSignIn();
    });
  }

  /** The customer took longer over the password than a token lasts. */
  private async renew() {
    const tokens = this.session && (await renewTokens(this.session.refreshToken));
    if (typeof tokens !== 'object') return false;
    this.session = tokens;
    return true;
  }
}
