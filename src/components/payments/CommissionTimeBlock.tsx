import { StyleSheet, View } from 'react-native';
import type { PaymentForm } from '@/core/payments/types';
import { type IconName, IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';

type CommissionTimeBlockProps = Pick<PaymentForm, 'commissionString' | 'processingTime'>;

/** What a payment costs, and how long it takes. */
export function CommissionTimeBlock({
  commissionString,
  processingTime,
}: CommissionTimeBlockProps) {
  const t = useAppTranslation();
  return (
    <View style={styles.lines}>
      {!!commissionString && <Line icon="ic_check_circle" text={commissionString} />}
      {!!processingTime && (
        <Line icon="ic_clock_filled" text={t('processingTime', { processingTime })} />
      )}
    </View>
  );
}

const Line = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.line}>
    <IconView icon={icon} size={ms(16)} color={appTheme.colors.eucalyptus600} />
    <AppText color="textSecondary" style={styles.text}>
      {text}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  lines: { alignSelf: 'center', gap: ms(8) },
  line: { flexDirection: 'row', gap: ms(8) },
  text: { flexShrink: 1 },
});
