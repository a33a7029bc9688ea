import { observer } from 'mobx-react-lite';
import { RegistrationSocialType } from '@/core/api/apiEnums';
import { onFbPress, onGooglePress } from '@/core/auth/socials';
import { useTracking } from '@/core/auth/useTracking';
import { googleAuth } from '@/core/build/storeAdapter';
import { useBusy } from '@/core/loading/useBusy';
import { useAppTranslation } from '@/localization/i18n';
import { useProfileTabContext } from '../ProfileTabContext';
import { isSocialLinked, linkSocial, offerUnlinkSocial } from '../socialLinks';
import { ProfileMenuItemView } from './ProfileMenuItemView';
import { ProfileSectionTitleView } from './ProfileSectionTitleView';

/** The providers by which the customer can sign in. */
export const ProfileSocialMediaView = observer(function ProfileSocialMediaView() {
  const t = useAppTranslation();
  const { transparency, request } = useTracking();
  const { run } = useBusy();
  const { profileStore } = useProfileTabContext();
  const { Google, Facebook } = RegistrationSocialType;

  const link = (type: RegistrationSocialType, token: string) =>
    linkSocial(profileStore, type, token);
  const linkedText = (type: RegistrationSocialType) =>
    isSocialLinked(profileStore, type) ? t('profileLinked') : undefined;

  const pressGoogle = async () =>
    isSocialLinked(profileStore, Google)
      ? offerUnlinkSocial(profileStore, Google)
      : onGooglePress(link)();

  async function pressFacebook() {
    if (!(await request())) return;
    if (isSocialLinked(profileStore, Facebook)) offerUnlinkSocial(profileStore, Facebook);
    else await onFbPress(link)();
  }

  return (
    <>
      <ProfileSectionTitleView title={t('profileSocialMediaLogin')} />
      {googleAuth.isAvailable && (
        <ProfileMenuItemView
          title={t('profileGoogle')}
          titleIcon="ic_google"
          skipTintTitleIcon
          value={linkedText(Google)}
          onPress={() => run(pressGoogle)}
        />
      )}
      {transparency !== 'denied' && (
        <ProfileMenuItemView
          title={t('profileFacebook')}
          titleIcon="ic_facebook"
          skipTintTitleIcon
          value={linkedText(Facebook)}
          onPress={() => run(pressFacebook)}
        />
      )}
    </>
  );
});
