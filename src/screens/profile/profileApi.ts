import { httpV1 } from '@/core/api/httpV1';
import { outcomeOf } from '@/core/api/request';

/** The signed-in customer, with what they chose in the profile. */
export interface UserProfile {
  firstName: string;
  lastName: string;
  email: string;
  phone: string;
  /** Alpha-3 code. */
  country: string;
  /** Code of the language in which the broker writes to the customer. */
  language?: string;
  twoFA?: { isActive: boolean };
}

/** These calls neither wait for the network nor are sent again. */
export const profileApi = {
  fetchProfile: () => outcomeOf(httpV1.get<UserProfile>('/user/v1/profile')),
};
