/*
 * Draws the card of one draft: its strategy, four values in two rows, and the buttons that delete
 * or finish it. It keeps no state and starts no request; both buttons hand the whole draft back to
 * the parent, which does the work and reports progress through isEditLoading. A draft may still
 * lack its strategy, so the card leaves that block out and blocks finishing, while deleting stays
 * possible.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import type { SubscriptionDraft } from '../types';
import { accountTextOf } from '../views/accountTexts';
import { commissionType, timeOf } from '../views/copyTexts';
import { InvestorBoardSubscriptionStrategy } from './InvestorBoardSubscriptionStrategy';
import { InvestorBoardSubscriptionTwoColumnsValues } from './InvestorBoardSubscriptionTwoColumnsValues';

interface DraftListItemProps {
  item: SubscriptionDraft;
  /**
   * The parent sets this just for the draft it is checking, so the other cards in the list show no
   * progress.
   */
  isEditLoading: boolean;
  onDeletePress: (draft: SubscriptionDraft) => void;
  onEditPress: (draft: SubscriptionDraft) => void;
}

/** A copy that was begun and not finished. */
export function InvestorBoardSubscriptionDraftListItem({
  item,
  isEditLoading,
  onDeletePress,
  onEditPress,
}: DraftListItemProps) {
  const t = useAppTranslation();
  const { strategy, copyingAccount, proportion, editedTs } = item;
  // Screen readers get the action with the strategy's title, as several cards carry the same
  // buttons. 'Delete' on a strategy 'Alpha' reads 'Delete: Alpha'; without a strategy,
  // filter(Boolean) drops the gap and it reads 'Delete', with no colon left over.
  const named = (action: string) => [action, strategy?.strategyTitle].filter(Boolean).join(': ');
  // A dash stands in for a proportion that is missing or empty, since || catches both.
  return (
    <View style={styles.card}>
      {strategy && <InvestorBoardSubscriptionStrategy title={t('strategy_name')} item={strategy} />}
      <InvestorBoardSubscriptionTwoColumnsValues
        leftTitle={t('last_edited_on')}
        leftValue={timeOf(editedTs)}
        rightTitle={t('proportion')}
        rightValue={proportion || '–'}
      />
      <InvestorBoardSubscriptionTwoColumnsValues
        leftTitle={t('trading_account')}
        leftValue={accountTextOf(copyingAccount)}
        rightTitle={t('commission')}
        rightValue={commissionType(item)}
      />
      <View style={styles.buttons}>
        <PrimaryButton
          accessibilityLabel={named(t('delete_draft'))}
          onPress={() => onDeletePress(item)}
          size="tiny"
          startIcon="ic_trash"
          style={styles.button}
          tintIcon="textNegative"
          title={t('delete_draft')}
          type="secondary"
        />
        <PrimaryButton
          accessibilityLabel={named(t('finish_draft'))}
          disabled={!strategy}
          isLoading={isEditLoading}
          onPress={() => onEditPress(item)}
          size="tiny"
          startIcon="ic_pencil_short_2"
          style={styles.button}
          title={t('finish_draft')}
          type="secondary"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    gap: ms(12),
    padding: ms(16),
    borderRadius: ms(12),
    borderWidth: 1,
    borderColor: appTheme.colors.gray400,
  },
  buttons: { flexDirection: 'row', gap: ms(8), marginTop: ms(4) },
  button: { flex: 1 },
});
