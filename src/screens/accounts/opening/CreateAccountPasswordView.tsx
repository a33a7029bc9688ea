import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { SectionHeader } from '@/components/rows/SectionHeader';
import { MTCreatePasswordView } from '@/components/trading/MTCreatePasswordView';
import type { AccountPasswordRequirementsStore } from '@/core/trading/AccountPasswordRequirementsStore';
import { useAppTranslation } from '@/localization/i18n';

interface CreateAccountPasswordViewProps {
  /** Holds the password of the new account. */
  store: { password: string; setPassword: (password: string) => void };
  passwordStore: AccountPasswordRequirementsStore;
}

export const CreateAccountPasswordView = observer(function CreateAccountPasswordView({
  store,
  passwordStore,
}: CreateAccountPasswordViewProps) {
  const t = useAppTranslation();
  return (
    <View>
      <SectionHeader title={t('createPasswordTitle')} titleFontFamily="f14w500" />
      <MTCreatePasswordView
        store={passwordStore}
        password={store.password}
        setPassword={store.setPassword}
      />
    </View>
  );
});
