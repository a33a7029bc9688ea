import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { NameInput } from '@/components/inputs/NameInput';
import { useAppTranslation } from '@/localization/i18n';
import { type ChangeFormProps, ProfileChangeForm } from './ProfileChangeForm';

export const ChangeNameForm = observer(function ChangeNameForm({ store, close }: ChangeFormProps) {
  const t = useAppTranslation();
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
      <NameInput
        autoCapitalize="words"
        errorText={store.error?.firstName}
        maxLength={32}
        onChange={setFirstName}
        placeholder={t('profileFirstNamePlaceholder')}
        textContentType="givenName"
        value={firstName}
      />
      <NameInput
        autoCapitalize="words"
        errorText={store.error?.lastName}
        maxLength={32}
        onChange={setLastName}
        placeholder={t('profileLastNamePlaceholder')}
        textContentType="familyName"
        value={lastName}
      />
    </ProfileChangeForm>
  );
});
