import type {
  ProfileChangeRequest,
  ProfileVerificationStatus,
  UserProfile,
  VerificationInformation,
  VerificationRequestReply,
} from '../../src/screens/profile/profileApi.ts';
import type { Customer } from './customers.ts';

/** What a customer has asked for, and what became of it. */
export interface IdentityRequest
  extends VerificationInformation,
    Omit<ProfileChangeRequest, 'status'> {
  /** Verified customers change who they are, or only replace a document that has run out. */
  kind: 'verification' | 'change' | 'document';
  status: 'IN_PROGRESS' | 'ACCEPTED' | 'REJECTED';
}

/** Who a customer is, as far as the broker knows. */
export interface Identity extends Pick<UserProfile, 'middleName' | 'dateOfBirth' | 'address'> {
  status: ProfileVerificationStatus;
  /** Last day of the document: "2028-05-12". */
  expiresOn?: string;
  /** The last one. */
  request?: IdentityRequest;
}

const day = 24 * 3_600_000;

/** "2028-05-12", so many days from now. */
export const dayAfter = (now: number, days: number) =>
  new Date(now + days * day).toISOString().slice(0, 10);

/** Puts a request into the queue. */
export function ask(
  { identity }: Customer,
  kind: IdentityRequest['kind'],
  information: VerificationInformation,
): VerificationRequestReply {
  identity.request = { ...information, kind, status: 'IN_PROGRESS', isClosed: false };
  if (kind === 'verification') identity.status = 'IN_PROGRESS';
  return { numberInLine: 3, responseTime: '24 hours' };
}

function accept({ identity, user }: Customer, request: IdentityRequest) {
  const { firstName, lastName, country, middleName, dateOfBirth, address } = request;
  request.status = 'ACCEPTED';
  Object.assign(user, { firstName, lastName, country, alpha3: country });
  Object.assign(identity, { middleName, dateOfBirth, address: address ?? identity.address });
}

export interface Verdict {
  status: ProfileVerificationStatus;
  reason?: string;
  comment?: string;
}

/** What an employee decides on the control page: about the request that waits, else about the customer. */
export function decide(customer: Customer, { status, reason, comment }: Verdict, now: number) {
  const { identity, user } = customer;
  const { request } = identity;
  if (request?.status === 'IN_PROGRESS' && status === 'REJECTED') {
    Object.assign(request, { status, reason, comment });
    if (request.kind === 'verification') identity.status = status;
    return;
  }
  if (request?.status === 'IN_PROGRESS' && status === 'VERIFIED') accept(customer, request);
  identity.status = status;
  user.isVerified = ['VERIFIED', 'EXPIRATION_DATE_COMING_UP'].includes(status);
  const days = { VERIFIED: 5 * 365, EXPIRATION_DATE_COMING_UP: 20, EXPIRED: -1 }[status as string];
  identity.expiresOn = days === undefined ? undefined : dayAfter(now, days);
}
