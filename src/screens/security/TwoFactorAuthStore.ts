import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import {
  type ApiFieldErrors,
  type ApiResult,
  apiErrorText,
  isResponseError,
} from '@/core/api/apiErrors';
import { isStepUpDemand } from '@/core/api/stepUp';
import type { ResendAnswer } from '@/core/api/types';
import { formErrors, showErrorToast } from '@/core/auth/formErrors';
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

  constructor() {
    makeAutoObservable(
      this,
      { error: observableRef, totpInfo: observableRef, resendAfter: false },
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
    return this.askForCode(twofaApi.createActivationRequest);
  }

  resendActivationRequest() {
    return this.askForCode(twofaApi.resendActivationRequest);
  }

  /** Takes the code of the e-mail; then the key for the authenticator app is known. */
  confirmActivationRequest(code: string) {
    return this.sendCode(
      () => twofaApi.confirmActivationRequest({ code }),
      ({ totpInfo }) => {
        this.totpInfo = totpInfo;
      },
    );
  }

  /** Takes a code of the authenticator app; from then on two-factor authentication is on. */
  activateTwofaRequest(code: string) {
    return this.sendCode(
      () => twofaApi.activateTwoFA({ code }),
      ({ recoveryCodes }) => {
        this.recoveryCodes = recoveryCodes;
      },
    );
  }

  /** "2fa": the backend wants a second factor before it does this. */
  disableTwoFa() {
    return this.process(async (): Promise<'success' | '2fa' | 'error'> => {
      const answer = await twofaApi.disableTwoFA();
      if (!isResponseError(answer)) return 'success';
      if (isStepUpDemand(answer)) return '2fa';
      showErrorToast(apiErrorText(answer));
      return 'error';
    });
  }

  private askForCode(call: () => Promise<ApiResult<ResendAnswer>>) {
    return this.process(async () => {
      const answer = await call();
      if (!isResponseError(answer)) {
        this.rememberResendDeadline(resolveResendSeconds(answer.data));
        return true;
      }
      // Asked too early: the code sent before still counts.
      const isSent = answer.response?.status === 403;
      if (isSent) {
        this.rememberResendDeadline(resolveResendSeconds(answer.response?.data?.details?.params));
      } else {
        showErrorToast(apiErrorText(answer));
      }
      return isSent;
    });
  }

  private sendCode<Answer>(call: () => Promise<ApiResult<Answer>>, keep: (answer: Answer) => void) {
    return this.process(async () => {
      const answer = await call();
      const isAccepted = !isResponseError(answer);
      runInAction(() => {
        if (isAccepted) keep(answer.data);
        else this.error = formErrors(answer, ['code']);
      });
      return isAccepted;
    });
  }

  private async process<Outcome>(operation: () => Promise<Outcome>) {
    this.isProcessing = true;
    try {
      return await operation();
    } finally {
      runInAction(() => {
        this.isProcessing = false;
      });
    }
  }
}
