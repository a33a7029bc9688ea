import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { HorizontalTitleValueView } from '@/components/rows/HorizontalTitleValueView';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import type { AccountPlatform } from '@/core/accounts/types';
import { useAppTranslation } from '@/localization/i18n';
import { clipboard } from '@/platform/clipboard';
import { toastPresenter } from '@/platform/toast';
import { copyToClipboard } from '@/utils/copyToClipboard';
import { SetPasswordSheetView } from './SetPasswordSheetView';
import { showTradingHint } from './showTradingHint';

interface MtPasswordFieldProps {
  /** Any record of an account. It has no password once the backend no longer reveals it. */
  model?: { password?: string; platform: AccountPlatform };
  /** Resolves with true once the password is saved and stands in the record. */
  updateMtPassword: (password: string) => Promise<boolean>;
  title?: string;
  /** The password stays covered until the customer wants to see it. */
  secret?: boolean;
}

/** The row of an account's MetaTrader password, with the sheet that changes it. */
export const MtPasswordField = observer(function MtPasswordField({
  model,
  updateMtPassword,
  title,
  secret = false,
}: MtPasswordFieldProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  const { password = '', platform = 'PAAP_INVALID' } = model ?? {};

  async function save(newPassword: string) {
    if (!(await updateMtPassword(newPassword))) return false;
    // Some browsers refuse what comes so long after the press.
    clipboard.set(newPassword).catch(() => {});
    toastPresenter({ props: { title: t('mt_password_description') } });
    return true;
  }

  return (
    <>
      <HorizontalTitleValueView
        title={title ?? t('MTPassword')}
        secret={secret && !!password}
        value={password || t('mt_password_generate_change')}
        generate={!password}
        onInfoPress={() => showTradingHint('password')}
        onCopyPress={password ? () => copyToClipboard(password) : undefined}
        editable
        onPress={() => sheet.current?.present()}
      />
      <AppAutoHeightBottomSheet ref={sheet} title={t('profileChangePassword')}>
        <SetPasswordSheetView
          platform={platform}
          password={password}
          onDismiss={() => sheet.current?.dismiss()}
          onSave={save}
        />
      </AppAutoHeightBottomSheet>
    </>
  );
});
