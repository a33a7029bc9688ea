/*
 * Waits for an app-wide event and presents a sheet with the trade that the event carries. The
 * trade travels through the sheet handle to the function that draws the content, so no state is
 * kept here. It decides which apps are listed, and its server and login go into the link once a
 * row is pressed. The component has to be mounted for the event to have any effect.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppDivider } from '@/components/headers/AppDivider';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { type AppEvents, emitter } from '@/core/navigation/emitter';
import { logEvent } from '@/core/reporting/analytics';
import { type MetaTraderKind, openMetaTraderLink } from '@/core/trading/metaTrader';
import { useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';
import { TraderBottomSheetListItem } from './TraderBottomSheetListItem';

type Trade = AppEvents['openMetaTrader'][0];

/** Leads to the MetaTrader apps from anywhere: "openMetaTrader" shows it. */
export function TradeBottomSheet() {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle<Trade>>(null);
  const close = () => sheet.current?.dismiss();

  // What the emitter returns becomes the effect's cleanup. The empty list keeps one subscription
  // for the whole mount; the handler reads the ref on each event, so it does not go stale.
  useEffect(
    () =>
      emitter.on('openMetaTrader', (trade) => {
        sheet.current?.present(trade);
        logEvent('bottomsheet_trade');
      }),
    [],
  );

  // Takes the app and the trade while drawing, and gives back the handler that runs on the press.
  const opens =
    (kind: MetaTraderKind, { server, login }: Trade) =>
    () => {
      // Dismissed before the link opens, so the customer does not come back to a sheet left open.
      close();
      openMetaTraderLink(kind, server, login);
    };

  return (
    <AppAutoHeightBottomSheet<Trade> ref={sheet} title={t('trade')}>
      {(trade) => (
        <View style={styles.body}>
          {trade.platformType !== 'PAAP_MT5' && !trade.hideMT4 && (
            <TraderBottomSheetListItem
              icon="ic_google"
              title={t('openMetaTrader4')}
              onPress={opens('meta4', trade)}
            />
          )}
          {!trade.platformType && <AppDivider color="gray400" />}
          {trade.platformType !== 'PAAP_MT4' && (
            <TraderBottomSheetListItem
              icon="ic_google"
              title={t('openMetaTrader5')}
              onPress={opens('meta5', trade)}
            />
          )}
          <PrimaryButton title={t('close')} onPress={close} style={styles.close} />
        </View>
      )}
    </AppAutoHeightBottomSheet>
  );
}

/**
 * Where the safe area is 0, the bottom padding falls back to ms(16).
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom || ms(16) },
  close: { marginTop: ms(16) },
});
