import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { useAppTranslation } from '@/localization/i18n';
import { toE164 } from '@/utils/phoneNumbers';
import { type ChangeFormProps, ProfileChangeForm } from './ProfileChangeForm';

export const ChangePhoneForm = observer(function ChangePhoneForm({
  store,
  close,
}: ChangeFormProps) {
  const t = useAppTranslation();
  const [phone, setPhone] = useState(store.profile?.phone ?? '');
  // There is nothing to confirm before the first edit.
  const [isValid, setValid] = useState(false);

  async function confirm() {
    const number = toE164(phone);
    if (number && (await store.updateProfilePhone(number))) close();
  }

  return (
    <ProfileChangeForm store={store} close={close} canConfirm={isValid} onConfirm={confirm}>
      <PhoneNumberInput
        error={store.error?.phone}
        onChange={(text, isComplete) => {
          setPhone(text);
          setValid(isComplete);
        }}
        phone={phone}
        placeholder={t('profilePhoneNumberPlaceholder')}
      />
    </ProfileChangeForm>
  );
});
