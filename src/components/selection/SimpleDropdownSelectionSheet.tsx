import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { translateText } from '@/localization/i18n';
import { SelectButton } from './SelectButton';
import { SimpleListBottomSheet, type SimpleListItem } from './SimpleListBottomSheet';

interface SimpleDropdownSelectionSheetProps<Item extends SimpleListItem> {
  /** Of the sheet. Each text is a translation key or a finished one. */
  title: string;
  placeholder?: string;
  value?: string;
  items: readonly Item[];
  onSelect: (index: number) => void;
  disabled?: boolean;
  /** Leaves out the letter badges. */
  hideIcon?: boolean;
}

/** A field with its own sheet of choices, which marks those that say so. */
export const SimpleDropdownSelectionSheet = observer(function SimpleDropdownSelectionSheet<
  Item extends SimpleListItem,
>({
  title,
  placeholder = title,
  value,
  items,
  onSelect,
  disabled,
  hideIcon = true,
}: SimpleDropdownSelectionSheetProps<Item>) {
  const sheet = useRef<AppSheetHandle>(null);

  return (
    <>
      <SelectButton
        disabled={disabled}
        onPress={() => {
          Keyboard.dismiss();
          sheet.current?.present();
        }}
        placeholder={translateText(placeholder)}
        value={value && translateText(value)}
      />
      <AppAutoHeightBottomSheet ref={sheet} title={translateText(title)}>
        <SimpleListBottomSheet
          hideIcon={hideIcon}
          items={items}
          onSubmit={(index) => {
            sheet.current?.dismiss();
            onSelect(index);
          }}
        />
      </AppAutoHeightBottomSheet>
    </>
  );
});
