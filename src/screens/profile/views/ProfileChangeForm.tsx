import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { LockedFields } from '@/components/inputs/LockedFields';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';
import type { ProfileStore } from '../ProfileStore';

/** What every form gets that a `ProfileChangeSheet` shows. */
export interface ChangeFormProps {
  store: ProfileStore;
  close: () => void;
}

interface ProfileChangeFormProps extends ChangeFormProps, PropsWithChildren {
  canConfirm: boolean;
  onConfirm: () => void;
}

/** The fields of a sheet that changes the profile, with its buttons. */
export const ProfileChangeForm = observer(function ProfileChangeForm({
  store,
  close,
  canConfirm,
  onConfirm,
  children,
}: ProfileChangeFormProps) {
  const t = useAppTranslation();
  useEffect(() => store.clearError, [store]);

  return (
    <SheetScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
      <LockedFields isSending={store.isProcessing} style={styles.fields}>
        {children}
      </LockedFields>
      <View style={styles.buttons}>
        <PrimaryButton
          disabled={store.isProcessing}
          onPress={close}
          style={styles.cancel}
          title={t('profileCancel')}
          type="secondary"
        />
        <PrimaryButton
          disabled={!canConfirm}
          isLoading={store.isProcessing}
          onPress={onConfirm}
          style={styles.confirm}
          title={t('profileConfirmChange')}
        />
      </View>
      <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom + ms(16)} openedSpacing={ms(16)} />
    </SheetScrollView>
  );
});

const styles = StyleSheet.create({
  body: { paddingHorizontal: ms(16), gap: ms(16) },
  fields: { gap: ms(16) },
  buttons: { flexDirection: 'row', gap: ms(12), marginTop: ms(8) },
  cancel: { paddingHorizontal: ms(24) },
  // The longer of the two texts.
  confirm: { flex: 1 },
});
