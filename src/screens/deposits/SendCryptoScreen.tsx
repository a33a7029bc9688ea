import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useCopied } from '@/components/buttons/useCopied';
import { iconLabel } from '@/components/headers/iconLabel';
import { CommissionTimeBlock } from '@/components/payments/CommissionTimeBlock';
import { GatewayHeading } from '@/components/payments/GatewayHeading';
import { FormScreen } from '@/components/screen/FormScreen';
import { StyledText } from '@/components/text/StyledText';
import { parseStyledText } from '@/components/text/styledTextMarkup';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, fonts, ms } from '@/theme';
import type { CryptoDepositData, DepositFlow } from './depositFlow';
import { CopyIcon } from './views/CopyIcon';
import { ItemField } from './views/ItemField';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    SendCryptoScreen: DepositFlow & { form: CryptoDepositData };
  }
}

/** Says how many coins to send, and where. */
export function SendCryptoScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { form, store, onSuccess } = useRouteParams<'SendCryptoScreen'>();
  const { amount, currency, URL, tag, qr, transactionID } = form;
  const { isCopied, copy } = useCopied(amount);
  const gateway = store.depositForm;
  const order = t('sendCryptoAmount', { amount: `${amount} ${currency}` });
  const shownOrder = parseStyledText(order).map(({ text }) => text);

  function confirm() {
    store.setDepositStatus('inProgress');
    navigation.navigate('DepositTransactionStatusScreen', {
      isCrypto: true,
      amount,
      currency,
      transactionId: transactionID,
      store,
      onSuccess,
    });
  }

  return (
    <FormScreen
      footer={<PrimaryButton isWeighty onPress={confirm} title={t('madePaymentBtn')} />}
      title={t('deposit')}
    >
      <View style={styles.column}>
        {gateway && <GatewayHeading form={gateway} />}
        <View style={styles.order}>
          <AppTouchable
            accessibilityLabel={iconLabel('ic_copy', shownOrder.join(''))}
            hitSlop={ms(8)}
            onPress={copy}
            style={styles.amount}
          >
            <StyledText styles={styles.sum} text={order} />
            <CopyIcon isCopied={isCopied} />
          </AppTouchable>
          <AppText color="textSecondary">{t('cryptoVelmoraAdress')}</AppText>
        </View>
        <ItemField value={URL} warning={t('cryptoWarning')} />
        {!!tag && (
          <ItemField title={t('crypto_tag_title')} value={tag} warning={t('crypto_tag_desc')} />
        )}
        {!!qr && <Image accessibilityLabel="QR" source={qr} style={styles.qr} />}
        {gateway && (
          <CommissionTimeBlock
            commissionString={gateway.commissionString}
            processingTime={gateway.processingTime}
          />
        )}
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  column: { gap: ms(20) },
  order: { alignItems: 'center', gap: ms(4) },
  amount: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  sum: { ...fonts.f18w500, color: appTheme.colors.textPrimary },
  qr: { alignSelf: 'center', width: ms(120), height: ms(120) },
});
