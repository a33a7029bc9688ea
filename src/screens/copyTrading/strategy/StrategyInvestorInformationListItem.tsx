/*
 * Shows one copy as a card: account and start in the first column, proportion and commission in
 * the second, and a menu button at the end. The card keeps no state and only passes its copy on
 * when the button is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { IconView } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import type { CopySubscription } from '../types';
import { accountTextOf } from '../views/accountTexts';
import { commissionType } from '../views/copyTexts';
import { Fact } from '../views/Fact';

interface ListItemProps {
  item: CopySubscription;
  /**
   * Gets the whole copy, so the list can give the same handler to all its cards.
   */
  onMenuPress: (copy: CopySubscription) => void;
}

/** One account that copies the strategy. */
export function StrategyInvestorInformationListItem({ item, onMenuPress }: ListItemProps) {
  const t = useAppTranslation();
  // Only an absent proportion turns into a dash below; a 0 would be shown as 0.
  const { copyingAccount, startedTs, proportion } = item;
  // Also part of the button's label, so that a screen reader can tell several menus apart, as in
  // "More: Main MT5 Pro".
  const account = accountTextOf(copyingAccount);
  return (
    <View style={styles.row}>
      <View style={styles.account}>
        <Fact title="copyingAccount" value={account} />
        <Fact
          title="copyingSince"
          value={ltrIsolate(formatSeconds(startedTs, 'dd MMMM yyyy, HH:mm'))}
        />
      </View>
      <View style={styles.terms}>
        <Fact title="proportion" value={proportion ?? '–'} />
        <Fact title="commission" value={ltrIsolate(commissionType(item))} />
      </View>
      <AppTouchable
        accessibilityLabel={`${t('more')}: ${account}`}
        hitSlop={ms(8)}
        onPress={() => onMenuPress(item)}
        style={styles.menu}
      >
        <IconView icon="ic_ellipsis_vertical" size={ms(24)} color={appTheme.colors.gray700} />
      </AppTouchable>
    </View>
  );
}

/**
 * The columns share what the menu and the gaps leave as 1.5 to 1: of 250 units, 150 and 100.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: ms(12),
    padding: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.gray300,
  },
  account: { flex: 1.5, gap: ms(12) },
  terms: { flex: 1, gap: ms(12) },
  menu: { width: ms(24), height: ms(24) },
});
