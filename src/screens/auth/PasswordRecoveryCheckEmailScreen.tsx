import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { CodeScreen } from '@/components/screen/CodeScreen';
import { api } from '@/core/api/Api';
import { resendTimer } from '@/core/auth/resendTimer';
import { useBusy } from '@/core/loading/useBusy';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import type { RecoveryPasswordStore } from './RecoveryPasswordStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    PasswordRecoveryCheckEmailScreen: {
      email: string;
      code?: string;
      store: RecoveryPasswordStore;
    };
  }
}

/** Takes the code that was mailed to whoever forgot the password. */
export const PasswordRecoveryCheckEmailScreen = observer(
  function PasswordRecoveryCheckEmailScreen() {
    const t = useAppTranslation();
    const navigation = useAppNavigation();
    const { email, store, ...link } = useRouteParams<'PasswordRecoveryCheckEmailScreen'>();
    const [code, setCode] = useState(link.code ?? '');
    const [counter, setCounter] = useState({ counter: store.resendAfter });
    const { isBusy, run } = useBusy();

    function change(text: string) {
      setCode(text);
      store.clearError();
    }

    async function askDeadline() {
      setCounter({ counter: resendTimer(await api.checkResetPasswordRequest(email)) });
    }
    const open = useEffectEvent(askDeadline);
    const onLink = useEffectEvent(change);
    useEffect(() => {
      open();
      return emitter.on('recoveryPasswordConfirmationCode', (link) => onLink(link.code));
    }, []);

    async function resend() {
      await store.recoverPassword(email);
      setCounter({ counter: store.resendAfter });
    }

    async function confirm() {
      if (await store.checkResetPassword(code.trim(), false)) {
        // Also for whoever has gone back: the former password no longer works.
        navigation.navigate('NewPasswordScreen', { store });
      } else {
        // A code that is used up makes room for the next one.
        await askDeadline();
      }
    }

    return (
      <CodeScreen
        picture="email"
        code={code}
        codeError={store.error?.code || store.error?.email}
        counter={counter}
        description={t('checkYourEmailDescription', { email })}
        isConfirming={isBusy}
        isSending={store.isProcessing && !isBusy}
        keyboardType="number-pad"
        onChange={change}
        onConfirm={() => run(confirm)}
        onNotReceived={navigation.goBack}
        onResend={resend}
        title={t('checkYourEmail')}
      />
    );
  },
);
