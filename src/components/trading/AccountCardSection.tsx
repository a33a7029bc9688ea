/*
 * Stacks a header and a padded, rounded card, and spaces the children within the card by a fixed
 * gap.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SectionHeader } from '@/components/rows/SectionHeader';
import { appTheme, ms } from '@/theme';

interface AccountCardSectionProps extends PropsWithChildren {
  title: string;
  /**
   * Comes after the card's own style, so its values win; it reaches neither the header nor the
   * outer view.
   */
  style?: StyleProp<ViewStyle>;
}

/** A card of rows below its title. */
export const AccountCardSection = ({ title, style, children }: AccountCardSectionProps) => (
  <View>
    <SectionHeader title={title} />
    <View style={[styles.card, style]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: ms(8),
    padding: ms(16),
    gap: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.backgroundCard,
  },
});
