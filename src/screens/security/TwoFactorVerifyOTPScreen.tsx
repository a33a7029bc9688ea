import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { ResendButton } from '@/components/inputs/ResendButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { currentUserStore } from '@/core/session/currentUserStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, commonStyles } from '@/theme';
import { emailMask } from '@/utils/emailMask';

/** Takes the e-mailed code that begins the set-up of two-factor authentication. */
export const TwoFactorVerifyOTPScreen = observer(function TwoFactorVerifyOTPScreen() {
  const translate = useAppTranslation();
  const navigation = useAppNavigation();
  const params = useRouteParams<{ store: TwoFactorAuthStore }>();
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
    <FormScreen
      title={translate('confirmTitle')}
      footer={
        <PrimaryButton
          disabled={code === ''}
          isLoading={store.isProcessing}
          onPress={confirm}
          title={translate('confirm')}
        />
      }
    >
      <AppText color="gray600">
        {translate('confirmDescription', { email: emailMask(currentUserStore.currentUser?.email) })}
      </AppText>
      <PrimaryInput
        autofocus
        containerStyle={commonStyles.mt20}
        endComponents={[
          <ResendButton
            key="resend"
            counter={counter}
            isLoading={store.isProcessing}
            onPress={resend}
            text="resendCode"
          />,
        ]}
        errorText={store.error?.code}
        keyboardType="number-pad"
        onChange={(text) => {
          setCode(text);
          store.clearError();
        }}
        onSubmitPress={confirm}
        placeholder={translate('emailVerificationCodePlaceholder')}
        returnKeyType="done"
        textContentType="oneTimeCode"
        value={code}
        white
      />
    </FormScreen>
  );
});
