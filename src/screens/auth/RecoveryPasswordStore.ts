import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '@/core/api/Api';
import { type ApiFieldErrors, isResponseError } from '@/core/api/apiErrors';
import { refuse } from '@/core/api/showFormErrors';
import type { PasswordResetAnswer, UnixSeconds } from '@/core/api/types';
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
  email = '';
  error: ApiFieldErrors | undefined = undefined;
  isProcessing = false;
  password = '';
  passwordValidates = noRulesMet;
  /** Known once a reset was asked for. */
  twoFA: PasswordResetAnswer['twoFA'] = undefined;
  _resendAfter: UnixSeconds | undefined = undefined;

  constructor() {
    makeAutoObservable(
      this,
      { error: observableRef, _resendAfter: false, resendAfter: false },
      { autoBind: true },
    );
  }

  /** Seconds until another code may be asked for. */
  get resendAfter() {
    return processResendAfter(this._resendAfter);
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
  recoverPassword() {
    this.clearError();
    return whileProcessing(this, async () => {
      const answer = await api.resetPassword(this.email);
      const isRefused = isResponseError(answer);
      if (isRefused && answer.response?.status !== 403) return refuse(this, answer, 'email');
      this._resendAfter = resendRecord(answer)?.resendAfter;
      runInAction(() => {
        if (!isRefused) this.twoFA = answer.data.twoFA;
      });
      return true;
    });
  }

  /** An accepted code signs in, with a password that the backend chose. */
  checkResetPassword(code: string, isRecoveryCodeUsed: boolean) {
    return whileProcessing(this, async () => {
      const { email } = this;
      const answer = await api.checkResetPassword({ code, email, isRecoveryCodeUsed });
      if (isResponseError(answer)) return refuse(this, answer, 'code', 'recoveryCode');
      // Whoever has signed in another way meanwhile keeps that session.
      if (!authStore.isAwaitingSignIn()) return false;
      const { accessToken, refreshToken, generatedPassword } = answer.data.identificationResult;
      appState.set('token', accessToken);
      appState.set('refreshToken', refreshToken);
      if (generatedPassword) appState.setPassword(generatedPassword);
      appState.set('email', email);
      runInAction(() => {
        this.password = generatedPassword ?? '';
      });
      return true;
    });
  }

  changePassword() {
    return whileProcessing(this, async () => {
      const { password } = this;
      const answer = await api.changeUserPassword(password, 'RESET');
      if (isResponseError(answer)) return refuse(this, answer, 'password');
      if (!authStore.isAwaitingSignIn()) return false;
      appState.setPassword(password);
      return true;
    });
  }
}
