/*
 * Draws one operation of the history as a table row with date, amount, gift and status.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { textAlignEnd } from '@/localization/direction';
import { translateText } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { GiftHistoryOperation } from './giftsApi';

/** One movement of Crowns. */
export const HistoryOperationListItem = memo(function HistoryOperationListItem({
  item: { date, crowns, gift, status },
}: {
  /**
   * The gift may be absent; its cell then stays empty but keeps its width, so the status does not
   * move.
   */
  item: GiftHistoryOperation;
}) {
  // The four equal cells line up with the headings that GiftsTabButton draws, so a change of order
  // or width has to be made in both. The status is compared in its raw form, 'CANCELED', before it
  // is translated for display.
  return (
    <View role="row" style={[styles.row, { borderColor: appTheme.colors.gray300 }]}>
      <AppText fontFamily="f12w400" numberOfLines={1} style={styles.cell}>
        {date}
      </AppText>
      <AppText fontFamily="f12w500" textAlign="center" style={styles.cell}>
        {crowns}
      </AppText>
      <AppText fontFamily="f12w400" numberOfLines={1} textAlign="center" style={styles.cell}>
        {gift?.title}
      </AppText>
      <AppText
        color={status === 'CANCELED' ? 'fireOpal600' : 'gray700'}
        fontFamily="f12w400"
        numberOfLines={1}
        textAlign={textAlignEnd()}
        style={styles.cell}
      >
        {translateText(status)}
      </AppText>
    </View>
  );
});

/**
 * The row has a fixed height, which is why long texts are cut to one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ms(26),
    marginHorizontal: ms(16),
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  cell: { flex: 1 },
});
