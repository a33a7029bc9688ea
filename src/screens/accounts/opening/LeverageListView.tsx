import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { leverageTitle } from '@/utils/money';

interface LeverageItem {
  leverage: string;
  isUnavailable?: boolean;
  unavailableReason?: string;
}

interface LeverageListViewProps<Item extends LeverageItem> {
  items: readonly Item[];
  selectedLeverage?: string;
  onSubmit: (item: Item, index: number) => void;
  hideDescription?: boolean;
}

/** Leverages to choose from, within a sheet. One that can't be chosen says why. */
export function LeverageListView<Item extends LeverageItem>({
  items,
  selectedLeverage,
  onSubmit,
  hideDescription,
}: LeverageListViewProps<Item>) {
  const t = useAppTranslation();
  const [chosen, choose] = useState(selectedLeverage);
  const index = items.findIndex(({ leverage }) => leverage === chosen);
  const pending = items[index];

  const row = ({ item }: { item: Item }) => {
    const { leverage, isUnavailable = false, unavailableReason } = item;
    const isChosen = leverage === chosen;
    return (
      <AppTouchable
        accessibilityRole="radio"
        aria-checked={isChosen}
        aria-disabled={isUnavailable}
        onPress={isUnavailable ? undefined : () => choose(leverage)}
        style={[styles.row, isUnavailable && styles.unavailable]}
      >
        <IconView
          icon={isChosen ? 'ic_radio_button_selected' : 'ic_radio_button_unselected'}
          color={appTheme.color(isChosen ? 'primary500' : 'gray600')}
        />
        <View style={styles.texts}>
          <AppText
            color={isUnavailable ? 'gray600' : 'gray700'}
            fontFamily="f16w500"
            style={styles.ratio}
          >
            {leverageTitle(leverage)}
          </AppText>
          {!!unavailableReason && (
            <AppText color="gray600" fontFamily="f12w400">
              {unavailableReason}
            </AppText>
          )}
        </View>
      </AppTouchable>
    );
  };

  return (
    <>
      <View style={styles.header}>
        <AppText role="heading" fontFamily="f20w500" textAlign="center">
          {t('selectLeverage')}
        </AppText>
        {!hideDescription && (
          <AppText color="gray600" textAlign="center">
            {t('selectLeverageDescription')}
          </AppText>
        )}
      </View>
      <AppFlatList
        data={items}
        ItemSeparatorComponent={Separator}
        keyExtractor={({ leverage }) => leverage}
        renderItem={row}
        style={styles.list}
      />
      <PrimaryButton
        disabled={!pending}
        onPress={() => {
          if (pending && !pending.isUnavailable) onSubmit(pending, index);
        }}
        style={styles.submit}
        title={t('selectLeverageSubmit')}
      />
    </>
  );
}

const Separator = () => <AppDivider color="gray400" />;

const styles = StyleSheet.create({
  header: { gap: ms(8), paddingHorizontal: ms(16), marginBottom: ms(16) },
  // As high as its rows, up to the height of the sheet.
  list: { flexGrow: 0, flexShrink: 1, paddingHorizontal: ms(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12), minHeight: ms(56) },
  unavailable: { opacity: 0.6 },
  texts: { flex: 1, gap: ms(2) },
  ratio: { writingDirection: 'ltr' },
  submit: {
    marginTop: ms(16),
    marginHorizontal: ms(16),
    marginBottom: sizes.safeAreaBottom || ms(16),
  },
});
