import { RegistrationSocialType } from './apiEnums';

/** What a provider gave its customer, by the name that the backend reads it under. */
export const socialProof = (type?: number, token?: string) =>
  type === RegistrationSocialType.Apple ? { authorizationCode: token } : { accessToken: token };
