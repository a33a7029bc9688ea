/*
 * Shows a fixed and a percentage commission, each as a checkbox with a number field below it. The
 * two boxes are set apart from each other, so both can be on. All values, switches and error texts
 * come from the creation store, and changes go straight back to its setters.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { NumberInput } from '@/components/inputs/NumberInput';
import { AppCheckBox } from '@/components/selection/AppCheckBox';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import type { CreateStrategyStore } from './CreateStrategyStore';

/** What investors pay: by the month, by their profit, or both. */
export const CreateStrategyCommission = observer(function CreateStrategyCommission({
  store,
}: {
  store: CreateStrategyStore;
}) {
  const t = useAppTranslation();
  // Unchecking a box disables its field but does not hide it, so the form keeps its height. The
  // fixed amount is in dollars with up to two decimals, such as 12.50, while the percentage takes
  // whole numbers, such as 20. The setters are passed without a wrapper, so they must stay bound
  // to the store.
  return (
    <View style={styles.kinds}>
      <View style={styles.kind}>
        <AppCheckBox
          hintMessage={t('fixedCommissionSheetMessage')}
          hintTitle={t('fixedCommissionSheetTitle')}
          isChecked={store.commissionEnabled}
          onChange={store.setCommissionEnabled}
          title={t('fixedCommission')}
        />
        <NumberInput
          decimals={2}
          disabled={!store.commissionEnabled}
          errorText={store.error?.commission}
          nativeID="commission"
          onChange={store.setInvestorCommission}
          placeholder={t('fixedCommissionPlaceholder')}
          startPrefix="$"
          value={store.investorCommission}
        />
      </View>
      <View style={styles.kind}>
        <AppCheckBox
          hintMessage={t('percentCommissionSheetMessage')}
          hintTitle={t('percentCommissionSheetTittle')}
          isChecked={store.percentCommissionEnabled}
          onChange={store.setPercentCommissionEnabled}
          title={t('percentCommission')}
        />
        <NumberInput
          decimals={0}
          disabled={!store.percentCommissionEnabled}
          errorText={store.error?.percentCommission}
          nativeID="percentCommission"
          onChange={store.setPercentCommission}
          placeholder={t('percentCommissionPlaceholder')}
          value={store.percentCommission}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({ kinds: { gap: ms(20) }, kind: { gap: ms(12) } });
