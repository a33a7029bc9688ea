import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import type { LanguageItem } from '@/platform/locales';
import type { ProfileChangeLanguageStore } from '../ProfileChangeLanguageStore';
import { ItemLanguageListView } from './ItemLanguageListView';
import { ProfileMenuItemView } from './ProfileMenuItemView';

interface LanguageMenuItemProps {
  title: TranslationKey;
  store: ProfileChangeLanguageStore;
  onChoose: (item: LanguageItem) => void;
  onDismiss?: () => void;
}

/** A row with the chosen language, and its sheet of choices. */
export const LanguageMenuItem = observer(function LanguageMenuItem({
  title,
  store,
  onChoose,
  onDismiss,
}: LanguageMenuItemProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  return (
    <>
      <ProfileMenuItemView
        title={t(title)}
        value={store.code?.displayName}
        onPress={() => sheet.current?.present()}
      />
      <AppAutoHeightBottomSheet ref={sheet} title={t(title)} onDismiss={onDismiss}>
        <ItemLanguageListView
          store={store}
          onChoose={(item) => {
            onChoose(item);
            sheet.current?.dismiss();
          }}
        />
      </AppAutoHeightBottomSheet>
    </>
  );
});
