import { observer } from 'mobx-react-lite';
import type { ComponentType, RefObject } from 'react';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { useProfileTabContext } from '../ProfileTabContext';
import type { ChangeFormProps } from './ProfileChangeForm';

interface ProfileChangeSheetProps {
  ref: RefObject<AppSheetHandle | null>;
  title: TranslationKey;
  Form: ComponentType<ChangeFormProps>;
}

/** A sheet that changes something of the profile. It stays until the backend has answered. */
export const ProfileChangeSheet = observer(function ProfileChangeSheet({
  ref,
  title,
  Form,
}: ProfileChangeSheetProps) {
  const t = useAppTranslation();
  const { profileStore } = useProfileTabContext();
  return (
    <AppAutoHeightBottomSheet
      ref={ref}
      enablePanDownToClose={!profileStore.isProcessing}
      title={t(title)}
    >
      <Form store={profileStore} close={() => ref.current?.dismiss()} />
    </AppAutoHeightBottomSheet>
  );
});
