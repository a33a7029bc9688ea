/*
 * Draws the small coloured tag of a transaction, with colours chosen by the background that its
 * label names.
 */
import { StyleSheet, View } from 'react-native';
import type { Transaction } from '@/core/api/types';
import { AppText, appTheme, type ColorName, ms } from '@/theme';

interface Look {
  color: ColorName;
  background: ColorName;
}

/**
 * Used for a background that the table below doesn't list, so a new one still gets a readable tag.
 */
const plain: Look = { color: 'azure700', background: 'azure100' };

const looks: Partial<Record<string, Look>> = {
  BACKGROUND_GREEN: { color: 'eucalyptus800', background: 'eucalyptus100' },
  BACKGROUND_YELLOW: { color: 'darkM700', background: 'primary100' },
};

export function TransactionListItemTag({ label }: Pick<Transaction, 'label'>) {
  // Without a label, or with an empty name, nothing is drawn, so the row can place the tag without
  // a check.
  if (!label?.name) return null;
  const { color, background } = looks[label.background] ?? plain;
  return (
    <View style={[styles.tag, { backgroundColor: appTheme.color(background) }]}>
      <AppText color={color} fontFamily="f12w500" numberOfLines={1}>
        {label.name}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { flexShrink: 1, paddingHorizontal: ms(6), paddingVertical: ms(2), borderRadius: ms(4) },
});
