/*
 * Shows the sign-up form for e-mail, names and country, and sends it through authStore, which
 * holds the typed values, their errors and the processing flag. Mounting drops a leftover social
 * attempt unless the route says that the customer came with a social account, and unmounting runs
 * the store's leaveSignUp. The selected country decides which availability check is asked for, and
 * its answer, together with a ban on the customer's own country, opens or closes registration.
 * Once the account is created, the customer goes on through the social sign-in or to the e-mail
 * code.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { NameInput } from '@/components/inputs/NameInput';
import { InformationView } from '@/components/rows/InformationView';
import { FormScreen } from '@/components/screen/FormScreen';
import { authStore, maxNameLength } from '@/core/auth/authStore';
import { letIn } from '@/core/auth/letIn';
import { countryStore } from '@/core/countries/countryStore';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { FlexSpace, ms, Spacer } from '@/theme';
import { enterWithSocial } from './useSocialSignIn';
import { AuthCountrySelection } from './views/AuthCountrySelection';
import { EmailInput } from './views/EmailInput';
import { RegistrationAvailabilityError } from './views/RegistrationAvailabilityError';

/**
 * Merged into the shared AppRoutes, so that useRouteParams knows the type of this route's params.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    SignUpEmailFirstLastNameScreen: { isSocial: boolean } | undefined;
  }
}

/** Registers a new customer, by e-mail or with the social account that led here. */
export const SignUpEmailFirstLastNameScreen = observer(function SignUpEmailFirstLastNameScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // The params may be undefined, which counts as a registration by e-mail.
  const isSocial = Boolean(useRouteParams<'SignUpEmailFirstLastNameScreen'>()?.isSocial);
  const firstNameField = useRef<TextInput>(null);
  const lastNameField = useRef<TextInput>(null);
  const { email, firstName, lastName, error, isEmailInUse, isProcessing } = authStore;
  const { selectedCountry } = countryStore;
  const availability = authStore.countryRegistrationAvailability;
  const isCountryForbidden = countryStore.rawUserCountry?.isForbidden === true;
  // Without an availability answer the form counts as open, so a pending check does not block it
  // by itself; an explicit ban does.
  const isOpen = !availability?.isForbidden && !isCountryForbidden;

  const open = useEffectEvent(() => {
    // Whatever is left of a broken-off social attempt must not turn this into a social registration.
    if (!isSocial) authStore.clearSocial();
  });
  useEffect(() => {
    open();
    // Returned, not called: React runs it as the cleanup when the screen unmounts.
    return authStore.leaveSignUp;
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another country may have other rules
  useEffect(() => {
    authStore.checkRegistrationAvailability();
  }, [selectedCountry]);

  function checkEmail() {
    // Without a key, the falsy value itself is handed on and t is not called.
    const key = authStore.emailValidationErrorKey;
    authStore.setEmailError(key && t(key));
  }

  async function register() {
    // The return key of the last name field comes here too, past the disabled button, so the
    // conditions are checked again. They are read from the store at the press, not from the last
    // rendering.
    if (!isOpen || !authStore.isSignUpButtonEnabled || authStore.isProcessing) return;
    // Read before the request, so that the way on depends on the token the registration started
    // with, whatever becomes of it during the wait.
    const byProvider = Boolean(authStore.socialToken);
    if (!(await authStore.createAccount())) return;
    // The e-mail way asks for focus first: whoever left during the request is not pulled to the
    // code step.
    if (byProvider) enterWithSocial();
    else if (navigation.isFocused()) letIn('emailCode');
  }

  function signInInstead() {
    // The sign-up is left before the sign-in is opened, so that the two forms do not pile up.
    navigation.goBack();
    navigation.navigate('SignInScreen');
  }

  return (
    <FormScreen
      title={t(isSocial && authStore.socialToken ? 'signUpWithEmailTitle' : 'createProfile')}
      isSending={isProcessing}
      footer={
        <View style={styles.footer}>
          {availability?.isForbidden && (
            <RegistrationAvailabilityError message={availability.message} />
          )}
          {isCountryForbidden && <InformationView type="error" text={t('countryIsNoAllowed')} />}
          <PrimaryButton
            disabled={!isOpen || !authStore.isSignUpButtonEnabled}
            isLoading={isProcessing}
            onPress={register}
            title={t('continue')}
          />
        </View>
      }
    >
      <EmailInput
        autofocus
        errorText={error.email}
        onBlur={checkEmail}
        onChange={authStore.setEmail}
        onLoginPress={isEmailInUse ? signInInstead : undefined}
        onSubmitPress={() => firstNameField.current?.focus()}
        value={email}
      />
      <NameInput
        {...nameField}
        ref={firstNameField}
        errorText={error.firstName || undefined}
        onChange={authStore.setFirstName}
        onSubmitPress={() => lastNameField.current?.focus()}
        placeholder={t('firstName')}
        textContentType="givenName"
        value={firstName}
      />
      <NameInput
        {...nameField}
        ref={lastNameField}
        errorText={error.lastName || undefined}
        onChange={authStore.setLastName}
        onSubmitPress={register}
        placeholder={t('lastName')}
        textContentType="familyName"
        value={lastName}
      />
      <Spacer vertical={ms(24)} />
      <AuthCountrySelection />
      <FlexSpace minHeight={ms(16)} />
    </FormScreen>
  );
});

const styles = StyleSheet.create({
  next: { marginTop: ms(16) },
  footer: { gap: ms(12) },
});

/**
 * Spread before the props of both name fields, so a prop written there wins. It stands below the
 * component because it is read at rendering, when the module has long been evaluated.
 */
const nameField = {
  autoCapitalize: 'sentences',
  containerStyle: styles.next,
  maxLength: maxNameLength,
  returnKeyType: 'next',
} as const;
