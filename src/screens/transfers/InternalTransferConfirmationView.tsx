/*
 * Lays out a frozen transfer order, with both sides, the amount and a submit button, as the
 * content of the confirmation sheet. It holds no state and sends nothing: the press goes to
 * `onSubmit`, and the screen that opened the sheet does the rest.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { HorizontalListItem } from '@/components/rows/HorizontalListItem';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { formatPaymentAmount } from '@/utils/money';
import type { TransferOrder } from './InternalTransferStore';

interface InternalTransferConfirmationViewProps {
  /**
   * The amount is in the currency of the source, as typed; what the destination receives isn't
   * shown here.
   */
  order: TransferOrder;
  /**
   * Gets no order: the caller binds the one on display.
   */
  onSubmit: () => void;
}

/** Shows a transfer for the last time before it is made. */
export function InternalTransferConfirmationView({
  order,
  onSubmit,
}: InternalTransferConfirmationViewProps) {
  const t = useAppTranslation();
  return (
    <View style={styles.sheet}>
      <AppText color="textSecondary" textAlign="center" style={styles.text}>
        {t('transferCheckDescription')}
      </AppText>
      <HorizontalListItem multiline title={t('from')} value={order.from} />
      <HorizontalListItem multiline title={t('to')} value={order.to} />
      <HorizontalListItem
        title={t('amount')}
        value={formatPaymentAmount(order.parties.amount, order.fromCurrency)}
      />
      <PrimaryButton isWeighty onPress={onSubmit} style={styles.button} title={t('submit')} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: ms(8),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(16),
  },
  text: { marginBottom: ms(12) },
  button: { marginTop: ms(20) },
});
