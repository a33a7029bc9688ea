import { mayRepeat } from '@/core/api/httpClient';
import { httpV1 } from '@/core/api/httpV1';
import type { OrderHeaders } from '@/core/api/OrderKey';
import { request } from '@/core/api/request';
import type { ResendAnswer } from '@/core/api/types';

/** The key of the authenticator app: as an address for the QR code, and for typing. */
export interface TotpInfo {
  url: string;
  secret: string;
}

interface RecoveryCodesAnswer {
  recoveryCodes: string[];
}

/**
 * Checks a code and leaves everything else as it was. An accepted code is used up: `headers` are those
 * of an `OrderKey`.
 */
const checksCode = (headers?: OrderHeaders) => ({ headers, onlyReads: true, mayRepeat: false });

export const twofaApi = {
  /** Whether it is on. */
  fetchState: () => request(httpV1.get<{ twoFA?: { isActive: boolean } }>('/user/v1/profile')),

  /** Sends a code by e-mail. */
  createActivationRequest: () =>
    request(httpV1.post<ResendAnswer>('/twofa/v1/create-activation-request')),

  resendActivationRequest: () =>
    request(httpV1.post<ResendAnswer>('/twofa/v1/resend-activation-request')),

  confirmActivationRequest: (body: { code: string }, headers?: OrderHeaders) =>
    request(
      httpV1.post<{ totpInfo: TotpInfo }>(
        '/twofa/v1/confirm-activation-request',
        body,
        checksCode(headers),
      ),
    ),

  activateTwoFA: (body: { code: string }) =>
    request(httpV1.post<RecoveryCodesAnswer>('/twofa/v1/activate', body)),

  disableTwoFA: () => request(httpV1.post('/twofa/v1/disable', undefined, mayRepeat)),

  validateOTPTwoFA: (body: { code: string }, headers?: OrderHeaders) =>
    request(httpV1.post('/twofa/v1/validate-otp', body, checksCode(headers))),

  validateRecoveryCodeTwoFA: (body: { recoveryCode: string }, headers?: OrderHeaders) =>
    request(httpV1.post('/twofa/v1/validate-recovery-code', body, checksCode(headers))),

  /** The former codes stop working, also when the answer is lost: it is asked for once more. */
  updateRecoveryCodesTwoFA: () =>
    request(httpV1.put<RecoveryCodesAnswer>('/twofa/v1/recovery-codes', undefined, mayRepeat)),
};
