import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { YearResultsInfo } from '@/core/api/types';
import { currentUserStore } from '@/core/session/currentUserStore';
import { type IconName, IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, type ColorName, ms } from '@/theme';

interface Tier {
  picture: IconName;
  background: string;
  words: ColorName;
}

const gold: Tier = { picture: 'new_year_gold', background: '#F4D124', words: 'textPrimary' };

const tiers: Partial<Record<string, Tier>> = {
  COLOR_GREEN: { picture: 'new_year_green', background: '#4ECEA4', words: 'textPrimary' },
  COLOR_RED: { picture: 'new_year_platinum', background: '#F15A54', words: 'white' },
  COLOR_BLUE: { picture: 'new_year_silver', background: '#007AFF', words: 'white' },
};

const lastCategory = 18;
const width = ms(375);

interface YearCardProps {
  ref: Ref<View>;
  card: YearResultsInfo['card'];
}

/** The customer's year as a picture to show to others. */
export const YearCard = observer(function YearCard({ ref, card = {} }: YearCardProps) {
  const t = useAppTranslation();
  const { color = '', rank, categoryID = 0 } = card;
  const { picture, background, words } = tiers[color] ?? gold;
  const isNewcomer = color === 'COLOR_GREEN';
  const hasCategory = !isNewcomer && categoryID >= 1 && categoryID <= lastCategory;
  return (
    <View ref={ref} collapsable={false} style={[styles.card, { backgroundColor: background }]}>
      <IconView icon={picture} size={width} />
      <View style={styles.words}>
        <AppText color={words} fontFamily="f20w500" textAlign="center">
          {t('newYearScreenCardTitle', { name: currentUserStore.firstOrLastName })}
        </AppText>
        {isNewcomer && (
          <AppText color={words} fontFamily="f20w500" textAlign="center">
            {t('new_year_green')}
          </AppText>
        )}
        {!isNewcomer && rank !== undefined && (
          <AppText color={words} fontFamily="f32w500" textAlign="center">
            {t('newYearScreenCardDescription', { percent: `${rank}%` })}
          </AppText>
        )}
        {hasCategory && (
          <AppText color={words} fontFamily="f20w500" style={styles.category} textAlign="center">
            {t(`newYearCategory${categoryID}` as TranslationKey)}
          </AppText>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width,
    minHeight: width * 1.8,
    paddingBottom: ms(32),
    borderRadius: ms(12),
    overflow: 'hidden',
  },
  words: { gap: ms(16), paddingHorizontal: ms(16) },
  category: { marginTop: 40 },
});
