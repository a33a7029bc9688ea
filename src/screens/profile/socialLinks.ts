import { showHelp } from '@/components/sheets/showHelp';
import { RegistrationSocialType } from '@/core/api/apiEnums';
import { showErrorToast } from '@/core/api/refuse';
import { isTransientFailure } from '@/core/api/sessionRecovery';
import { whileCovered } from '@/core/loading/whileCovered';
import { signInEra } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import { delay } from '@/utils/delay';
import type { ProfileStore } from './ProfileStore';

const names = {
  [RegistrationSocialType.Invalid]: undefined,
  [RegistrationSocialType.Google]: 'google',
  [RegistrationSocialType.Facebook]: 'facebook',
  [RegistrationSocialType.Apple]: 'apple',
};

const findLink = ({ socials }: ProfileStore, type: RegistrationSocialType) =>
  socials.find(({ name }) => name === names[type]);

export const isSocialLinked = (store: ProfileStore, type: RegistrationSocialType) =>
  findLink(store, type)?.isLinked === true;

/** Covers the app while it runs, and a second longer, so that the row's new state is seen. */
const coveredUntilSeen = (operation: () => Promise<void>) =>
  whileCovered(() => operation().finally(() => delay(1000)));

/** Lets the customer sign in with a provider. What holds afterwards, the refetched list tells. */
export async function linkSocial(store: ProfileStore, type: RegistrationSocialType, token: string) {
  // The provider's page may answer when another customer has come in.
  if (store.era !== signInEra()) return;
  await coveredUntilSeen(async () => {
    const { refusal, isKnown } = await store.linkSocial(type, token);
    const link = findLink(store, type);
    if (link?.isLinked) return;
    if (!isKnown || (refusal && isTransientFailure(refusal))) showErrorToast(refusal);
    else if (link) showErrorToast(translate('errorLinkSocialToAccount'));
  });
}

const unlinkSocial = (store: ProfileStore, type: RegistrationSocialType) =>
  coveredUntilSeen(async () => {
    const { refusal } = await store.unlinkSocial(type);
    if (refusal && isSocialLinked(store, type)) showErrorToast(refusal);
  });

export const offerUnlinkSocial = (store: ProfileStore, type: RegistrationSocialType) =>
  showHelp({
    title: translate('disableSocialMediaLoginTitle'),
    message: translate('disableSocialMediaLoginMessage'),
    buttons: [
      {
        title: translate('disableSocialMediaLoginButton'),
        onPress: () => unlinkSocial(store, type),
      },
      { title: translate('cancel'), type: 'secondary' },
    ],
  });
