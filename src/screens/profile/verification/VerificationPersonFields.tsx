import { observer } from 'mobx-react-lite';
import { CountryField } from '@/components/countries/CountryField';
import { countryRegionKeys } from '@/components/countries/countryRegionKeys';
import { NameInput } from '@/components/inputs/NameInput';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { DateDropdownSelection } from '@/components/selection/DateDropdownSelection';
import { useAppTranslation } from '@/localization/i18n';
import { datePickerMaximumDate } from '@/utils/birthDates';
import type { ProfileVerificationStore } from './ProfileVerificationStore';

/** Who the customer is, as their document says. */
export const VerificationPersonFields = observer(function VerificationPersonFields({
  store,
}: {
  store: ProfileVerificationStore;
}) {
  const t = useAppTranslation();
  const { error } = store;
  return (
    <>
      <NameInput
        white
        autoCapitalize="words"
        errorText={error?.firstName}
        maxLength={32}
        nativeID="firstName"
        onChange={store.setFirstName}
        placeholder={t('profileFirstNamePlaceholder')}
        textContentType="givenName"
        value={store.firstName}
      />
      <NameInput
        white
        autoCapitalize="words"
        errorText={error?.middleName}
        maxLength={32}
        nativeID="middleName"
        onChange={store.setMiddleName}
        placeholder={t('profileMiddlePlaceholder')}
        value={store.middleName}
      />
      <NameInput
        white
        autoCapitalize="words"
        errorText={error?.lastName}
        maxLength={32}
        nativeID="lastName"
        onChange={store.setLastName}
        placeholder={t('profileLastNamePlaceholder')}
        textContentType="familyName"
        value={store.lastName}
      />
      <DateDropdownSelection
        date={store.dateOfBirth}
        displayFormat="dd-MM-yyyy"
        maxDate={datePickerMaximumDate()}
        onSelect={store.setDateOfBirth}
        title="profileDateOfBirthPlaceholder"
      />
      <CountryField
        code={store.countryAlpha3}
        onSelect={store.setCountry}
        placeholder={countryRegionKeys.profileSelectCountry}
      />
      <PrimaryInput
        white
        autoCapitalize="sentences"
        errorText={error?.address}
        maxLength={512}
        nativeID="address"
        onChange={store.setAddress}
        placeholder={t('profileAddressPlaceholder')}
        textContentType="fullStreetAddress"
        value={store.address}
      />
    </>
  );
});
