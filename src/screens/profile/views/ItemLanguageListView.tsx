import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppDivider } from '@/components/headers/AppDivider';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { useListRole } from '@/components/selection/useListRole';
import type { LanguageItem } from '@/platform/locales';
import { AppText, ms, sizes } from '@/theme';
import { loadEveryLetter } from '@/theme/loadFonts';
import type { ProfileChangeLanguageStore } from '../ProfileChangeLanguageStore';

interface ItemLanguageListViewProps {
  store: ProfileChangeLanguageStore;
  onChoose: (item: LanguageItem) => void;
}

/** The languages of a store, each in its own name and in English. */
export const ItemLanguageListView = observer(function ItemLanguageListView({
  store,
  onChoose,
}: ItemLanguageListViewProps) {
  const listRole = useListRole();
  useEffect(loadEveryLetter, []);
  const current = store.code?.code;
  return (
    <AppFlatList
      {...listRole}
      contentContainerStyle={styles.content}
      data={store.items.slice()}
      extraData={current}
      ItemSeparatorComponent={Separator}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ changeCode }) => changeCode}
      ListFooterComponent={Footer}
      renderItem={({ item }) => {
        const isCurrent = item.code === current;
        return (
          <AppTouchable
            aria-selected={isCurrent}
            onPress={() => onChoose(item)}
            role="option"
            style={styles.row}
          >
            <AppText
              color={isCurrent ? 'textPrimary' : 'gray600'}
              fontFamily={isCurrent ? 'f16w500' : 'f16w400'}
            >
              {item.displayName}
            </AppText>
            <AppText color="gray600" fontFamily="f12w400">
              {item.name}
            </AppText>
          </AppTouchable>
        );
      }}
      showsVerticalScrollIndicator={false}
      style={styles.list}
    />
  );
});

const Separator = () => <AppDivider color="gray300" />;
const Footer = () => <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} />;

const styles = StyleSheet.create({
  // As high as its rows, up to the height of the sheet.
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: ms(16) },
  row: { height: ms(52), justifyContent: 'center' },
});
