import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { CreateAccountStore } from './CreateAccountStore';
import { HintedSwitch } from './HintedSwitch';

/** One rate for all deposits and withdrawals, where the currency has any on offer. */
export const FixRateSection = observer(function FixRateSection({
  store,
}: {
  store: CreateAccountStore;
}) {
  const t = useAppTranslation();
  const { isFixRate, fixRateTitles, selectedFixRateValue } = store;
  return (
    <View>
      <HintedSwitch
        title={t('fixRate')}
        hint="fixRate"
        value={isFixRate}
        onPress={store.toggleFixRate}
      />
      {isFixRate && (
        <View accessibilityLabel={t('fixRate')} role="radiogroup" style={styles.rates}>
          {fixRateTitles.map((title, index) => {
            const isSelected = index === selectedFixRateValue;
            return (
              <AppTouchable
                key={title}
                accessibilityRole="radio"
                aria-checked={isSelected}
                onPress={() => store.setSelectedFixRateValue(index)}
                style={[styles.rate, isSelected && styles.selected]}
              >
                <AppText
                  color={isSelected ? 'textPrimary' : 'textSecondary'}
                  fontFamily="f14w500"
                  style={styles.title}
                >
                  {title}
                </AppText>
              </AppTouchable>
            );
          })}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  rates: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(8) },
  rate: {
    height: ms(36),
    justifyContent: 'center',
    paddingHorizontal: ms(12),
    borderRadius: ms(8),
  },
  selected: { backgroundColor: appTheme.colors.primary300 },
  title: { writingDirection: 'ltr' },
});
