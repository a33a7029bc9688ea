import { observer } from 'mobx-react-lite';
import { useAppTranslation } from '@/localization/i18n';
import type { CreateAccountStore } from './CreateAccountStore';
import { HintedSwitch } from './HintedSwitch';

export const SwapFreeSection = observer(function SwapFreeSection({
  store,
}: {
  store: CreateAccountStore;
}) {
  const t = useAppTranslation();
  return (
    <HintedSwitch
      title={t('swapFree')}
      hint="swapFree"
      value={store.isSwapFree}
      onPress={store.toggleSwapFree}
    />
  );
});
