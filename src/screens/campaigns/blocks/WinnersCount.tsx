/*
 * Draws the small label with the number of winners, worded by the campaign.
 */
import { StyleSheet, View } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { CampaignProps } from '../campaign';

/**
 * Without a color the label takes the campaign's labelColor.
 */
interface WinnersCountProps extends CampaignProps {
  count?: number;
  color?: string;
}

/**
 * A missing count is told as 0, and the number goes into the translation as a string.
 */
export function WinnersCount({ campaign, count, color }: WinnersCountProps) {
  const t = useAppTranslation();
  return (
    <View style={[styles.label, { backgroundColor: color ?? campaign.labelColor }]}>
      <AppText fontFamily="f12w500">
        {t(campaign.texts.winnersCount, { count: String(count ?? 0) })}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    paddingHorizontal: ms(8),
    paddingVertical: ms(2),
    borderRadius: ms(10),
  },
});
