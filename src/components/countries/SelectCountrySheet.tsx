import { observer } from 'mobx-react-lite';
import { type RefObject, useEffect } from 'react';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import type { Country } from '@/core/api/types';
import { countryStore } from '@/core/countries/countryStore';
import { useAppTranslation } from '@/localization/i18n';
import { countryRegionKeys } from './countryRegionKeys';
import { SelectCountryBottomSheet } from './SelectCountryBottomSheet';

interface SelectCountrySheetProps {
  ref: RefObject<AppSheetHandle | null>;
  /** Alpha-3 code of the country that the sheet marks. */
  code?: string;
  onSelect: (country: Country) => void;
}

/** Corrects a country that is known already. */
export const SelectCountrySheet = observer(function SelectCountrySheet({
  ref,
  code,
  onSelect,
}: SelectCountrySheetProps) {
  const t = useAppTranslation();
  const country = countryStore.findById(code);
  const mark = () => countryStore.select(country);

  // What else asks for documents of a country goes by the selected one.
  useEffect(() => countryStore.select(country), [country]);

  return (
    <AppAutoHeightBottomSheet
      ref={ref}
      title={t(countryRegionKeys.selectCountry)}
      willPresent={mark}
    >
      <SelectCountryBottomSheet
        onSubmit={(picked) => {
          onSelect(picked);
          ref.current?.dismiss();
        }}
      />
    </AppAutoHeightBottomSheet>
  );
});
