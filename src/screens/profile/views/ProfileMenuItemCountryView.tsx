import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { countryRegionKeys } from '@/components/countries/countryRegionKeys';
import { SelectCountrySheet } from '@/components/countries/SelectCountrySheet';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { countryStore } from '@/core/countries/countryStore';
import { useAppTranslation } from '@/localization/i18n';
import { useProfileTabContext } from '../ProfileTabContext';
import { ProfileMenuItemView } from './ProfileMenuItemView';

/** The customer's country. A verified one changes by a new verification only. */
export const ProfileMenuItemCountryView = observer(function ProfileMenuItemCountryView() {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  const { profileStore } = useProfileTabContext();
  const { profile, isProcessing, updateCountry, verificationStatus = '' } = profileStore;
  const isFixed = ['VERIFIED', 'EXPIRATION_DATE_COMING_UP'].includes(verificationStatus);

  const open = () => {
    if (!isProcessing) sheet.current?.present();
  };

  return (
    <>
      <ProfileMenuItemView
        title={t(countryRegionKeys.country)}
        value={countryStore.findById(profile?.country)?.name}
        onPress={isFixed ? undefined : open}
      />
      <SelectCountrySheet
        ref={sheet}
        code={profile?.country}
        onSelect={({ A3 }) => updateCountry(A3)}
      />
    </>
  );
});
