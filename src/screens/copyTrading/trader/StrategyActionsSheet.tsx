import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetButton } from '@/components/sheets/SheetButton';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';
import type { TraderStrategy } from '../types';
import { StrategyPowerButton } from './StrategyPowerButton';
import { StrategyShareButton } from './StrategyShareButton';

interface StrategyActionsSheetProps {
  ref: Ref<Pick<AppSheetHandle<TraderStrategy>, 'present'>>;
  onPowerOff: () => void;
}

/** What a trader can do with a strategy. */
export function StrategyActionsSheet({ ref, onPowerOff }: StrategyActionsSheetProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const sheet = useRef<AppSheetHandle<TraderStrategy>>(null);
  const reportClosed = useRef<() => void>(undefined);
  useImperativeHandle(ref, () => ({ present: (strategy) => sheet.current?.present(strategy) }), []);

  /** What an action opens comes when the sheet has gone. */
  const close = () =>
    new Promise<void>((resolve) => {
      reportClosed.current = resolve;
      sheet.current?.dismiss();
    });

  return (
    <AppAutoHeightBottomSheet<TraderStrategy>
      ref={sheet}
      onDismiss={() => reportClosed.current?.()}
      title={t('strategyActions')}
    >
      {(strategy) => (
        <View style={styles.actions}>
          <SheetButton
            icon="ic_pencil_short_2"
            onPress={async () => {
              await close();
              navigation.navigate('CreateStrategyScreen', { strategy });
            }}
            title="strategyActionEdit"
          />
          <StrategyShareButton onPress={close} strategy={strategy} type="sheet" />
          <SheetButton
            icon="ic_arrow_top_right_on_square"
            onPress={async () => {
              await close();
              navigation.navigate('StrategyPreviewView', { strategy });
            }}
            title="strategyActionPreview"
          />
          <StrategyPowerButton
            onPowerOff={onPowerOff}
            onPress={close}
            strategy={strategy}
            type="sheet"
          />
          <PrimaryButton onPress={close} title={t('profileCancel')} type="secondary" />
        </View>
      )}
    </AppAutoHeightBottomSheet>
  );
}

const styles = StyleSheet.create({
  actions: { paddingHorizontal: ms(16), paddingTop: ms(8), paddingBottom: sizes.safeAreaBottom },
});
