import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { CountryFlag } from '@/components/flags/CountryFlag';
import { AppDivider } from '@/components/headers/AppDivider';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { PrimarySearchInput } from '@/components/inputs/PrimarySearchInput';
import { FailedView } from '@/components/loading/FailedView';
import { NothingFound } from '@/components/loading/NothingFound';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { SimpleListLoadingBottomSheet } from '@/components/selection/SimpleListLoadingBottomSheet';
import { useListRole } from '@/components/selection/useListRole';
import type { Country } from '@/core/api/types';
import { countryStore } from '@/core/countries/countryStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';

/** The full list comes back once the sheet has closed. */
const searchResetMs = 400;

interface SelectCountryBottomSheetProps {
  onSubmit: (country: Country) => void;
}

/** The body of every sheet that asks for a country. */
export const SelectCountryBottomSheet = observer(function SelectCountryBottomSheet({
  onSubmit,
}: SelectCountryBottomSheetProps) {
  const t = useAppTranslation();
  const listRole = useListRole();
  const { countries, query, selectedCountry, load } = countryStore;

  function pick(country: Country) {
    countryStore.select(country);
    onSubmit(country);
    setTimeout(() => countryStore.searchByQuery(''), searchResetMs);
  }

  if (load.isInitialLoading) return <SimpleListLoadingBottomSheet />;
  if (!load.data) return <FailedView onRetry={countryStore.fetchCountries} />;
  return (
    <View style={styles.body}>
      <PrimarySearchInput
        containerStyle={styles.search}
        onChange={countryStore.searchByQuery}
        placeholder={t('searchCountryPlaceholder')}
        value={query}
      />
      <AppFlatList
        {...(countries.length > 0 && listRole)}
        data={countries}
        extraData={selectedCountry}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        ItemSeparatorComponent={Separator}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ A3 }) => A3}
        ListEmptyComponent={NothingFound}
        ListFooterComponent={Footer}
        renderItem={({ item }) => {
          const isSelected = item.A3 === selectedCountry?.A3;
          return (
            <AppTouchable
              accessibilityLabel={item.name}
              aria-selected={isSelected}
              onPress={() => pick(item)}
              role="option"
              style={styles.row}
            >
              <CountryFlag country={item} />
              <AppText
                color={isSelected ? 'textPrimary' : 'gray600'}
                fontFamily={isSelected ? 'f16w500' : 'f16w400'}
                numberOfLines={1}
                style={styles.name}
              >
                {item.name}
              </AppText>
            </AppTouchable>
          );
        }}
        showsVerticalScrollIndicator={false}
        windowSize={5}
      />
    </View>
  );
});

const Separator = () => <AppDivider color="gray300" style={styles.separator} />;
const Footer = () => <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} />;

const rowHeight = ms(52);

const styles = StyleSheet.create({
  // The sheet keeps its height while a search shortens the list.
  body: { height: sizes.bottomSheetMaxHeight, flexShrink: 1, paddingHorizontal: ms(16) },
  search: { marginBottom: ms(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8), height: rowHeight },
  name: { flex: 1 },
  separator: { marginTop: -ms(1) },
});
