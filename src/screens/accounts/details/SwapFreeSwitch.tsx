import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import { showTradingHint } from '@/components/trading/showTradingHint';
import type { RealAccountDetailsStore } from '@/core/accounts/RealAccountDetailsStore';
import { Toggles } from '@/core/loading/Toggles';
import { useAppTranslation } from '@/localization/i18n';

export const SwapFreeSwitch = observer(function SwapFreeSwitch({
  store,
}: {
  store: RealAccountDetailsStore;
}) {
  const t = useAppTranslation();
  const [toggles] = useState(
    () => new Toggles((_: 'swapFree', isOn) => store.updateSwapFree(isOn)),
  );
  const isOn = toggles.of('swapFree') ?? store.fullAccountModel?.isSwapFree === true;

  async function turn() {
    const refusal = await toggles.turn('swapFree', !isOn);
    if (refusal) showTradingHint('swapFree', refusal);
  }

  return (
    <HorizontalTitleValueView
      title={t('swapFree')}
      switchEnabled={isOn}
      onInfoPress={() => showTradingHint('swapFree')}
      onPress={turn}
    />
  );
});
