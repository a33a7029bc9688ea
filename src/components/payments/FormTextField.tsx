import { observer } from 'mobx-react-lite';
import { PrimaryInput, type PrimaryInputProps } from '@/components/inputs/PrimaryInput';
import { formFieldError, formFieldLabel } from '@/core/payments/formFields';
import type { PaymentFormModel } from '@/core/payments/PaymentFormModel';
import type { FormField } from '@/core/payments/types';
import { delay } from '@/utils/delay';
import { toLatinDigits } from '@/utils/numbers';
import { fieldID, scrollToField } from './formScroll';

/** How long a keyboard takes to open. */
const keyboardMs = 500;

interface FormTextFieldProps {
  form: PaymentFormModel;
  field: FormField;
  scrollID: string;
  keyboardType?: PrimaryInputProps['keyboardType'];
}

/** For texts and for numbers. */
export const FormTextField = observer(function FormTextField({
  form,
  field,
  scrollID,
  keyboardType,
}: FormTextFieldProps) {
  const isNumber = field.type === 'FIELD_TYPE_NUMBER';

  async function keepInView() {
    await delay(keyboardMs);
    scrollToField(scrollID, form, field);
  }

  return (
    <PrimaryInput
      errorText={formFieldError(form, field)}
      keyboardType={keyboardType}
      nativeID={fieldID(form, field)}
      onChange={(text) => form.onValueChange(field, isNumber ? toLatinDigits(text) : text)}
      onFocus={keepInView}
      placeholder={formFieldLabel(field)}
      value={field.value}
    />
  );
});
