import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useScreenTitle } from '@/components/headers/useScreenTitle';
import { authStore } from '@/core/auth/authStore';
import { firstPassword } from '@/core/auth/firstPassword';
import { getPackageVersion } from '@/core/build/versionCheck';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { localAuthStore } from '@/core/session/localAuthStore';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { isProduction } from '@/settings';
import { AppText, appTheme, FlexSpace, ms, SafeAreaSpacer, sizes } from '@/theme';
import { AuthSignInButton } from './views/AuthSignInButton';
import { AuthSocialButtons } from './views/AuthSocialButtons';
import { AuthSwitchLine } from './views/AuthSwitchLine';
import { TermsAndServicesView } from './views/TermsAndServicesView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ChooseAuthTypeScreen: undefined;
  }
}

/** The first screen of everybody who is not signed in. */
export function ChooseAuthTypeScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const heading = useScreenTitle();

  const leaveLastSession = useEffectEvent(() => {
    // The start-up stopped before it knew whether somebody is signed in.
    if (localAuthStore.loginState === 'init') return;
    if (firstPassword.isExpected()) return navigation.navigate('SignUpCreatePasswordScreen');
    appState.closeSession();
    for (const key of ['email', 'password'] as const) appState.delete(key);
    authStore.clear();
    appState.set('didShowPermissions', false);
    if (!appState.getBoolean('moveToLoginOnLogout')) return;
    appState.delete('moveToLoginOnLogout');
    navigation.navigate('SignInScreen');
  });
  useEffect(() => leaveLastSession(), []);

  return (
    <ScrollView
      style={appTheme.mainMasterLayout}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      <FlexSpace />
      <View style={styles.welcome}>
        <AppText
          ref={heading}
          accessibilityLabel={`${t('welcomeTo')} Velmora`}
          accessibilityRole="header"
          fontFamily="f22w500"
          textAlign="center"
        >
          {t('welcomeTo')}
        </AppText>
        <IconView icon="ic_logo" />
      </View>
      <FlexSpace />
      <AuthSocialButtons presentPlace="signUp" />
      <AuthSignInButton
        email
        icon="ic_mail"
        title={t('signUpWithEmail')}
        onPress={() => navigation.navigate('SignUpEmailFirstLastNameScreen')}
      />
      <AuthSwitchLine
        question={t('alreadyHaveAnAccount')}
        answer={t('signIn')}
        onPress={() => navigation.navigate('SignInScreen')}
      />
      <TermsAndServicesView />
      <AppText color="textTertiary" fontFamily="f12w400" textAlign="center">
        {`${getPackageVersion()}.${isProduction() ? 'p' : 'd'}`}
      </AppText>
      <SafeAreaSpacer type="bottom" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    gap: ms(16),
    paddingHorizontal: ms(16),
    paddingTop: sizes.safeAreaTop + ms(16),
  },
  welcome: { alignItems: 'center', gap: ms(12) },
});
