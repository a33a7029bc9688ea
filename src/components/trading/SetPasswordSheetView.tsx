/*
 * Holds the text being edited, has a store of its own judge it, and passes an accepted password to
 * the caller. The button and the keyboard's submit both run the same save, which checks validity,
 * then sameness, and only then calls onSave. While that runs, the fields are locked and the button
 * shows that it is busy. A refusal keeps the sheet open with the text in place; success dismisses
 * it.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { LockedFields } from '@/components/inputs/LockedFields';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import type { AccountPlatform } from '@/core/accounts/types';
import { useBusy } from '@/core/loading/useBusy';
import { AccountPasswordRequirementsStore } from '@/core/trading/AccountPasswordRequirementsStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { MTCreatePasswordView } from './MTCreatePasswordView';

interface SetPasswordSheetViewProps {
  platform: AccountPlatform;
  /** The current password; empty where it is not known. */
  password: string;
  onDismiss: () => void;
  /** Resolves with true once the new password is stored. */
  onSave: (password: string) => Promise<boolean>;
}

/** Changes a MetaTrader password, within a sheet. */
export const SetPasswordSheetView = observer(function SetPasswordSheetView({
  platform,
  password: current,
  onDismiss,
  onSave,
}: SetPasswordSheetViewProps) {
  const t = useAppTranslation();
  // Made once per mount, so the verdict and the loaded rules survive each render. A later change
  // of platform does not make another store.
  const [store] = useState(() => new AccountPasswordRequirementsStore(platform));
  const [password, setPassword] = useState(current);
  // Holds only the sameness message. The input shows the store's own error ahead of it.
  const [error, setError] = useState<string>();
  const { isBusy, run } = useBusy();
  const isShown = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the sheet opened with
  useEffect(() => {
    isShown.current = true;
    // The field starts with the current password without a change event, so the store has to be
    // told of it here.
    store.validates(current);
    store.fetch(platform);
    return () => {
      isShown.current = false;
    };
  }, [store]);

  async function save() {
    // The keyboard can submit while the button is disabled, so validity is checked here as well.
    if (!store.isValid) return;
    // With 'Trader#2026' as the current password, saving 'Trader#2026' again stops here and onSave
    // is not called.
    if (password === current) {
      setError(t('mt_password_the_same_error'));
      return;
    }
    // This may take a while, and the sheet can be closed before it answers; isShown is read only
    // afterwards for that reason.
    const isSaved = await onSave(password);
    if (!isSaved) store.setError(t('mt_password_save_error'));
    // The customer may have closed this sheet meanwhile, and opened another.
    else if (isShown.current) onDismiss();
  }

  return (
    <SheetScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
      <AppText color="textSecondary" textAlign="center">
        {t('mt_password_description')}
      </AppText>
      <LockedFields isSending={isBusy}>
        <MTCreatePasswordView
          error={error}
          onSubmitPress={() => run(save)}
          password={password}
          setPassword={(text) => {
            setPassword(text);
            // The sameness message belongs to the text that was submitted, so any change of the
            // text removes it.
            setError(undefined);
          }}
          store={store}
        />
      </LockedFields>
      <PrimaryButton onPress={onDismiss} title={t('cancel')} type="secondary" />
      <PrimaryButton
        disabled={!store.isValid}
        isLoading={isBusy}
        onPress={() => run(save)}
        title={t('save')}
      />
      <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} />
    </SheetScrollView>
  );
});

const styles = StyleSheet.create({ body: { paddingHorizontal: ms(16), gap: ms(16) } });
