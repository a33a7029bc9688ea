import { viewHelpers } from '@/components/system/viewHelpers';
import { formFieldError } from '@/core/payments/formFields';
import { amountKey, type PaymentFormModel } from '@/core/payments/PaymentFormModel';
import type { FormField } from '@/core/payments/types';
import { ms } from '@/theme';

/** The name of a field's view, by the field's place in the form. */
export const fieldID = ({ record }: PaymentFormModel, field: FormField) =>
  `FIELD_TYPE_NUMBER_${record.fields.indexOf(field)}`;

/** `scrollNativeID`: the screen's scroll view. */
export const scrollToField = (scrollNativeID: string, form: PaymentFormModel, field: FormField) =>
  viewHelpers.scrollToChild({
    scrollNativeID,
    childNativeID: fieldID(form, field),
    offset: ms(100),
  });

/** After a press that was refused: the first message may stand far above the button. */
export function scrollToError(scrollNativeID: string, form: PaymentFormModel) {
  const [amount] = form.amountInputField;
  const field = form.error[amountKey]
    ? amount
    : form.record.fields.find((candidate) => formFieldError(form, candidate));
  // A tab that has just been opened for it is drawn first.
  if (field) requestAnimationFrame(() => scrollToField(scrollNativeID, form, field));
}
