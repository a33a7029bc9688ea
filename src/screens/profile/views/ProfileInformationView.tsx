import { observer } from 'mobx-react-lite';
import { currentUserStore } from '@/core/session/currentUserStore';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { formatDay } from '@/utils/birthDates';
import { useProfileTabContext } from '../ProfileTabContext';
import { ChangeAddressForm } from './ChangeAddressForm';
import { ChangePhoneForm } from './ChangePhoneForm';
import { ProfileChangeMenuItem } from './ProfileChangeMenuItem';
import { ProfileChangeStatusView } from './ProfileChangeStatusView';
import { ProfileMenuItemCountryView } from './ProfileMenuItemCountryView';
import { ProfileMenuItemView } from './ProfileMenuItemView';
import { ProfileSectionTitleView } from './ProfileSectionTitleView';

export const ProfileInformationView = observer(function ProfileInformationView() {
  const t = useAppTranslation();
  const { profile } = useProfileTabContext().profileStore;
  const dateOfBirth = formatDay(profile?.dateOfBirth, 'd MMM yyyy');
  return (
    <>
      <ProfileSectionTitleView title={t('profileInformation')} />
      <ProfileMenuItemView title={t('profileEmail')} value={profile?.email} />
      <ProfileChangeMenuItem
        title="profilePhoneNumber"
        value={ltrIsolate(profile?.phone)}
        sheetTitle="profileChangePhoneNumber"
        Form={ChangePhoneForm}
      />
      {dateOfBirth && (
        <ProfileMenuItemView title={t('profileDateOfBirthPlaceholder')} value={dateOfBirth} />
      )}
      <ProfileMenuItemCountryView />
      {currentUserStore.isVerified && (
        <ProfileChangeMenuItem
          title="profileAddress"
          value={profile?.address}
          sheetTitle="profileChangeAddress"
          Form={ChangeAddressForm}
        />
      )}
      <ProfileChangeStatusView />
    </>
  );
});
