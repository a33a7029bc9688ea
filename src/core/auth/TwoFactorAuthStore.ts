import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import {
  type ApiFieldErrors,
  type ApiResult,
  isResponseError,
  isUnanswered,
} from '@/core/api/apiErrors';
import { OrderKey } from '@/core/api/OrderKey';
import { refuse, showErrorToast } from '@/core/api/refuse';
import { isStepUpDemand } from '@/core/api/stepUp';
import type { ResendAnswer } from '@/core/api/types';
import { resendRecord } from '@/core/auth/resendTimer';
import { whileProcessing } from '@/core/auth/whileProcessing';
import { resolveResendSeconds } from '@/utils/dates';
import { type TotpInfo, twofaApi } from './twofaApi';

const usualWait = 60;

/** Switches two-factor authentication on, step by step, and off. */
export class TwoFactorAuthStore {
  isProcessing = false;
  /** Messages by field of the last refused code. */
  error?: ApiFieldErrors = undefined;
  totpInfo?: TotpInfo = undefined;
  recoveryCodes: string[] = [];
  private resendUntil?: number = undefined;
  /** The answer to the activation was lost, and with it the backup codes. */
  private isPerhapsOn = false;
  /** The accepted code of the e-mail. The backend takes it once; the customer may go back and on. */
  private usedCode = '';
  private readonly codeKey = new OrderKey();

  constructor() {
    makeAutoObservable<this, 'isPerhapsOn' | 'usedCode'>(
      this,
      {
        error: observableRef,
        totpInfo: observableRef,
        resendAfter: false,
        isPerhapsOn: false,
        usedCode: false,
      },
      { autoBind: true },
    );
  }

  /** Whole seconds until another code may be asked for, as of now. */
  get resendAfter() {
    if (this.resendUntil === undefined) return usualWait;
    return Math.max(0, Math.round((this.resendUntil - Date.now()) / 1000));
  }

  rememberResendDeadline(seconds?: number) {
    if (seconds !== undefined) this.resendUntil = Date.now() + seconds * 1000;
  }

  clearError() {
    this.error = undefined;
  }

  createActivationRequest() {
    this.usedCode = '';
    this.recoveryCodes = [];
    return this.askForCode(twofaApi.createActivationRequest, true);
  }

  resendActivationRequest() {
    return this.askForCode(twofaApi.resendActivationRequest);
  }

  /** Takes the code of the e-mail; then the key for the authenticator app is known. */
  confirmActivationRequest(code: string) {
    return whileProcessing(this, async () => {
      if (code === this.usedCode) return true;
      const answer = await this.codeKey.send({ code }, (headers) =>
        twofaApi.confirmActivationRequest({ code }, headers),
      );
      if (isResponseError(answer)) return refuse(this, answer, 'code');
      this.usedCode = code;
      runInAction(() => {
        this.error = undefined;
        this.totpInfo = answer.data.totpInfo;
      });
      return true;
    });
  }

  /**
   * Takes a code of the authenticator app; from then on two-factor authentication is on. "2fa": it was
   * on already, and the backend wants a second factor before it gives backup codes.
   */
  activateTwofaRequest(code: string) {
    return whileProcessing(this, async (): Promise<boolean | '2fa'> => {
      const answer = await this.activate(code);
      if (isStepUpDemand(answer)) return '2fa';
      if (isResponseError(answer)) return refuse(this, answer, 'code');
      runInAction(() => {
        this.recoveryCodes = answer.data.recoveryCodes;
      });
      return true;
    });
  }

  /** "2fa": the backend wants a second factor before it does this. */
  disableTwoFa() {
    return whileProcessing(this, async (): Promise<'success' | '2fa' | 'error'> => {
      const answer = await twofaApi.disableTwoFA();
      if (!isResponseError(answer)) return 'success';
      if (isStepUpDemand(answer)) return '2fa';
      showErrorToast(answer);
      return 'error';
    });
  }

  private async activate(code: string): ReturnType<typeof twofaApi.activateTwoFA> {
    const { isPerhapsOn } = this;
    if (isPerhapsOn) {
      const state = await twofaApi.fetchState();
      if (isResponseError(state)) return state;
      if (state.data.twoFA?.isActive) return twofaApi.updateRecoveryCodesTwoFA();
    }
    const answer = await twofaApi.activateTwoFA({ code });
    if (!isResponseError(answer) || !isUnanswered(answer)) return answer;
    this.isPerhapsOn = true;
    return isPerhapsOn ? answer : this.activate(code);
  }

  private askForCode(call: () => Promise<ApiResult<ResendAnswer>>, isFirst = false) {
    this.clearError();
    return whileProcessing(this, async () => {
      const answer = await call();
      if (isResponseError(answer)) {
        // Asked too early, the code sent before still counts.
        const isOnItsWay = answer.response?.status === 403;
        if (!isOnItsWay || !isFirst) showErrorToast(answer);
        if (!isOnItsWay) return false;
      }
      this.rememberResendDeadline(resolveResendSeconds(resendRecord(answer)));
      return true;
    });
  }
}
