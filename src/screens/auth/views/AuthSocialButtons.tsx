import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegistrationSocialType } from '@/core/api/apiEnums';
import { onFbPress, onGooglePress } from '@/core/auth/socials';
import { useTracking } from '@/core/auth/useTracking';
import { googleAuth } from '@/core/build/storeAdapter';
import { useBusy } from '@/core/loading/useBusy';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { useSocialSignIn } from '../useSocialSignIn';
import { AuthSignInButton } from './AuthSignInButton';

interface AuthSocialButtonsProps {
  presentPlace: 'signUp' | 'loginIn';
}

export function AuthSocialButtons({ presentPlace }: AuthSocialButtonsProps) {
  const t = useAppTranslation();
  const tryToAuthorize = useSocialSignIn();
  const { transparency, request } = useTracking();
  const { isBusy, run } = useBusy();
  const [provider, setProvider] = useState<RegistrationSocialType>();
  const isSignIn = presentPlace === 'loginIn';

  const signInWithGoogle = () =>
    run(async () => {
      setProvider(RegistrationSocialType.Google);
      await onGooglePress(tryToAuthorize)();
    });

  const signInWithFacebook = () =>
    run(async () => {
      setProvider(RegistrationSocialType.Facebook);
      if (await request()) await onFbPress(tryToAuthorize)();
    });

  return (
    <View style={styles.column}>
      {googleAuth.isAvailable && (
        <AuthSignInButton
          icon="ic_google"
          title={t(isSignIn ? 'signInWithGoogle' : 'signUpWithGoogle')}
          isLoading={isBusy && provider === RegistrationSocialType.Google}
          onPress={signInWithGoogle}
        />
      )}
      {transparency !== 'denied' && (
        <AuthSignInButton
          icon="ic_facebook"
          title={t(isSignIn ? 'signInWithFacebook' : 'signUpWithFacebook')}
          isLoading={isBusy && provider === RegistrationSocialType.Facebook}
          onPress={signInWithFacebook}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: ms(16) } });
