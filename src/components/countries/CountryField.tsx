import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { SelectButton } from '@/components/selection/SelectButton';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { countryStore } from '@/core/countries/countryStore';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { SelectCountrySheet } from './SelectCountrySheet';

interface CountryFieldProps {
  placeholder: TranslationKey;
  /** Alpha-3 code. */
  code?: string;
  onSelect: (code: string) => void;
  errorText?: string;
}

/** The country of a form. */
export const CountryField = observer(function CountryField({
  placeholder,
  code,
  onSelect,
  errorText,
}: CountryFieldProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  return (
    <>
      <SelectButton
        errorText={errorText}
        icon="ic_arrow_down"
        onPress={() => {
          Keyboard.dismiss();
          sheet.current?.present();
        }}
        placeholder={t(placeholder)}
        value={countryStore.findById(code)?.name}
      />
      <SelectCountrySheet ref={sheet} code={code} onSelect={({ A3 }) => onSelect(A3)} />
    </>
  );
});
