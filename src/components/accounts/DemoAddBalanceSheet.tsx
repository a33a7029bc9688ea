import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import {
  type AccountReference,
  RealAccountDetailsStore,
} from '@/core/accounts/RealAccountDetailsStore';
import { useAppTranslation } from '@/localization/i18n';
import { sizes } from '@/theme';
import { DemoAddBalanceView } from './DemoAddBalanceView';

export interface DemoAddBalanceHandle {
  present: (account: AccountReference) => void;
}

export function DemoAddBalanceSheet({ ref }: { ref?: Ref<DemoAddBalanceHandle> }) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle<RealAccountDetailsStore>>(null);
  useImperativeHandle(
    ref,
    () => ({ present: (account) => sheet.current?.present(new RealAccountDetailsStore(account)) }),
    [],
  );
  return (
    <AppAutoHeightBottomSheet<RealAccountDetailsStore>
      ref={sheet}
      title={t('addBalance')}
      maxHeight={sizes.bottomSheetMaxHeight}
    >
      {(store) => <DemoAddBalanceView store={store} />}
    </AppAutoHeightBottomSheet>
  );
}
