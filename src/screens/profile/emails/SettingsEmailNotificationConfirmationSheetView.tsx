import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { LoadingView } from '@/components/loading/LoadingView';
import { AppCheckBox } from '@/components/selection/AppCheckBox';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';
import type { SettingsEmailNotificationsStore } from './SettingsEmailNotificationsStore';

interface ConfirmationProps {
  store: SettingsEmailNotificationsStore;
  close: () => void;
  onConfirm: () => void;
}

/** Asks why the customer wants fewer letters. */
export const SettingsEmailNotificationConfirmationSheetView = observer(
  function SettingsEmailNotificationConfirmationSheetView({
    store,
    close,
    onConfirm,
  }: ConfirmationProps) {
    const t = useAppTranslation();
    const { reasons, reasonsLoad, isOtherTicked, isUnsubscribeEnabled } = store;
    const isLoading = reasonsLoad.isInitialLoading;
    return (
      <SheetScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        {isLoading && <LoadingView />}
        {reasons.map((reason) => (
          <AppCheckBox
            key={reason.name}
            isChecked={reason.isActive}
            onChange={() => store.toggleReason(reason)}
            style={styles.reason}
            title={reason.title}
          />
        ))}
        {isOtherTicked && (
          <PrimaryInput
            multiline
            autoCapitalize="sentences"
            maxLength={1000}
            onChange={store.setOther}
            placeholder={t('settingsEmailConfirmationSheetOtherPlaceholder')}
            value={store.other}
          />
        )}
        <PrimaryButton onPress={close} style={styles.cancel} title={t('cancel')} type="secondary" />
        <PrimaryButton
          disabled={isLoading || !isUnsubscribeEnabled}
          onPress={onConfirm}
          title={t('settingsEmailConfirmationSheetUnsubscribeButton')}
        />
        <KeyboardSpacer
          defaultBottomSpacing={sizes.safeAreaBottom + ms(16)}
          openedSpacing={ms(16)}
        />
      </SheetScrollView>
    );
  },
);

const styles = StyleSheet.create({
  body: { paddingHorizontal: ms(16) },
  reason: { height: ms(54) },
  cancel: { marginTop: ms(16), marginBottom: ms(12) },
});
