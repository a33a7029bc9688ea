import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { LoadView } from '@/components/loading/LoadView';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { showTradingHint } from '@/components/trading/showTradingHint';
import { logEvent } from '@/core/reporting/analytics';
import { useAppTranslation } from '@/localization/i18n';
import { sizes } from '@/theme';
import { leverageTitle } from '@/utils/money';
import { LeverageListView } from '../opening/LeverageListView';
import type { AccountLeverageStore } from './AccountLeverageStore';

/** The account's leverage, and the sheet that changes it. */
export const RealAccountDetailsLeverageTitleValueView = observer(
  function RealAccountDetailsLeverageTitleValueView({ store }: { store: AccountLeverageStore }) {
    const t = useAppTranslation();
    const sheet = useRef<AppSheetHandle>(null);
    const { leverage } = store;

    function edit() {
      if (store.isChanging) return;
      store.fetchAccountLeverages();
      logEvent('bottomsheet_select_leverage');
      sheet.current?.present();
    }

    return (
      <>
        <HorizontalTitleValueView
          title={t('leverage')}
          value={leverageTitle(leverage)}
          onInfoPress={() => showTradingHint('leverage')}
          editable
          onPress={edit}
        />
        <AppAutoHeightBottomSheet ref={sheet} maxHeight={sizes.bottomSheetMaxHeight}>
          <LoadView load={store.available}>
            {({ list }) => (
              <LeverageListView
                items={list}
                selectedLeverage={leverage}
                onSubmit={(item) => {
                  sheet.current?.dismiss();
                  store.setLeverage(item.leverage);
                }}
              />
            )}
          </LoadView>
        </AppAutoHeightBottomSheet>
      </>
    );
  },
);
