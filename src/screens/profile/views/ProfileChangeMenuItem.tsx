import { type ComponentType, useRef } from 'react';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import type { ChangeFormProps } from './ProfileChangeForm';
import { ProfileChangeSheet } from './ProfileChangeSheet';
import { ProfileMenuItemView } from './ProfileMenuItemView';

interface ProfileChangeMenuItemProps {
  title: TranslationKey;
  value?: string;
  sheetTitle: TranslationKey;
  Form: ComponentType<ChangeFormProps>;
}

/** A row of the profile that the customer changes in a sheet. */
export function ProfileChangeMenuItem({
  title,
  value,
  sheetTitle,
  Form,
}: ProfileChangeMenuItemProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  return (
    <>
      <ProfileMenuItemView
        title={t(title)}
        value={value}
        onPress={() => sheet.current?.present()}
      />
      <ProfileChangeSheet ref={sheet} title={sheetTitle} Form={Form} />
    </>
  );
}
