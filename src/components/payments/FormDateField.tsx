import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { DateDropdownSelection } from '@/components/selection/DateDropdownSelection';
import { formFieldError, formFieldLabel } from '@/core/payments/formFields';
import type { PaymentFormModel } from '@/core/payments/PaymentFormModel';
import type { FormField } from '@/core/payments/types';
import { fieldID } from './formScroll';

const seconds = (text = '') => {
  const time = Number.parseInt(text, 10);
  return Number.isNaN(time) ? undefined : time;
};
const toDate = (time?: number) => (time === undefined ? undefined : new Date(time * 1000));
const toSeconds = (date: Date) => Math.trunc(date.getTime() / 1000);

interface FormDateFieldProps {
  form: PaymentFormModel;
  field: FormField;
}

/** Holds Unix seconds. */
export const FormDateField = observer(function FormDateField({ form, field }: FormDateFieldProps) {
  const [now] = useState(() => toSeconds(new Date()));
  const { minTimestamp, maxTimestamp } = field.params?.FIELD_TYPE_DATE_PICKER ?? {};
  const min = seconds(minTimestamp);
  const max = seconds(maxTimestamp);
  const preset = seconds(field.defaultValue) ?? now;
  const shown = seconds(field.value) ?? Math.max(Math.min(preset, max ?? preset), min ?? preset);

  useEffect(() => {
    if (field.value !== String(shown)) form.keepShownValue(field, String(shown));
  }, [form, field, field.value, shown]);

  return (
    <View nativeID={fieldID(form, field)}>
      <DateDropdownSelection
        date={toDate(shown)}
        displayFormat="dd.MM.yyyy"
        errorText={formFieldError(form, field)}
        maxDate={toDate(max)}
        minDate={toDate(min)}
        onSelect={(date) => form.onValueChange(field, String(toSeconds(date)))}
        rawTitle={formFieldLabel(field)}
      />
    </View>
  );
});
