import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimarySearchInput } from '@/components/inputs/PrimarySearchInput';
import { SelectButton } from '@/components/selection/SelectButton';
import { SimpleListBottomSheet } from '@/components/selection/SimpleListBottomSheet';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { formFieldError, formFieldLabel } from '@/core/payments/formFields';
import type { PaymentFormModel } from '@/core/payments/PaymentFormModel';
import type { FormField } from '@/core/payments/types';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { forSearch } from '@/utils/forSearch';
import { fieldID } from './formScroll';

interface FormListFieldProps {
  form: PaymentFormModel;
  field: FormField;
}

/** One of several choices, found by searching. */
export const FormListField = observer(function FormListField({ form, field }: FormListFieldProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  const [search, setSearch] = useState('');
  const choices = field.params?.FIELD_TYPE_DROP_DOWN_LIST?.choices ?? [];
  const label = (key?: string) => choices.find((choice) => choice.key === key)?.value;

  return (
    <View nativeID={fieldID(form, field)}>
      <SelectButton
        errorText={formFieldError(form, field)}
        onPress={() => sheet.current?.present()}
        placeholder={formFieldLabel(field)}
        value={field.value ? label(field.value) : (label(field.defaultValue) ?? field.defaultValue)}
      />
      <AppAutoHeightBottomSheet
        ref={sheet}
        contentGap={ms(16)}
        onDismiss={() => setSearch('')}
        title={formFieldLabel(field)}
      >
        <PrimarySearchInput
          containerStyle={styles.search}
          onChange={setSearch}
          placeholder={t('searchCountryPlaceholder')}
          value={search}
        />
        <SimpleListBottomSheet
          hideIcon
          items={choices
            .filter(({ value }) => forSearch(value).includes(forSearch(search)))
            .map(({ key, value }) => ({ id: key, title: value, selected: key === field.value }))}
          keyboardShouldPersistTaps="handled"
          onSubmit={(_, { id }) => {
            form.onValueChange(field, id);
            sheet.current?.dismiss();
          }}
        />
      </AppAutoHeightBottomSheet>
    </View>
  );
});

const styles = StyleSheet.create({ search: { marginHorizontal: ms(16), marginBottom: ms(8) } });
