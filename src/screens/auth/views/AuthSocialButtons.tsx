import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegistrationSocialType } from '@/core/apiEnums';
import { onFbPress, onGooglePress } from '@/core/auth/socials';
import { googleAuth } from '@/core/storeAdapter';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { useSocialSignIn } from '../useSocialSignIn';
import { useTracking } from '../useTracking';
import { AuthSignInButton } from './AuthSignInButton';

interface AuthSocialButtonsProps {
  presentPlace: 'signUp' | 'loginIn';
}

export function AuthSocialButtons({ presentPlace }: AuthSocialButtonsProps) {
  const translate = useAppTranslation();
  const tryToAuthorize = useSocialSignIn();
  const { transparency, request } = useTracking();
  const isBusy = useRef(false);
  const [running, setRunning] = useState<RegistrationSocialType>();
  const isSignIn = presentPlace === 'loginIn';

  async function run(provider: RegistrationSocialType, signIn: () => Promise<void>) {
    if (isBusy.current) return;
    isBusy.current = true;
    setRunning(provider);
    try {
      await signIn();
    } finally {
      isBusy.current = false;
      setRunning(undefined);
    }
  }

  async function signInWithFacebook() {
    if (await request()) await onFbPress(tryToAuthorize)();
  }

  return (
    <View style={styles.column}>
      {googleAuth.isAvailable && (
        <AuthSignInButton
          icon="ic_google"
          title={translate(isSignIn ? 'signInWithGoogle' : 'signUpWithGoogle')}
          isLoading={running === RegistrationSocialType.Google}
          onPress={() => run(RegistrationSocialType.Google, onGooglePress(tryToAuthorize))}
        />
      )}
      {transparency !== 'denied' && (
        <AuthSignInButton
          icon="ic_facebook"
          title={translate(isSignIn ? 'signInWithFacebook' : 'signUpWithFacebook')}
          isLoading={running === RegistrationSocialType.Facebook}
          onPress={() => run(RegistrationSocialType.Facebook, signInWithFacebook)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: ms(16) } });
