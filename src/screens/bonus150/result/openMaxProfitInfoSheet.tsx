/*
 * Emits an event that shows a bottom sheet with a title and one centred text. It uses `translate`,
 * not the hook, because it runs from a press and outside any render, so the words are those of the
 * moment it opens.
 */
import { StyleSheet, View } from 'react-native';
import { emitter } from '@/core/navigation/emitter';
import { translate } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';

/** Explains the most that can be withdrawn. */
export const openMaxProfitInfoSheet = () =>
  emitter.emit('showBottomSheet', {
    title: translate('bonus150_max_profit_sheet_title'),
    enablePanDownToClose: true,
    view: (
      <View style={styles.text}>
        <AppText color="gray600" fontFamily="f16w400" textAlign="center">
          {translate('bonus150_max_profit_sheet_message')}
        </AppText>
      </View>
    ),
  });

const styles = StyleSheet.create({
  text: { paddingHorizontal: ms(24), paddingBottom: sizes.safeAreaBottom || ms(24) },
});
