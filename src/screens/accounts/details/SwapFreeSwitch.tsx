import { observer } from 'mobx-react-lite';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import { showTradingHint } from '@/components/trading/showTradingHint';
import type { RealAccountDetailsStore } from '@/core/accounts/RealAccountDetailsStore';
import { useBusy } from '@/core/loading/useBusy';
import { useAppTranslation } from '@/localization/i18n';

export const SwapFreeSwitch = observer(function SwapFreeSwitch({
  store,
}: {
  store: RealAccountDetailsStore;
}) {
  const t = useAppTranslation();
  const { run } = useBusy();

  async function turn() {
    const refusal = await store.updateSwapFree();
    if (refusal) showTradingHint('swapFree', refusal);
  }

  return (
    <HorizontalTitleValueView
      title={t('swapFree')}
      switchEnabled={store.fullAccountModel?.isSwapFree === true}
      onInfoPress={() => showTradingHint('swapFree')}
      onPress={() => run(turn)}
    />
  );
});
