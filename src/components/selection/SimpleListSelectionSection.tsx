import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { translateText } from '@/localization/i18n';
import { SelectButton } from './SelectButton';
import { SimpleListBottomSheet, type SimpleListItem } from './SimpleListBottomSheet';

interface SimpleListSelectionSectionProps<Item extends SimpleListItem> {
  /** A translation key or a finished text. */
  title: string;
  items: readonly Item[];
  selected?: SimpleListItem;
  onSelect: (item: Item) => void;
}

/** A field with its own sheet of choices. */
export const SimpleListSelectionSection = observer(function SimpleListSelectionSection<
  Item extends SimpleListItem,
>({ title, items, selected, onSelect }: SimpleListSelectionSectionProps<Item>) {
  const sheet = useRef<AppSheetHandle>(null);
  const shownTitle = translateText(title);

  return (
    <>
      <SelectButton
        onPress={() => sheet.current?.present()}
        placeholder={shownTitle}
        value={selected?.title && translateText(selected.title)}
      />
      <AppAutoHeightBottomSheet ref={sheet} title={shownTitle}>
        <SimpleListBottomSheet
          hideIcon
          items={items.map((item) => ({ ...item, selected: item.id === selected?.id }))}
          onSubmit={(_, item) => {
            onSelect(item);
            sheet.current?.dismiss();
          }}
        />
      </AppAutoHeightBottomSheet>
    </>
  );
});
