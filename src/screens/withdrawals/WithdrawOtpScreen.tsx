import { useEffect, useEffectEvent, useState } from 'react';
import { dismissKeyboard } from '@/components/inputs/KeyboardSpacer';
import { CodeScreen } from '@/components/screen/CodeScreen';
import { api } from '@/core/api/Api';
import { resendTimer } from '@/core/auth/resendTimer';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WithdrawOtpScreen: {
      /** Seconds until another code may be asked for; absent when nobody has said. */
      resendAfterSec?: number;
      /**
       * Creates the withdrawal with the code; nothing when the answer got lost, which is shown, or when
       * it is not awaited any more.
       */
      checkIsValidCode: (code: string, isAwaited: () => boolean) => Promise<boolean | undefined>;
      /** Has another code sent. True when the withdrawal needed none any more. */
      onRepeat: (isAwaited: () => boolean) => Promise<boolean>;
      /** The withdrawal is there, and this screen is gone. */
      onSuccess: () => void;
    };
  }
}

/** Takes the e-mailed code that a withdrawal wants. */
export function WithdrawOtpScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { resendAfterSec, checkIsValidCode, onRepeat, onSuccess } =
    useRouteParams<'WithdrawOtpScreen'>();
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);
  const [counter, setCounter] = useState({ counter: resendAfterSec ?? 0 });
  const { isBusy, run } = useBusy();

  async function askDeadline() {
    setCounter({ counter: resendTimer(await api.withdrawalOtpStatus()) });
  }
  const open = useEffectEvent(() => {
    if (resendAfterSec === undefined) askDeadline();
  });
  useEffect(() => open(), []);

  function finish() {
    navigation.goBack();
    onSuccess();
  }

  async function confirm() {
    dismissKeyboard();
    const isValid = await checkIsValidCode(code, navigation.isFocused);
    if (isValid) finish();
    else setWrong(isValid === false);
  }

  async function resend() {
    setWrong(false);
    if (await onRepeat(navigation.isFocused)) finish();
    else await askDeadline();
  }

  return (
    <CodeScreen
      code={code}
      codeError={isWrong ? t('wrongWithdrawalCode') : undefined}
      counter={counter}
      description={t('withdrawalConfirmationMessage')}
      isConfirming={isBusy}
      isSending={false}
      onChange={(text) => {
        setCode(text);
        setWrong(false);
      }}
      onConfirm={() => run(confirm)}
      onResend={() => run(resend)}
      picture="email"
      placeholder={t('enterCode')}
      title={t('withdrawalConfirmationTitle')}
    />
  );
}
