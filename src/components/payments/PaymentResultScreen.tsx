import { StyleSheet, View } from 'react-native';
import type { PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { AppDivider } from '@/components/headers/AppDivider';
import { HorizontalListItem } from '@/components/rows/HorizontalListItem';
import { ResultScreen } from '@/components/screen/ResultScreen';
import { paymentHeadlines } from '@/core/payments/tellWhoLeft';
import type { PaymentResultStatus } from '@/core/payments/types';
import type { IconName } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';

export interface PaymentOutcome {
  headline: TranslationKey;
  message: TranslationKey;
  picture: IconName;
}

const inProgress: PaymentOutcome = {
  headline: paymentHeadlines.inProgress,
  message: 'depositInProgressMessage',
  picture: 'time',
};

export const paymentOutcomes: Record<PaymentResultStatus, PaymentOutcome> = {
  success: {
    headline: paymentHeadlines.success,
    message: 'depositSuccessMessage',
    picture: 'success_green',
  },
  inProgress,
  pending: inProgress,
  fail: {
    headline: paymentHeadlines.fail,
    message: 'depositFailMessage',
    picture: 'deposit_fail',
  },
};

interface PaymentResultScreenProps {
  title: string;
  outcome: PaymentOutcome;
  transactionId?: string;
  /** With its currency, as the customer reads it. */
  amount?: string;
  buttons: PrimaryButtonProps[];
}

/** How a deposit, a withdrawal or a transfer ended. */
export function PaymentResultScreen({
  title,
  outcome,
  transactionId,
  amount,
  buttons,
}: PaymentResultScreenProps) {
  const t = useAppTranslation();
  return (
    <ResultScreen
      buttons={buttons}
      headline={t(outcome.headline)}
      message={t(outcome.message)}
      picture={outcome.picture}
      title={title}
    >
      {(transactionId || amount) && (
        <View style={styles.details}>
          {!!transactionId && (
            <HorizontalListItem multiline title={t('transactionId')} value={transactionId} />
          )}
          {!!transactionId && !!amount && <AppDivider color="gray400" />}
          {!!amount && <HorizontalListItem title={t('amount')} value={amount} />}
        </View>
      )}
    </ResultScreen>
  );
}

const styles = StyleSheet.create({
  details: {
    gap: ms(8),
    marginTop: ms(20),
    padding: ms(16),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.backgroundCard,
  },
});
