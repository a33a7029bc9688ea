import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PrimaryInputProps } from '@/components/inputs/PrimaryInput';
import { AppCheckBox } from '@/components/selection/AppCheckBox';
import type { PaymentFormModel } from '@/core/payments/PaymentFormModel';
import type { FormField } from '@/core/payments/types';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { FormCheckboxField } from './FormCheckboxField';
import { FormDateField } from './FormDateField';
import { FormListField } from './FormListField';
import { FormTextField } from './FormTextField';
import { SavedCardSelectorField } from './SavedCardSelectorField';

interface PaymentFormFieldsProps {
  form: PaymentFormModel;
  /** The screen's scroll view, which brings a field into view. */
  scrollID: string;
  numberKeyboard?: PrimaryInputProps['keyboardType'];
}

/** What a gateway wants to know besides the amount. */
export const PaymentFormFields = observer(function PaymentFormFields({
  form,
  scrollID,
  numberKeyboard,
}: PaymentFormFieldsProps) {
  const t = useAppTranslation();
  const { saved, drawnFields } = form;

  function draw(field: FormField) {
    const props = { form, field };
    switch (field.type) {
      case 'FIELD_TYPE_TEXT':
        return <FormTextField {...props} scrollID={scrollID} />;
      case 'FIELD_TYPE_NUMBER':
        return <FormTextField {...props} scrollID={scrollID} keyboardType={numberKeyboard} />;
      case 'FIELD_TYPE_DATE_PICKER':
        return <FormDateField {...props} />;
      case 'FIELD_TYPE_DROP_DOWN_LIST':
        return <FormListField {...props} />;
      case 'FIELD_TYPE_SAVED_CARD_SELECTOR':
        return <SavedCardSelectorField {...props} />;
      case 'FIELD_TYPE_CHECKBOX':
        return <FormCheckboxField {...props} />;
      default:
        return null;
    }
  }

  if (drawnFields.length === 0 && !saved.shouldShowPrefillUi) return null;
  return (
    <View style={styles.fields}>
      {drawnFields.map((field) => (
        <Fragment key={form.record.fields.indexOf(field)}>{draw(field)}</Fragment>
      ))}
      {saved.shouldShowPrefillUi && (
        <AppCheckBox
          hintMessage={t('prefillDepositCheckHint')}
          isChecked={saved.prefillDataConsent}
          onChange={saved.togglePrefillDataConsent}
          title={t('prefillDepositCheckTitle')}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ fields: { gap: ms(16) } });
