import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { dismissKeyboard } from '@/components/inputs/KeyboardSpacer';
import { CodeScreen } from '@/components/screen/CodeScreen';
import { authStore } from '@/core/auth/authStore';
import { useBusy } from '@/core/loading/useBusy';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { localAuthStore } from '@/core/session/localAuthStore';
import { useAppTranslation } from '@/localization/i18n';
import { delay } from '@/utils/delay';
import { useEmailConfirmationPolling } from './useEmailConfirmationPolling';
import { useResendCounter } from './useResendCounter';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    SignUpConfirmEmailScreen: undefined;
  }
}

const keyboardCloseMs = 300;

/** Holds a customer until the e-mail address is confirmed: by the code, the link, or elsewhere. */
export const SignUpConfirmEmailScreen = observer(function SignUpConfirmEmailScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const [code, setCode] = useState('');
  const { counter, restart, resend } = useResendCounter();
  const { isBusy, run } = useBusy();
  const { confirm } = useEmailConfirmationPolling(() => {
    localAuthStore.setLoginState('createPin');
    appState.set('emailConfirmed', true);
  });

  const onTimer = useEffectEvent((event: { skipNotifyBack?: boolean; timer?: number }) => {
    setCode('');
    if (event.skipNotifyBack) restart(event.timer ?? 0);
    else resend();
  });
  useEffect(() => emitter.on('resetEmailCodeTimer', (event) => onTimer(event)), []);

  const check = () =>
    run(async () => {
      dismissKeyboard();
      await delay(keyboardCloseMs);
      if (await authStore.checkEmailConfirmation(code.trim())) confirm();
    });

  return (
    <CodeScreen
      picture="email"
      code={code}
      codeError={authStore.error.code}
      counter={counter}
      description={t('confirmEmailScreenDescription', { email: authStore.accountEmail })}
      hideBack
      isConfirming={isBusy || authStore.isSendingEmailConfirmation}
      isSending={authStore.isSendingEmailConfirmation}
      onChange={(text) => {
        setCode(text);
        authStore.clearError();
      }}
      onConfirm={check}
      onNotReceived={() => navigation.navigate('SignUpGetNewEmailCodeScreen')}
      onResend={() => {
        authStore.clearError();
        resend();
      }}
      title={t('confirmEmailScreenTitle')}
    />
  );
});
