import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText, ms } from '@/theme';

interface SectionListHeaderProps {
  title?: string;
  marginBottom?: number;
}

/** The caption over a group of rows. */
export const SectionListHeader = memo(function SectionListHeader({
  title,
  marginBottom,
}: SectionListHeaderProps) {
  return (
    <View style={[styles.row, { marginBottom }]}>
      <AppText accessibilityRole="header" color="gray500" fontFamily="f14w500" numberOfLines={1}>
        {title}
      </AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { height: ms(22), marginTop: ms(8), justifyContent: 'center' },
});
