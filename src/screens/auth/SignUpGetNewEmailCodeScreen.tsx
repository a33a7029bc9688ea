import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { InputCounterButton } from '@/components/inputs/InputCounterButton';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { authStore } from '@/core/auth/authStore';
import { currentUserStore } from '@/core/currentUserStore';
import { emitter } from '@/core/emitter';
import { useAppNavigation } from '@/core/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { isValidEmail } from '@/utils/isValidEmail';
import { AuthScreen } from './views/AuthScreen';

/** Sends the confirmation again, to another address where the first was wrong. */
export const SignUpGetNewEmailCodeScreen = observer(function SignUpGetNewEmailCodeScreen() {
  const translate = useAppTranslation();
  const navigation = useAppNavigation();
  const [initialEmail] = useState(
    () => authStore.email || currentUserStore.currentUser?.email || '',
  );
  const [email, setEmail] = useState(initialEmail);
  const [counter, setCounter] = useState({ counter: 0 });
  const { error, isSendingEmailConfirmation } = authStore;
  const isValid = isValidEmail(email);

  const askDeadline = useEffectEvent(async () => {
    setCounter({ counter: await authStore.getEmailConfirmationRequest() });
  });
  useEffect(() => {
    askDeadline();
  }, []);

  async function resend() {
    const { timer } = await authStore.resendEmailConfirmationRequest();
    setCounter({ counter: timer });
  }

  async function getNewCode() {
    if (!isValid || authStore.isSendingEmailConfirmation) return;
    const isChanged = email !== initialEmail;
    authStore.setEmail(email);
    const { isSuccess, timer } = await (isChanged
      ? authStore.sendEmailConfirmationRequest()
      : authStore.resendEmailConfirmationRequest());
    setCounter({ counter: timer });
    if (isSuccess) {
      emitter.emit('resetEmailCodeTimer', { skipNotifyBack: true, timer });
      navigation.goBack();
      return;
    }
    // Codes are checked against the old address again; why the new one was refused stays readable.
    const { email: message } = authStore.error;
    authStore.setEmail(initialEmail);
    authStore.setEmailError(message);
  }

  return (
    <AuthScreen
      title={translate('didntReceiveEmail')}
      footer={
        <PrimaryButton
          disabled={!isValid}
          isLoading={isSendingEmailConfirmation}
          onPress={getNewCode}
          title={translate('getNewCode')}
        />
      }
    >
      <AppText color="gray600">{translate('didntReceiveEmailScreenDescription')}</AppText>
      <PrimaryInput
        autofocus
        containerStyle={styles.field}
        endComponents={[
          <InputCounterButton
            key="resend"
            counter={counter}
            icon="ic_clock"
            isLoading={isSendingEmailConfirmation}
            onPress={resend}
            text={translate('send')}
            textColor="primary500"
            tint="primary500"
          />,
        ]}
        errorText={error.email || error.msg || undefined}
        keyboardType="email-address"
        onBlur={() => authStore.setEmailError(isValid ? undefined : translate('emailError'))}
        onChange={(text) => {
          setEmail(text);
          authStore.setEmailError();
        }}
        onSubmitPress={getNewCode}
        placeholder={translate('emailPlaceholder')}
        returnKeyType="next"
        textContentType="emailAddress"
        value={email}
      />
    </AuthScreen>
  );
});

const styles = StyleSheet.create({ field: { marginTop: ms(20) } });
