import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { normalizeAmountInput } from '@/core/payments/amounts';
import type { FormField } from '@/core/payments/types';
import { AppText, appTheme, ms } from '@/theme';
import type { DepositFormStore } from '../DepositFormStore';

interface DepositChipsProps {
  store: DepositFormStore;
  field: FormField;
}

/** Amounts that the broker recommends in the typed currency. */
export const DepositChips = observer(function DepositChips({ store, field }: DepositChipsProps) {
  const { amount, isMaintenance } = store.form;
  const { toCurrency } = amount;
  const amounts = store.chips.flatMap(({ chip }) => {
    const recommended = chip?.[toCurrency];
    return Number(recommended) ? [String(recommended)] : [];
  });
  if (amounts.length === 0 || isMaintenance) return null;
  return (
    <View style={styles.grid}>
      {amounts.map((recommended) => (
        <AppTouchable
          key={recommended}
          onPress={() => amount.setAmount(field, recommended)}
          style={styles.chip}
        >
          <AppText fontFamily="f14w500" numberOfLines={1}>
            {`${normalizeAmountInput(recommended, amount.getAmountPrecision(field) ?? 2)} ${toCurrency}`}
          </AppText>
        </AppTouchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(8) },
  chip: {
    // Two in a row.
    flexBasis: '40%',
    flexGrow: 1,
    height: ms(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(20),
    backgroundColor: appTheme.colors.gray300,
  },
});
