import { useState } from 'react';
import { NavigationHeaderIconButton } from '@/components/headers/NavigationHeaderIconButton';
import { SheetButton } from '@/components/sheets/SheetButton';
import { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { whileCovered } from '@/core/loading/whileCovered';
import { emitter } from '@/core/navigation/emitter';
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

function createStopping() {
  const published = new Load(vuzeduvozApi.fetchTraderStrategies, { isQuiet: true });
  return new Operation<unknown, [strategyID: string]>({
    send: (headers, strategyID) => vuzeduvozApi.deleteStrategy(strategyID, headers),
    refresh: async (answer) => {
      if (answer === undefined) await published.load();
    },
    isDone: (strategyID) =>
      published.data !== undefined &&
      !(published.data.items ?? []).some((strategy) => strategy.strategyID === strategyID),
  });
}

/** Takes a strategy off copy trading, after a warning. */
export function StrategyPowerButton({
  strategy: { strategyID, title },
  type,
  onPress,
  onPowerOff,
}: StrategyPowerButtonProps) {
  const [stopping] = useState(createStopping);

  function finish() {
    toastPresenter({
      props: { title: translate('strategyStopPublishingStopToast', { name: title }) },
    });
    onPowerOff();
  }

  const stop = () =>
    whileCovered(async () => {
      const isStopped = await stopping.perform(finish, strategyID);
      // It may have been done elsewhere.
      if (!isStopped) emitter.emit('onRefreshVuzeduvozView');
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
