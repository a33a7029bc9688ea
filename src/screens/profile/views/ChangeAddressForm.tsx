import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { useAppTranslation } from '@/localization/i18n';
import { type ChangeFormProps, ProfileChangeForm } from './ProfileChangeForm';

export const ChangeAddressForm = observer(function ChangeAddressForm({
  store,
  close,
}: ChangeFormProps) {
  const t = useAppTranslation();
  const [address, setAddress] = useState(store.profile?.address ?? '');

  async function confirm() {
    if (await store.updateAddress(address)) close();
  }

  return (
    <ProfileChangeForm store={store} close={close} canConfirm={address !== ''} onConfirm={confirm}>
      <PrimaryInput
        autoCapitalize="sentences"
        errorText={store.error?.address}
        onChange={setAddress}
        placeholder={t('addressPlaceholder')}
        textContentType="fullStreetAddress"
        value={address}
      />
    </ProfileChangeForm>
  );
});
