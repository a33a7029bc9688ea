import { useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { currentEndpointKey } from '@/core/api/endpoints';
import { showErrorToast } from '@/core/api/refuse';
import { exportPushDiagnostics } from '@/core/push/exportPushDiagnostics';
import { isPushDiagnosticsEnabled } from '@/core/push/pushDiagnostics';
import { appState } from '@/core/session/appState';
import { useAppTranslation } from '@/localization/i18n';
import { copyToClipboard } from '@/utils/copyToClipboard';

/** Copies what the push code did, for whoever looks into missing pushes. */
export function PushDiagnosticsButton() {
  const t = useAppTranslation();
  const [isLoading, setIsLoading] = useState(false);
  if (!isPushDiagnosticsEnabled()) return null;

  const copy = async () => {
    setIsLoading(true);
    try {
      const text = await exportPushDiagnostics({
        endpoint: currentEndpointKey(),
        isLoggedIn: appState.isLoggedIn,
      });
      if (text) await copyToClipboard(text);
    } catch {
      showErrorToast();
    } finally {
      setIsLoading(false);
    }
  };

  return (
    <PrimaryButton
      title={t('pushDiagnostics.copyLog')}
      startIcon="ic_copy"
      isLoading={isLoading}
      onPress={copy}
    />
  );
}
