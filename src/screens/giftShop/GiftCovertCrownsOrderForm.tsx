import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { NumberInput } from '@/components/inputs/NumberInput';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { GiftDetailsFormStore } from './GiftDetailsFormStore';
import { ORDER_FORM } from './GiftDetailsOrderForm';
import type { CrownsConversion } from './giftsApi';

/** What a number of Crowns is worth, with one decimal; empty for a rate that is none. */
export function worthOf(crowns: number, { crownsAmount, targetAmount }: CrownsConversion) {
  const worth = crowns * (Number(targetAmount) / Number(crownsAmount));
  return Number.isFinite(worth) ? String(Math.round(worth * 10) / 10) : '';
}

interface GiftCovertCrownsOrderFormProps {
  store: GiftDetailsFormStore;
  conversion: CrownsConversion;
  isOrdering: boolean;
  onOrderPress: () => void;
}

/** Crowns for dollars. */
export const GiftCovertCrownsOrderForm = observer(function GiftCovertCrownsOrderForm({
  store,
  conversion,
  isOrdering,
  onOrderPress,
}: GiftCovertCrownsOrderFormProps) {
  const t = useAppTranslation();
  const { exchangeErrors } = store;

  function change(typed: string) {
    const crowns = typed && String(Number(typed));
    store.setCrows(crowns);
    store.setDollars(crowns && worthOf(Number(crowns), conversion));
  }

  return (
    <View nativeID={ORDER_FORM} style={styles.form}>
      <AppText role="heading" fontFamily="f22w700" textAlign="center">
        {t('orderGiftFormTitle')}
      </AppText>
      <AppText color="gray700" textAlign="center">
        {t('crowns_for_dollars', {
          crownsValue: Number(conversion.crownsAmount) || 0,
          moneyValue: Number(conversion.targetAmount) || 0,
        })}
      </AppText>
      <View style={styles.row}>
        <NumberInput
          containerStyle={styles.field}
          errorText={exchangeErrors && (exchangeErrors.crownsAmount ?? exchangeErrors.msg)}
          decimals={0}
          onChange={change}
          placeholder="52 crowns"
          value={store.crowns}
          withoutLabel
        />
        <AppText fontFamily="f20w500" style={styles.equals}>
          =
        </AppText>
        <PrimaryInput
          accessibilityLabel="USD"
          containerStyle={styles.field}
          disabled
          startPrefix="$"
          value={store.dollars}
          withoutLabel
        />
      </View>
      <PrimaryButton title={t('giftOrderNow')} isLoading={isOrdering} onPress={onOrderPress} />
    </View>
  );
});

const styles = StyleSheet.create({
  form: { gap: ms(12) },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: ms(12) },
  field: { flex: 1 },
  equals: { marginTop: ms(15) },
});
