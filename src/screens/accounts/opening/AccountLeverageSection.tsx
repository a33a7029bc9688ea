import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { SelectButton } from '@/components/selection/SelectButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { logEvent } from '@/core/reporting/analytics';
import { useAppTranslation } from '@/localization/i18n';
import { sizes } from '@/theme';
import { leverageTitle } from '@/utils/money';
import type { CreateAccountStore } from './CreateAccountStore';
import { HintedSection } from './HintedSection';
import { LeverageListView } from './LeverageListView';

export const AccountLeverageSection = observer(function AccountLeverageSection({
  store,
}: {
  store: CreateAccountStore;
}) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  const selected = store.leverages[store.selectedLeverage];
  if (store.leverages.length === 0) return null;

  function open() {
    sheet.current?.present();
    logEvent('bottomsheet_select_leverage');
  }

  return (
    <HintedSection title={t('accountLeverage')} hint="newLeverage">
      <SelectButton
        onPress={open}
        placeholder={t('chooseLeveragePlaceholder')}
        value={leverageTitle(selected)}
      />
      <AppAutoHeightBottomSheet ref={sheet} maxHeight={sizes.bottomSheetMaxHeight}>
        <LeverageListView
          items={store.leverages.map((leverage) => ({ leverage }))}
          selectedLeverage={selected}
          onSubmit={(_, index) => {
            store.setLeverage(index);
            sheet.current?.dismiss();
          }}
        />
      </AppAutoHeightBottomSheet>
    </HintedSection>
  );
});
