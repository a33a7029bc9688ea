import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LoadingView } from '@/components/loading/LoadingView';
import { RecoveryCodesList } from '@/components/recoveryCodes/RecoveryCodesList';
import { RecoveryCodesWarning } from '@/components/recoveryCodes/RecoveryCodesWarning';
import { FormScreen } from '@/components/screen/FormScreen';
import { isResponseError } from '@/core/api/apiErrors';
import { withStepUp } from '@/core/api/stepUp';
import { bringRecoveryCodes } from '@/core/auth/bringRecoveryCodes';
import { saveRecoveryCodes } from '@/core/auth/recoveryCodesFile';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { AppText, ms } from '@/theme';
import { BackupCodesStore } from './BackupCodesStore';
import { ItemSkeleton } from './ItemSkeleton';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    BackupCodesScreen: undefined;
  }
}

/** The screen slides in before its many shadows are drawn. */
const openingMs = 300;

/** They stand, blurred, for the codes that the customer has: the backend tells each set once. */
const standIns = [
  'f7Kq2ZmXw9Rb',
  'T4nHc8VyLs3D',
  'pJ6uWe1GxA5k',
  'M9dRt7QzBh2N',
  'y3SvFg8CjX4m',
  'K5wLb1PnEr6U',
  'z8HaTq3YdM7c',
  'G2xNj9VkSf4W',
  'e6RyCp5ZtL1b',
  'D7mUh3XsKw8Q',
];

/** Renews the codes that take the place of the authenticator app. */
export const BackupCodesScreen = observer(function BackupCodesScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const [store] = useState(() => new BackupCodesStore());
  const [isOpening, setOpening] = useState(true);
  const { recoveryCodes, isProcessing } = store;
  const shown = recoveryCodes ?? standIns;

  useEffect(() => {
    const timer = setTimeout(() => setOpening(false), openingMs);
    return () => clearTimeout(timer);
  }, []);

  // Push campaigns for this screen hang on this event.
  useFocusEffect(useCallback(() => AppModuleManager.postEvent('PW_ApplicationOpen', {}), []));

  async function renew() {
    const answer = await store.generate();
    if (answer && !isResponseError(answer) && !navigation.isFocused()) {
      bringRecoveryCodes(answer.data.recoveryCodes);
    }
    return answer;
  }

  if (isOpening) {
    return (
      <FormScreen title={t('backupCodes')}>
        <LoadingView />
      </FormScreen>
    );
  }
  return (
    <FormScreen title={t('backupCodes')}>
      <View style={styles.content}>
        <AppText color="gray600">{t('codesDescription2')}</AppText>
        {isProcessing ? (
          <View aria-busy style={styles.bars}>
            {shown.map((code) => (
              <ItemSkeleton key={code} />
            ))}
          </View>
        ) : (
          <RecoveryCodesList isBlurred={!recoveryCodes} recoveryCodes={shown} />
        )}
        <RecoveryCodesWarning />
        {recoveryCodes && !isProcessing && (
          <PrimaryButton
            onPress={() => saveRecoveryCodes(recoveryCodes)}
            size="small"
            startIcon="ic_arrow_down_tray"
            title={t('txtButton')}
            type="secondary"
          />
        )}
        <PrimaryButton
          isLoading={isProcessing}
          onPress={() => withStepUp(renew, navigation.isFocused)}
          size="small"
          startIcon="ic_arrow_path"
          title={t('generateButton')}
          type="secondary"
        />
      </View>
    </FormScreen>
  );
});

const styles = StyleSheet.create({
  content: { gap: ms(16) },
  // As high as the codes.
  bars: { gap: ms(12) },
});
