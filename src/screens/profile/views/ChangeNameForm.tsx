import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { useAppTranslation } from '@/localization/i18n';
import { nameSanitize } from '@/utils/validators';
import { type ChangeFormProps, ProfileChangeForm } from './ProfileChangeForm';

export const ChangeNameForm = observer(function ChangeNameForm({ store, close }: ChangeFormProps) {
  const translate = useAppTranslation();
  const [firstName, setFirstName] = useState(store.profile?.firstName ?? '');
  const [lastName, setLastName] = useState(store.profile?.lastName ?? '');

  async function confirm() {
    if (await store.updateUserFirstLastName(firstName, lastName)) close();
  }

  return (
    <ProfileChangeForm
      store={store}
      close={close}
      canConfirm={firstName !== '' && lastName !== ''}
      onConfirm={confirm}
    >
      <PrimaryInput
        autoCapitalize="words"
        errorText={store.error?.firstName}
        maxLength={32}
        onChange={(text) => setFirstName(nameSanitize(text))}
        placeholder={translate('profileFirstNamePlaceholder')}
        textContentType="givenName"
        value={firstName}
      />
      <PrimaryInput
        autoCapitalize="words"
        errorText={store.error?.lastName}
        maxLength={32}
        onChange={(text) => setLastName(nameSanitize(text))}
        placeholder={translate('profileLastNamePlaceholder')}
        textContentType="familyName"
        value={lastName}
      />
    </ProfileChangeForm>
  );
});
