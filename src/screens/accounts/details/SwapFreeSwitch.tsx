import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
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
  const isOn = () => store.fullAccountModel?.isSwapFree === true;
  /** Shows at once; the backend hears of one change after the other. */
  const [wish, setWish] = useState<boolean>();
  const lastWish = useRef(wish);

  async function turn() {
    let before: boolean;
    let refusal: string | undefined;
    do {
      before = isOn();
      refusal = await store.updateSwapFree();
    } while (isOn() !== before && isOn() !== lastWish.current);
    setWish(undefined);
    if (refusal) showTradingHint('swapFree', refusal);
  }

  function press() {
    lastWish.current = !(wish ?? isOn());
    setWish(lastWish.current);
    run(turn);
  }

  return (
    <HorizontalTitleValueView
      title={t('swapFree')}
      switchEnabled={wish ?? isOn()}
      onInfoPress={() => showTradingHint('swapFree')}
      onPress={press}
    />
  );
});
