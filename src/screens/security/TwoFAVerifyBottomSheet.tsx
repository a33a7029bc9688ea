import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { sheetBreadcrumb } from '@/components/sheets/sheetBreadcrumb';
import { emitter } from '@/core/navigation/emitter';
import { StepUpHost } from './StepUpHost';
import { TwoFAVerifyView } from './views/TwoFAVerifyView';

/** Asks for a second factor whenever the backend wants one, then lets the refused operation run. */
export const TwoFAVerifyBottomSheet = observer(function TwoFAVerifyBottomSheet() {
  const [host] = useState(() => new StepUpHost());
  const sheet = useRef<AppSheetHandle>(null);
  const { request } = host;

  useEffect(
    () =>
      emitter.on('showTwoFAVerifySheet', (next) => {
        const isDisable = next.isDisable === true;
        sheetBreadcrumb('Two-factor verification request received', { isDisable });
        host.receive(next);
      }),
    [host],
  );

  useEffect(() => {
    if (!request) return;
    const isDisable = request.isDisable === true;
    sheetBreadcrumb('Two-factor verification bottom sheet present requested', { isDisable });
    sheet.current?.present();
  }, [request]);

  return (
    <AppAutoHeightBottomSheet
      ref={sheet}
      enablePanDownToClose
      willDismiss={host.beginClosing}
      onDismiss={host.endClosing}
    >
      <TwoFAVerifyView host={host} onAccepted={() => sheet.current?.dismiss()} />
    </AppAutoHeightBottomSheet>
  );
});
