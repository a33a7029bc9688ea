/*
 * Offers what can be done with a copy, and holds the alert that confirms the end of one. The menu
 * itself changes nothing: it reports the choice and dismisses its sheet, and whoever opened it
 * acts on that choice. The alert likewise only hands its answer to the callback.
 */
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetButton } from '@/components/sheets/SheetButton';
import { emitter } from '@/core/navigation/emitter';
import { translate, useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';

interface MenuProps {
  /** The choice runs once the menu has closed. */
  onChoose: (choice: 'edit' | 'stop') => void;
  /** The host of "showBottomSheet" gives it. */
  sheetRef?: RefObject<AppSheetHandle | null>;
}

/** Asks whether to stop, and what becomes of the open orders. */
export function askToStop(onStopCopying: (isCloseOpenedPos: boolean) => void) {
  // This runs from a press and not in a render, so it takes translate instead of the hook. Cancel
  // has no handler, and the callback is then not called.
  emitter.emit('showBottomSheetAlertData', {
    title: translate('stopCopying'),
    message: translate('stopCopyingConfirmationMessage'),
    buttons: [
      {
        title: translate('stopAndCloseOrders'),
        type: 'destructive',
        onPress: () => onStopCopying(true),
      },
      {
        title: translate('stopAndLeaveOrdersOpen'),
        type: 'destructive',
        onPress: () => onStopCopying(false),
      },
      { title: translate('cancel'), type: 'secondary' },
    ],
  });
}

/** What can be done with a copy. */
export function StrategyInformationInitialSheetView({ onChoose, sheetRef }: MenuProps) {
  const t = useAppTranslation();
  // Does nothing while no sheet is attached to the ref.
  const close = () => sheetRef?.current?.dismiss();
  return (
    <View style={styles.menu}>
      <SheetButton
        icon="ic_pencil_short_2"
        onPress={() => {
          // Report first, then close: the opener reads the choice when the sheet is dismissed, and
          // must find it there.
          onChoose('edit');
          close();
        }}
        title="editProportion"
      />
      <SheetButton
        icon="ic_alert_close"
        iconTint="fireOpal500"
        onPress={() => {
          onChoose('stop');
          close();
        }}
        title="stopCopying"
      />
      <PrimaryButton onPress={close} title={t('cancel')} type="secondary" />
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { paddingHorizontal: ms(16), paddingTop: ms(8), paddingBottom: sizes.safeAreaBottom },
});
