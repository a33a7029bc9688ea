import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { CodeScreen } from '@/components/screen/CodeScreen';
import { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { currentUserStore } from '@/core/session/currentUserStore';
import { useAppTranslation } from '@/localization/i18n';
import { emailMask } from '@/utils/emailMask';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    TwoFactorVerifyOTPScreen: { store: TwoFactorAuthStore };
  }
}

/** Takes the e-mailed code that begins the set-up of two-factor authentication. */
export const TwoFactorVerifyOTPScreen = observer(function TwoFactorVerifyOTPScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<'TwoFactorVerifyOTPScreen'>();
  const [store] = useState(() => params?.store ?? new TwoFactorAuthStore());
  const [code, setCode] = useState('');
  const [counter, setCounter] = useState({ counter: store.resendAfter });

  async function resend() {
    await store.resendActivationRequest();
    setCounter({ counter: store.resendAfter });
  }

  async function confirm() {
    if (code === '' || store.isProcessing) return;
    if ((await store.confirmActivationRequest(code)) && navigation.isFocused()) {
      navigation.navigate('TwoFactorAuthScreen', { store });
    }
  }

  return (
    <CodeScreen
      title={t('confirmTitle')}
      description={t('confirmDescription', {
        email: emailMask(currentUserStore.currentUser?.email),
      })}
      code={code}
      codeError={store.error?.code}
      counter={counter}
      isConfirming={store.isProcessing}
      isSending={store.isProcessing}
      keyboardType="number-pad"
      onChange={(text) => {
        setCode(text);
        store.clearError();
      }}
      onConfirm={confirm}
      onResend={resend}
      resendText="resendCode"
    />
  );
});
