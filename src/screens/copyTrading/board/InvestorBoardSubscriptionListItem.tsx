/*
 * Draws the card of one running copy: its strategy, when it began, its proportion with an edit
 * link, the account with commission and balance, and the buttons to stop it or see the strategy.
 * Nothing is changed here: each press hands the whole copy to the parent's callback. Without a
 * strategy the card still shows its values and can be stopped, but the details button is disabled.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import type { CopySubscription } from '../types';
import { accountTextOf } from '../views/accountTexts';
import { commissionType, timeOf } from '../views/copyTexts';
import { InvestorBoardSubscriptionStrategy } from './InvestorBoardSubscriptionStrategy';
import { InvestorBoardSubscriptionTwoColumnsValues } from './InvestorBoardSubscriptionTwoColumnsValues';

interface SubscriptionListItemProps {
  item: CopySubscription;
  /**
   * The parent opens the strategy's screen from the copy it gets, hence the button is off while
   * the copy has no strategy.
   */
  onDetailsPress: (copy: CopySubscription) => void;
  onStopPress: (copy: CopySubscription) => void;
  /**
   * Called from the edit link beside the proportion; the link is there because this callback is
   * passed on to the two-column row.
   */
  onEditProportion: (copy: CopySubscription) => void;
}

/** A running copy. */
export function InvestorBoardSubscriptionListItem({
  item,
  onDetailsPress,
  onStopPress,
  onEditProportion,
}: SubscriptionListItemProps) {
  const t = useAppTranslation();
  const { strategy, copyingAccount, proportion, startedTs } = item;
  // Adds the strategy's title to the spoken name of a button or link, so that equal ones on
  // different cards differ: 'Stop' and 'Alpha' give 'Stop: Alpha'. If the title is missing, the
  // action stands alone.
  const named = (action: string) => [action, strategy?.strategyTitle].filter(Boolean).join(': ');
  // Only null or undefined turns the proportion into a dash; through ?? a 0 would still show as
  // '0'.
  return (
    <View style={styles.card}>
      {strategy && <InvestorBoardSubscriptionStrategy title={t('strategy_name')} item={strategy} />}
      <InvestorBoardSubscriptionTwoColumnsValues
        leftTitle={t('copyingSince')}
        leftValue={timeOf(startedTs)}
        rightTitle={t('proportion')}
        rightValue={String(proportion ?? '–')}
        editTitle={t('strategyActionEdit')}
        editLabel={named(t('editProportion'))}
        onRightValueEditPress={() => onEditProportion(item)}
      />
      <InvestorBoardSubscriptionTwoColumnsValues
        leftTitle={t('trading_account')}
        leftValue={accountTextOf(copyingAccount)}
        rightTitle={t('commission')}
        rightValue={commissionType(item)}
      />
      <InvestorBoardSubscriptionTwoColumnsValues
        leftTitle={t('balance')}
        leftValue={formatCurrency(copyingAccount?.balance, copyingAccount?.currency)}
      />
      <View style={styles.buttons}>
        <PrimaryButton
          accessibilityLabel={named(t('stopCopying'))}
          onPress={() => onStopPress(item)}
          size="tiny"
          startIcon="ic_stop_circle"
          style={styles.button}
          tintIcon="textNegative"
          title={t('stopCopying')}
          type="white"
        />
        <PrimaryButton
          accessibilityLabel={named(t('strategy_details'))}
          disabled={!strategy}
          onPress={() => onDetailsPress(item)}
          size="tiny"
          style={styles.button}
          title={t('strategy_details')}
        />
      </View>
    </View>
  );
}

/**
 * Two buttons of at least 47% take 94% of the row, which leaves 6% for the gap. If a title needs
 * more room, the second button wraps to its own line and flexGrow stretches it over the full
 * width.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    gap: ms(12),
    padding: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.gray300,
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(8), marginTop: ms(4) },
  // Side by side, as long as their titles let them.
  button: { flexGrow: 1, minWidth: '47%' },
});
