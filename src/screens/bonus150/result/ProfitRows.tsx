/*
 * Renders two rows from the results it is given, the greatest profit as currency and the lots as a
 * plain number, and holds no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { formatWidgetCurrency, formatWidgetNumber } from '../amounts';
import type { Bonus150ResultsInfo } from '../bonus150Api';
import { Bonus150TitleWithQuestion } from '../RealMoney';
import { Bonus150WidgetInfoRow } from '../widget/WidgetParts';
import { openMaxProfitInfoSheet } from './openMaxProfitInfoSheet';

/** What the challenge has come to. */
export function ProfitRows({ results }: { results: Bonus150ResultsInfo }) {
  const t = useAppTranslation();
  // The first row is laid out here because its label carries a button that opens the explanation.
  // A fragment leaves the spacing between the rows to the parent, such as the card on the spin
  // screen.
  return (
    <>
      <View style={styles.row}>
        <Bonus150TitleWithQuestion
          onQuestionPress={openMaxProfitInfoSheet}
          title={t('bonus150_max_profit')}
        />
        <AppText fontFamily="f16w500">{formatWidgetCurrency(results.maxProfit)}</AppText>
      </View>
      <Bonus150WidgetInfoRow
        label={t('bonus150_lots')}
        value={formatWidgetNumber(results.sumLots)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: ms(12) },
});
