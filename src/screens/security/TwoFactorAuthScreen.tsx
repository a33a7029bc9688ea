import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { showHelp } from '@/components/sheets/showHelp';
import { viewHelpers } from '@/components/system/viewHelpers';
import type { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { localAuthStore } from '@/core/session/localAuthStore';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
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

/** Connects an authenticator app, then hands out the backup codes. */
export const TwoFactorAuthScreen = observer(function TwoFactorAuthScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'TwoFactorAuthScreen'>();
  const [stage, setStage] = useState<1 | 2>(store.recoveryCodes.length > 0 ? 2 : 1);
  const scroll = useRef<ScrollView>(null);

  async function keepCodeInView() {
    await delay(keyboardMs);
    viewHelpers.scrollToChild({
      scrollViewRef: scroll,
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
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('2FASwitch')} titleAlign="left" />
      <AppDivider />
      <ScrollView
        // Each stage begins at its top.
        key={stage}
        ref={scroll}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <Progress2FA stage={stage} />
        {stage === 1 ? (
          <TwoFactorStepOne store={store} onConfirmPress={() => setStage(2)} />
        ) : (
          <TwoFactorStepTwo recoveryCodes={store.recoveryCodes} onConfirmPress={finish} />
        )}
      </ScrollView>
      <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} onToggle={keepCodeInView} />
    </View>
  );
});

const styles = StyleSheet.create({
  content: { paddingHorizontal: ms(16), paddingTop: ms(20), paddingBottom: ms(16), gap: ms(16) },
});
