import { observer } from 'mobx-react-lite';
import { InputIconButton } from '@/components/inputs/InputIconButton';
import { NumberInput } from '@/components/inputs/NumberInput';
import { Spinner } from '@/components/loading/Spinner';
import { formFieldError } from '@/core/payments/formFields';
import type { PaymentAmount } from '@/core/payments/PaymentAmount';
import { amountKey, type PaymentFormModel } from '@/core/payments/PaymentFormModel';
import type { FormField } from '@/core/payments/types';
import { formatLtrRange } from '@/localization/direction';
import { translate, useAppTranslation } from '@/localization/i18n';
import { toSymbol } from '@/utils/money';
import { formatNumber } from '@/utils/numbers';
import { fieldID } from './formScroll';

interface AmountInputProps {
  form: PaymentFormModel;
  field: FormField;
  /** Every digit of the converted amount counts. */
  isCrypto?: boolean;
  /** Goes before what the form itself finds. */
  errorText?: string;
}

/** The check of the limits says only which one was passed. */
function readable(message: string | undefined, { gatewayLimits, toCurrency }: PaymentAmount) {
  if (message !== 'minimumAmount' && message !== 'maximumAmount') return message;
  if (!gatewayLimits) return translate('errorToast');
  const [from, to] = [gatewayLimits.minLimit, gatewayLimits.maxLimit].map((limit = '') =>
    formatNumber(limit, 10),
  );
  return translate('limitsWithValue', {
    limits: `${formatLtrRange(from ?? '', to ?? '')} ${toCurrency}`,
  });
}

/** Takes the amount of a payment in either of its two currencies. */
export const AmountInput = observer(function AmountInput({
  form,
  field,
  isCrypto = false,
  errorText,
}: AmountInputProps) {
  const t = useAppTranslation();
  const { amount, error, isMaintenance } = form;
  const { converted, formCurrency, gatewayLimits, isCalculating, showSwap, toCurrency } = amount;
  const message = readable(errorText || formFieldError(form, field) || error[amountKey], amount);

  const end = [
    isCalculating && <Spinner key="calculating" />,
    showSwap && (
      <InputIconButton
        key="swap"
        accessibilityLabel={t('swapCurrencies')}
        icon="arrows_up_down"
        onPress={amount.swapCurrency}
      />
    ),
  ];

  return (
    <NumberInput
      accessibilityLabel={t('amount')}
      decimals={amount.getAmountPrecision(field)}
      disabled={isMaintenance}
      endComponents={isMaintenance ? [] : end}
      errorText={message}
      hintText={
        !message && showSwap
          ? `${formCurrency} ${isCrypto ? converted : formatNumber(converted, 10)}`
          : undefined
      }
      nativeID={fieldID(form, field)}
      onBlur={() => amount.syncNormalizedAmount(field)}
      onChange={(text) => amount.setAmount(field, text)}
      placeholder={t('amountInputPlaceholder', {
        amount: `${gatewayLimits?.minLimit || 0} ${toSymbol(toCurrency)}`,
      })}
      value={amount.receiveAmountRaw}
      withBottomText={showSwap}
    />
  );
});
