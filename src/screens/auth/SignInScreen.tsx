import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PasswordInput } from '@/components/password/PasswordInput';
import { FormScreen } from '@/components/screen/FormScreen';
import { authStore } from '@/core/auth/authStore';
import { letIn } from '@/core/auth/letIn';
import { openChooseEndpoint, openChooseTestAccount } from '@/core/build/debugPickers';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { useAppTranslation } from '@/localization/i18n';
import { isProduction } from '@/settings';
import { AppText, FlexSpace, ms, Spacer } from '@/theme';
import { AuthSocialButtons } from './views/AuthSocialButtons';
import { AuthSwitchLine } from './views/AuthSwitchLine';
import { EmailInput } from './views/EmailInput';
import { OrLineView } from './views/OrLineView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    SignInScreen: undefined;
  }
}

export const SignInScreen = observer(function SignInScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const emailField = useRef<TextInput>(null);
  const passwordField = useRef<TextInput>(null);
  /** The screen put the focus there: leaving the empty field for another way in is no mistake. */
  const isFocusOurs = useRef(false);
  const { email, password, error, isProcessing, isLoginButtonEnabled } = authStore;
  const isResetWanted = authStore.resetPassword === true;

  const open = useEffectEvent(() => {
    // Where the start-up has stopped, they belong to a session whose PIN nobody has asked for.
    if (localAuthStore.loginState !== 'init') {
      const storedPassword = appState.getPassword();
      const storedEmail = appState.getString('email');
      if (storedPassword) authStore.setPassword(storedPassword);
      if (storedEmail) authStore.setEmail(storedEmail);
    }
    isFocusOurs.current = !authStore.email;
    if (!authStore.email) emailField.current?.focus();
    else if (!authStore.password) passwordField.current?.focus();
  });
  useEffect(() => {
    open();
    return authStore.leaveSignIn;
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (!isResetWanted) return;
      authStore.resetPassword = undefined;
      navigation.navigate('PersonalAreaUpdatedScreen', { email: authStore.email });
    }, [isResetWanted, navigation]),
  );

  function checkEmail() {
    const isUntouched = isFocusOurs.current && authStore.email === '';
    isFocusOurs.current = false;
    const isAccepted = isUntouched || authStore.isValidEmail;
    authStore.setEmailError(isAccepted ? undefined : t('emailError'));
  }

  async function signIn() {
    if (!authStore.isLoginButtonEnabled || authStore.isProcessing) return;
    if (!(await authStore.login())) return;
    const isUnconfirmed = currentUserStore.currentUser?.isEmailConfirmed === false;
    letIn(isUnconfirmed ? 'emailCode' : 'createPin');
  }

  return (
    <FormScreen title={t('signInTitle')} isSending={isProcessing}>
      <EmailInput
        ref={emailField}
        errorText={error.email}
        onBlur={checkEmail}
        onChange={authStore.setEmail}
        onSubmitPress={() => passwordField.current?.focus()}
        value={email}
        withBottomText
      />
      <Spacer vertical={ms(8)} />
      <PasswordInput
        ref={passwordField}
        isCurrent
        onChange={authStore.setPassword}
        onSubmitPress={signIn}
        passwordError={error.password}
        value={password}
      />
      <AppTouchable
        hitSlop={ms(12)}
        onPress={() => navigation.navigate('PasswordRecoveryScreen', { email: authStore.email })}
        style={styles.forgot}
      >
        <AppText color="textLink">{t('forgotPassword')}</AppText>
      </AppTouchable>
      <FlexSpace minHeight={ms(24)} />
      {!isProduction() && (
        <View style={styles.debug}>
          <PrimaryButton type="text" title="test accounts" onPress={openChooseTestAccount} />
          <PrimaryButton type="text" title="choose endpoint" onPress={openChooseEndpoint} />
        </View>
      )}
      <PrimaryButton
        disabled={!isLoginButtonEnabled}
        isLoading={isProcessing}
        onPress={signIn}
        title={t('continue')}
      />
      <OrLineView marginVertical={ms(32)} />
      <AuthSocialButtons presentPlace="loginIn" />
      <Spacer vertical={ms(16)} />
      <AuthSwitchLine
        question={t('doNotHavAnAccountAnAccount')}
        answer={t('signUp')}
        onPress={navigation.goBack}
      />
    </FormScreen>
  );
});

const styles = StyleSheet.create({
  forgot: { alignSelf: 'flex-end', marginTop: ms(12) },
  debug: { flexDirection: 'row', justifyContent: 'space-between' },
});
