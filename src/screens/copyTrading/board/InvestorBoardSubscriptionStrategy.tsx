/*
 * Shows a caption over a strategy's small image and title, for the cards of both drafts and
 * running copies.
 */
import { StyleSheet, View } from 'react-native';
import { AppText, ms } from '@/theme';
import type { StrategyName } from '../types';
import { StrategyImage } from '../views/StrategyImage';

/** Which strategy a card is about. */
export const InvestorBoardSubscriptionStrategy = ({
  title,
  item: { strategyTitle, strategyImageLink },
}: {
  title: string;
  /**
   * Just the title and the image link are read, so a full strategy or a bare name with its image
   * will do.
   */
  item: StrategyName;
}) => (
  <View style={styles.block}>
    <AppText color="gray600" fontFamily="f12w400">
      {title}
    </AppText>
    <View style={styles.row}>
      <StrategyImage link={strategyImageLink} size={ms(24)} />
      <AppText fontFamily="f16w500" numberOfLines={1} style={styles.name}>
        {strategyTitle}
      </AppText>
    </View>
  </View>
);

/**
 * The name takes the width that the image leaves, so a long title is cut to one line instead of
 * pushing past the card's edge.
 */
const styles = StyleSheet.create({
  block: { gap: ms(4) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  name: { flex: 1 },
});
