/*
 * Draws the switch between the two contest lists from the tabs the store finds in the loaded
 * contest. A single tab becomes a plain header, otherwise each tab becomes a chip whose press
 * writes the choice back to the store. The observer then redraws the chips, so the selection is
 * kept nowhere in here.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { ContestStore } from './ContestStore';

interface ContestTabItemProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

const ContestTabItem = ({ title, isSelected, onPress }: ContestTabItemProps) => (
  <AppTouchable
    accessibilityRole="tab"
    aria-selected={isSelected}
    onPress={onPress}
    style={[styles.chip, isSelected && styles.selected]}
  >
    <AppText
      color={isSelected ? 'gray700' : 'gray600'}
      fontFamily={isSelected ? 'f16w500' : 'f16w400'}
    >
      {title}
    </AppText>
  </AppTouchable>
);

/** Chooses between the customer's surroundings and the winners; a title where there is one list. */
export const ContestTab = observer(function ContestTab({ store }: { store: ContestStore }) {
  const t = useAppTranslation();
  const { contestTabs, selectedContestTabs } = store;
  // With only RATING or only LEADERBOARD present there is nothing to choose, and the title reads
  // leaderboard in both cases. No tabs at all, as before the first load, falls through to an empty
  // row.
  if (contestTabs.length === 1) {
    return (
      <AppText accessibilityRole="header" fontFamily="f22w500" textAlign="center">
        {t('leaderboard')}
      </AppText>
    );
  }
  return (
    <View role="tablist" style={styles.row}>
      {contestTabs.map((tab) => (
        <ContestTabItem
          key={tab}
          isSelected={tab === selectedContestTabs}
          onPress={() => store.setSelectedContestTab(tab)}
          title={t(tab === 'RATING' ? 'myRating' : 'leaderboard')}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: ms(8) },
  chip: {
    height: ms(32),
    justifyContent: 'center',
    paddingHorizontal: ms(12),
    borderRadius: ms(16),
  },
  selected: { backgroundColor: appTheme.colors.gray300 },
});
