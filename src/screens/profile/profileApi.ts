import { mayRepeat } from '@/core/api/httpClient';
import { httpV1 } from '@/core/api/httpV1';
import type { OrderHeaders } from '@/core/api/OrderKey';
import { outcomeOf } from '@/core/api/request';
import type { ItemsAnswer, SocialLogin, UnixSeconds, UploadFile } from '@/core/api/types';
import { upload } from '@/core/api/upload';

export type ProfileVerificationStatus =
  /** The account is blocked. */
  | 'INVALID'
  | 'NOT_VERIFIED'
  | 'IN_PROGRESS'
  /** The last request was refused and needs changes. */
  | 'REJECTED'
  | 'VERIFIED'
  | 'EXPIRATION_DATE_COMING_UP'
  /** The document has run out; a new one is enough. */
  | 'EXPIRED';

/** The wish to change what was verified. */
export interface ProfileChangeRequest {
  status: 'INVALID' | 'IN_PROGRESS' | 'ACCEPTED' | 'REJECTED';
  /** The customer has dismissed its result. */
  isClosed: boolean;
  /** Headline and explanation of a refusal. */
  reason?: string;
  comment?: string;
}

/** The signed-in customer, with what they chose in the profile. */
export interface UserProfile {
  firstName: string;
  middleName?: string;
  lastName: string;
  email: string;
  /** "+6281234567890" */
  phone: string;
  /** A calendar day, "1990-05-12". */
  dateOfBirth?: string;
  /** Alpha-3 code. */
  country: string;
  address?: string;
  /** Code of the language in which the broker writes to the customer. */
  language?: string;
  twoFA?: { isActive: boolean };
  verification?: {
    status: ProfileVerificationStatus;
    /** A calendar day. */
    documentExpirationDate?: string;
  };
  profileChangeRequest?: ProfileChangeRequest;
  /** The wish to replace the document: "IN_PROGRESS", "REJECTED", "EXPIRED" or "INVALID". */
  updatingDocumentRequest?: { status: string };
}

export interface SocialLink {
  name: 'google' | 'facebook' | 'apple';
  isLinked: boolean;
}

export interface SocialsAnswer {
  socials: SocialLink[];
}

export interface LoginHistoryItem {
  /** The device or client that signed in. */
  platform: string;
  ip: string;
  loggedInAt: UnixSeconds;
}

export type LoginHistoryAnswer = ItemsAnswer<LoginHistoryItem>;

/** Who the customer is, as their documents say. */
export interface VerificationInformation {
  firstName: string;
  lastName: string;
  middleName?: string;
  address?: string;
  /** Alpha-3 code. */
  country: string;
  documentNumber: string;
  /** A calendar day, "1990-05-12". */
  dateOfBirth: string;
  fileNames: string[];
}

/** The last request, with what became of it. */
export interface VerificationAnswer extends VerificationInformation {
  status: string;
  /** Headline and explanation of a refusal. */
  reason?: string;
  comment?: string;
}

export type VerificationDocumentRequest = Pick<
  VerificationInformation,
  'documentNumber' | 'fileNames'
>;

export interface VerificationRequestReply {
  /** The customer's place in the queue. */
  numberInLine: number;
  /** "24 hours" */
  responseTime: string;
}

const atOnce = { isImmediate: true };

/** None of these calls waits for the network or is sent again after a lost answer. */
export const profileApi = {
  fetchProfile: () => outcomeOf(httpV1.get<UserProfile>('/user/v1/profile')),

  updateFirstLastName: (names: Pick<UserProfile, 'firstName' | 'lastName'>) =>
    outcomeOf(httpV1.put('/user/v1/name', names, mayRepeat)),
  updatePhone: (body: Pick<UserProfile, 'phone'>) =>
    outcomeOf(httpV1.put('/user/v1/phone', body, mayRepeat)),
  changeAddress: (body: { address: string }) =>
    outcomeOf(httpV1.put('/user/v1/address', body, mayRepeat)),
  updateCountry: (body: Pick<UserProfile, 'country'>) =>
    outcomeOf(httpV1.patch('/user/v1/country', body, mayRepeat)),
  hideProfileChangeResult: () =>
    outcomeOf(httpV1.patch('/user/v1/hide-profile-change-result', undefined, mayRepeat)),

  fetchSocials: () => outcomeOf(httpV1.get<SocialsAnswer>('/auth/v1/user-socials')),
  linkSocial: (body: Omit<SocialLogin, 'partnerKey'>) =>
    outcomeOf(httpV1.post('/auth/v1/link-social', body, atOnce)),
  unlinkSocial: (body: Pick<SocialLogin, 'socialType'>) =>
    outcomeOf(httpV1.post('/auth/v1/unlink-social', body, atOnce)),

  fetchHistories: () => outcomeOf(httpV1.get<LoginHistoryAnswer>('/auth/v1/history-logins')),

  /** 404: the customer has sent no request yet. */
  fetchVerificationInformation: () =>
    outcomeOf(httpV1.get<VerificationAnswer>('/user/v1/verification')),
  /** For a verified customer it is the wish to change what was verified. */
  sendVerificationInformation: (
    isVerified: boolean,
    body: VerificationInformation,
    headers?: OrderHeaders,
  ) =>
    outcomeOf(
      httpV1.put<VerificationRequestReply>(
        isVerified ? '/user/v1/profile' : '/user/v1/verification',
        body,
        { ...atOnce, headers },
      ),
    ),
  sendVerificationDocument: (body: VerificationDocumentRequest, headers?: OrderHeaders) =>
    outcomeOf(
      httpV1.put<VerificationRequestReply>('/user/v1/verification-document', body, {
        ...atOnce,
        headers,
      }),
    ),
  uploadVerificationDocument: (file: UploadFile) =>
    outcomeOf(upload<{ fileName: string }>('/user-files/v1/verification', file)),
};
