import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { FlexSpace, ms, Spacer } from '@/theme';
import type { PasswordRules } from '@/utils/validators';
import { PasswordInput } from './PasswordInput';
import { PasswordRulesView } from './PasswordRulesView';

/** What each store that lets choose a password offers. */
export interface PasswordStore {
  password: string;
  passwordValidates: PasswordRules;
  isValidPassword: boolean;
  isProcessing: boolean;
  setPassword: (text?: string) => void;
  generatePassword: () => void;
}

interface NewPasswordFormProps {
  title: TranslationKey;
  store: PasswordStore;
  passwordError?: string;
  placeholder?: TranslationKey;
  hasSmallButton?: boolean;
  onSubmit: () => void;
}

/** A screen that asks for a new password, with its rules and a generator. */
export const NewPasswordForm = observer(function NewPasswordForm({
  title,
  store,
  passwordError,
  placeholder,
  hasSmallButton,
  onSubmit,
}: NewPasswordFormProps) {
  const t = useAppTranslation();
  const submit = () => {
    if (store.isValidPassword && !store.isProcessing) onSubmit();
  };
  return (
    <FormScreen
      title={t(title)}
      isSending={store.isProcessing}
      footer={
        <PrimaryButton
          disabled={!store.isValidPassword}
          isLoading={store.isProcessing}
          onPress={submit}
          title={t('continue')}
        />
      }
    >
      <PasswordInput
        autofocus
        onChange={store.setPassword}
        onSubmitPress={submit}
        passwordError={passwordError}
        placeholder={placeholder}
        value={store.password}
      />
      <Spacer vertical={ms(20)} />
      <PasswordRulesView validates={store.passwordValidates} />
      <PrimaryButton
        onPress={store.generatePassword}
        size={hasSmallButton ? 'small' : 'big'}
        style={styles.generate}
        title={t('generatePassword')}
        type="secondary"
      />
      <FlexSpace minHeight={ms(16)} />
    </FormScreen>
  );
});

const styles = StyleSheet.create({ generate: { marginTop: ms(12) } });
