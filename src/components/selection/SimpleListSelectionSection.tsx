/*
 * Renders a dropdown field whose options carry a selected flag worked out from the id of the
 * current choice, and hands the caller the picked item instead of its index.
 */
import { SimpleDropdownSelectionSheet } from './SimpleDropdownSelectionSheet';
import type { SimpleListItem } from './SimpleListBottomSheet';

interface SimpleListSelectionSectionProps<Item extends SimpleListItem> {
  /** A translation key or a finished text. */
  title: string;
  items: readonly Item[];
  selected?: SimpleListItem;
  onSelect: (item: Item) => void;
}

/** A field for one of several choices. */
export const SimpleListSelectionSection = <Item extends SimpleListItem>({
  title,
  items,
  selected,
  onSelect,
}: SimpleListSelectionSectionProps<Item>) => (
  <SimpleDropdownSelectionSheet
    title={title}
    value={selected?.title}
    items={items.map((item) => ({ ...item, selected: item.id === selected?.id }))}
    onSelect={(index) => {
      // The lookup gives back the caller's own object, without the flag added to the copies above.
      const item = items[index];
      if (item) onSelect(item);
    }}
  />
);
