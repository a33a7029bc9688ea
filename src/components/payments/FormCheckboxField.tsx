import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppCheckBox } from '@/components/selection/AppCheckBox';
import { formFieldError, formFieldLabel } from '@/core/payments/formFields';
import type { PaymentFormModel } from '@/core/payments/PaymentFormModel';
import type { FormField } from '@/core/payments/types';
import { AppText, ms } from '@/theme';
import { fieldID } from './formScroll';

interface FormCheckboxFieldProps {
  form: PaymentFormModel;
  field: FormField;
}

export const FormCheckboxField = observer(function FormCheckboxField({
  form,
  field,
}: FormCheckboxFieldProps) {
  const error = formFieldError(form, field);
  return (
    <View nativeID={fieldID(form, field)}>
      <AppCheckBox
        isChecked={field.value === 'true'}
        onChange={(isChecked) => form.onValueChange(field, isChecked ? 'true' : '')}
        title={formFieldLabel(field)}
      />
      {!!error && (
        <AppText accessibilityLiveRegion="polite" color="textNegative" style={styles.error}>
          {error}
        </AppText>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ error: { marginTop: ms(5) } });
