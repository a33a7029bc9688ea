import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { SelectButton } from '@/components/selection/SelectButton';
import { SimpleListBottomSheet } from '@/components/selection/SimpleListBottomSheet';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { emitter } from '@/core/navigation/emitter';
import { logEvent } from '@/core/reporting/analytics';
import { useAppTranslation } from '@/localization/i18n';
import { WalletCurrencySelectionStore } from './WalletCurrencySelectionStore';

interface WalletCurrencySelectionProps {
  selected?: string;
  onSelect: (currency: string) => void;
}

/** The field in which the currency of a new wallet is chosen. */
export const WalletCurrencySelection = observer(function WalletCurrencySelection({
  selected,
  onSelect,
}: WalletCurrencySelectionProps) {
  const t = useAppTranslation();
  const [store] = useState(() => new WalletCurrencySelectionStore());
  const sheet = useRef<AppSheetHandle>(null);
  useEffect(() => {
    store.fetch();
  }, [store]);

  const sayLimit = () =>
    emitter.emit('showBottomSheetAlertData', {
      title: t('walletLimitReachedTitle'),
      message: t('walletLimitReachedMessage'),
      buttons: [{ title: t('sharedOk') }],
    });

  async function open() {
    if (store.isLimitReached) {
      sayLimit();
      return;
    }
    sheet.current?.present();
    const isLoaded = await store.fetch();
    if (isLoaded && !store.isLimitReached) {
      logEvent('bottomsheet_select_currency');
      return;
    }
    sheet.current?.dismiss();
    if (isLoaded) sayLimit();
  }

  return (
    <>
      <SelectButton onPress={open} placeholder={t('chooseCurrency')} value={selected} />
      <AppAutoHeightBottomSheet ref={sheet} title={t('walletCurrency')}>
        <SimpleListBottomSheet
          isLoading={store.isLoading}
          items={store.listItems.map((item) => ({ ...item, selected: item.id === selected }))}
          onSubmit={(_, { id }) => {
            onSelect(id);
            sheet.current?.dismiss();
          }}
        />
      </AppAutoHeightBottomSheet>
    </>
  );
});
