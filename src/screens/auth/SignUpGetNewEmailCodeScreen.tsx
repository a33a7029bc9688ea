/*
 * Lets a customer who waits for the confirmation mail ask for it again or correct the address. The
 * typed address stays in local state until it is submitted; then authStore sends the request, and
 * its result restarts the countdown here and, on success, on the code screen through the emitter.
 * A successful submit returns to the code screen, while a refusal puts the old address back into
 * the store and keeps the reason visible. Signing in as somebody else logs the present session
 * out.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { ResendButton } from '@/components/inputs/ResendButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { authStore, type EmailCodeResult } from '@/core/auth/authStore';
import { useBusy } from '@/core/loading/useBusy';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, FlexSpace, ms } from '@/theme';
import { isValidEmail } from '@/utils/isValidEmail';
import { useResendCounter } from './useResendCounter';
import { AuthSwitchLine } from './views/AuthSwitchLine';
import { EmailInput } from './views/EmailInput';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    SignUpGetNewEmailCodeScreen: undefined;
  }
}

/** Sends the confirmation again, to another address where the first was wrong. */
export const SignUpGetNewEmailCodeScreen = observer(function SignUpGetNewEmailCodeScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // Kept from the first rendering, because it is what the typed address is compared with and what
  // a refusal restores, even if the store changes in between.
  const [initialEmail] = useState(authStore.accountEmail);
  const [email, setEmail] = useState(initialEmail);
  const { counter, restart } = useResendCounter();
  const { error, isSendingEmailConfirmation } = authStore;
  const isValid = isValidEmail(email);
  const { isBusy, run } = useBusy();

  // The error lives in the shared store, so it would otherwise outlast this screen and show up on
  // another form.
  useEffect(() => () => authStore.clearError(), []);

  const checkEmail = () => authStore.setEmailError(isValid ? undefined : t('emailError'));

  /** The screen before awaits the new code too. */
  function follow({ isSuccess, timer }: EmailCodeResult) {
    // The countdown takes the timer of a refusal too, but the other screen hears of a success
    // alone, since a refusal brings it no new code.
    restart(timer);
    if (isSuccess) emitter.emit('resetEmailCodeTimer', { skipNotifyBack: true, timer });
    return isSuccess;
  }

  const resend = async () => follow(await authStore.resendEmailConfirmationRequest());

  async function getNewCode() {
    if (!isValid) return checkEmail();
    if (authStore.isSendingEmailConfirmation) return;
    const isChanged = email !== initialEmail;
    // The request takes no argument, so the typed address has to be in the store before it starts.
    authStore.setEmail(email);
    const result = await (isChanged
      ? authStore.sendEmailConfirmationRequest()
      : authStore.resendEmailConfirmationRequest());
    if (follow(result)) {
      // Going back while another screen has the focus would close that one instead.
      if (navigation.isFocused()) navigation.goBack();
      return;
    }
    // Codes are checked against the old address again; why the new one was refused stays readable.
    const { email: message } = authStore.error;
    authStore.setEmail(initialEmail);
    // Comes after setEmail and uses the copy taken before it, so the message survives even if
    // setting the address resets the error.
    authStore.setEmailError(message);
  }

  const submit = () => run(getNewCode);

  /** The app comes back to this step at every start: without a way out nobody else could sign in. */
  function signInInstead() {
    appState.logout();
    // Set after the logout, so that nothing the logout clears can take the flag along.
    appState.set('moveToLoginOnLogout', true);
  }

  return (
    <FormScreen
      title={t('didntReceiveEmail')}
      isSending={isBusy}
      footer={
        <PrimaryButton
          disabled={!isValid}
          isLoading={isSendingEmailConfirmation}
          onPress={submit}
          title={t('getNewCode')}
        />
      }
    >
      <AppText color="gray600">{t('didntReceiveEmailScreenDescription')}</AppText>
      <EmailInput
        autofocus
        containerStyle={styles.field}
        errorText={error.email || error.msg}
        onBlur={checkEmail}
        onChange={(text) => {
          // Typing leaves the store's address alone; just the message about the previous text is
          // withdrawn.
          setEmail(text);
          authStore.setEmailError();
        }}
        onSubmitPress={submit}
        value={email}
      />
      {/* Beside the address it would cut it off. */}
      <View style={styles.resend}>
        <ResendButton counter={counter} isLoading={isSendingEmailConfirmation} onPress={resend} />
      </View>
      <FlexSpace minHeight={ms(24)} />
      <AuthSwitchLine
        question={t('alreadyHaveAnAccount')}
        answer={t('signIn')}
        onPress={signInInstead}
      />
    </FormScreen>
  );
});

const styles = StyleSheet.create({
  field: { marginTop: ms(20) },
  resend: { alignSelf: 'flex-end', marginTop: ms(12) },
});
