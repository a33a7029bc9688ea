import { createContext, use } from 'react';
import type { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import type { ProfileStore } from './ProfileStore';

interface ProfileTab {
  profileStore: ProfileStore;
  twoFAStore: TwoFactorAuthStore;
  /** "biometric" brings the security settings into view. */
  scrollTo?: string;
}

export const ProfileTabContext = createContext<ProfileTab | undefined>(undefined);

/** What the sections and screens of one open profile share. There is nothing outside of it. */
export const useProfileTabContext = () => use(ProfileTabContext) as ProfileTab;
