import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScreen } from '@/components/screen/FormScreen';
import { showHelp } from '@/components/sheets/showHelp';
import { viewHelpers } from '@/components/system/viewHelpers';
import type { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { localAuthStore } from '@/core/session/localAuthStore';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { delay } from '@/utils/delay';
import { Progress2FA } from './views/Progress2FA';
import { codeInputId, TwoFactorStepOne } from './views/TwoFactorStepOne';
import { TwoFactorStepTwo } from './views/TwoFactorStepTwo';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    TwoFactorAuthScreen: { store: TwoFactorAuthStore };
  }
}

const keyboardMs = 200;
const scrollID = 'TwoFactorAuth';

/** Connects an authenticator app, then hands out the backup codes. */
export const TwoFactorAuthScreen = observer(function TwoFactorAuthScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'TwoFactorAuthScreen'>();
  const [stage, setStage] = useState<1 | 2>(store.recoveryCodes.length > 0 ? 2 : 1);

  async function keepCodeInView() {
    await delay(keyboardMs);
    viewHelpers.scrollToChild({
      scrollNativeID: scrollID,
      childNativeID: codeInputId,
      offset: ms(90),
    });
  }

  function finish() {
    localAuthStore.setUse2FA(true);
    navigation.popTo('ProfileScreen');
    showHelp({
      illustration: 'shield',
      scale: 2,
      title: t('active2FATitle'),
      message: t('active2FAText'),
      buttons: [{ title: t('hooray') }],
    });
  }

  return (
    <FormScreen
      // Each stage begins at its top.
      key={stage}
      title={t('2FASwitch')}
      onKeyboardToggle={keepCodeInView}
      scrollNativeID={scrollID}
    >
      <View style={styles.content}>
        <Progress2FA stage={stage} />
        {stage === 1 ? (
          <TwoFactorStepOne store={store} onConfirmPress={() => setStage(2)} />
        ) : (
          <TwoFactorStepTwo recoveryCodes={store.recoveryCodes} onConfirmPress={finish} />
        )}
      </View>
    </FormScreen>
  );
});

const styles = StyleSheet.create({ content: { gap: ms(16) } });
