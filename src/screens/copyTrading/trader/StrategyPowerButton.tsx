import { NavigationHeaderIconButton } from '@/components/headers/NavigationHeaderIconButton';
import { SheetButton } from '@/components/sheets/SheetButton';
import { isResponseError } from '@/core/api/apiErrors';
import { whileCovered } from '@/core/loading/whileCovered';
import { emitter } from '@/core/navigation/emitter';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import type { TraderStrategy } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';

interface StrategyPowerButtonProps {
  strategy: TraderStrategy;
  type: 'sheet' | 'navigation';
  /** Comes before the question, which waits for it. */
  onPress?: () => Promise<void> | void;
  /** The strategy is no longer published. */
  onPowerOff: () => void;
}

/** Takes a strategy off copy trading, after a warning. */
export function StrategyPowerButton({
  strategy: { strategyID, title },
  type,
  onPress,
  onPowerOff,
}: StrategyPowerButtonProps) {
  const stop = () =>
    whileCovered(async () => {
      const answer = await whileSignedIn(vuzeduvozApi.deleteStrategy(strategyID));
      if (!answer) return;
      if (isResponseError(answer)) {
        httpError(answer);
        // It may have been done elsewhere, or all the same without an answer.
        emitter.emit('onRefreshVuzeduvozView');
        return;
      }
      toastPresenter({
        props: { title: translate('strategyStopPublishingStopToast', { name: title }) },
      });
      onPowerOff();
    });

  async function ask() {
    await onPress?.();
    emitter.emit('showBottomSheetAlertData', {
      title: translate('strategyStopPublishingTitle'),
      message: translate('strategyStopPublishingDescription'),
      buttons: [
        {
          title: translate('strategyStopPublishingStopButton'),
          type: 'destructive',
          onPress: stop,
        },
        { title: translate('profileCancel'), type: 'secondary' },
      ],
    });
  }

  return type === 'sheet' ? (
    <SheetButton
      icon="ic_power"
      iconTint="fireOpal500"
      onPress={ask}
      title="strategyActionStopPublishing"
    />
  ) : (
    <NavigationHeaderIconButton icon="ic_power" onPress={ask} tint="fireOpal500" />
  );
}
