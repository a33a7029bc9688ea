/*
 * Lets the customer edit a filter for the strategies and hands the result back through a callback
 * in the route. The edits live in a store that belongs to this screen; inputs write to it, and as
 * an observer the screen renders again from its getters. The accounts are loaded first, since one
 * of the fields offers them for choice. The switch at the end just displays its value, while the
 * row around it takes the press.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { NumberInput } from '@/components/inputs/NumberInput';
import { FormScreen } from '@/components/screen/FormScreen';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { AppSwitch } from '@/components/selection/AppSwitch';
import { SimpleDropdownSelectionSheet } from '@/components/selection/SimpleDropdownSelectionSheet';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { type TranslationKey, translateText, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { AllStrategiesFilterStore } from './AllStrategiesFilterStore';
import type { StrategiesFilterModel } from './strategiesFilter';

declare module '@/core/navigation/navigation' {
  // Adds this screen to the app's table of routes by declaration merging. That gives
  // useRouteParams its types here without the navigation module having to know the screen.
  interface AppRoutes {
    AllStrategiesFilterScreen: {
      /**
       * Left out, the form starts with nothing chosen.
       */
      initialFilter?: StrategiesFilterModel;
      /** Receives the edited filter; without "Submit" nothing changes. */
      onApplyFilter: (filter: StrategiesFilterModel) => void;
    };
  }
}

/** Narrows the catalogue. */
export const AllStrategiesFilterScreen = observer(function AllStrategiesFilterScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { initialFilter, onApplyFilter } = useRouteParams<'AllStrategiesFilterScreen'>();
  // The function form creates the store once, on the first render. A plain value would build a new
  // store each time, and a later change of initialFilter has no effect on a form already open.
  const [store] = useState(() => new AllStrategiesFilterStore(initialFilter));
  // Read during render, so that MobX notes what the screen depends on. The risk and platform lists
  // have the order of the store's own codes, which is why a press can be passed on as a mere
  // index. Several accounts may be selected and their titles are joined in the field, whereas risk
  // shows the single one found.
  const { accounts, filterAccounts, risks, platforms, isFavorites } = store;

  // Loads when the screen opens. The accounts object stays the same for the life of the store, so
  // rendering again does not start another load.
  useEffect(() => {
    accounts.load();
  }, [accounts]);

  // Stands below the hooks, because React needs the same hooks in the same order at each render.
  // Once loading is over, a form without accounts still works: that one dropdown is disabled and
  // the other fields can be used.
  if (accounts.isInitialLoading) return <LoadingScreen title={t('filters')} />;

  return (
    <FormScreen
      title={t('filters')}
      footer={
        <View style={styles.buttons}>
          <PrimaryButton
            disabled={!store.isResetButtonEnabled}
            onPress={store.resetFilter}
            title={t('resetButton')}
            type="secondary"
          />
          <PrimaryButton
            onPress={() => {
              // The model is read at the press, not while typing, so swapped bounds are put in
              // order here and do not jump about in the fields. The callback comes before going
              // back, so the filter is handed over while this screen is still open.
              onApplyFilter(store.filterModel);
              navigation.goBack();
            }}
            title={t('submitFilters')}
          />
        </View>
      }
    >
      <View style={styles.fields}>
        <SimpleDropdownSelectionSheet
          title="vuzeduvozTab"
          placeholder="myCopies"
          value={filterAccounts
            .filter(({ selected }) => selected)
            .map(({ title }) => title)
            .join(t('comma'))}
          items={filterAccounts}
          onSelect={store.setSelectedFilterAccount}
          disabled={filterAccounts.length === 0}
        />
        <SimpleDropdownSelectionSheet
          title="risk"
          value={risks.find(({ selected }) => selected)?.title}
          items={risks}
          onSelect={store.setRisk}
        />
      </View>
      <Heading title="fixedCommission" />
      <View style={styles.range}>
        <NumberInput
          containerStyle={styles.bound}
          decimals={2}
          onChange={store.setFrom}
          placeholder={t('amountFrom')}
          startPrefix="$"
          value={store.fromValue}
        />
        <NumberInput
          containerStyle={styles.bound}
          decimals={2}
          onChange={store.setTo}
          placeholder={t('amountTo')}
          startPrefix="$"
          value={store.toValue}
        />
      </View>
      <Heading title="percentCommission" />
      <View style={styles.range}>
        <NumberInput
          containerStyle={styles.bound}
          decimals={0}
          onChange={store.setPercentFrom}
          placeholder={t('percentCommissionMinPlaceholder')}
          value={store.percentFromValue}
        />
        <NumberInput
          containerStyle={styles.bound}
          decimals={0}
          onChange={store.setPercentTo}
          placeholder={t('percentCommissionMaxPlaceholder')}
          value={store.percentToValue}
        />
      </View>
      <Heading title="tradingPlatform" />
      <View role="radiogroup" aria-label={t('tradingPlatform')} style={styles.platforms}>
        {platforms.map(({ title, selected }, index) => (
          <AppTouchable
            key={title}
            accessibilityRole="radio"
            aria-checked={selected}
            onPress={() => store.setPlatform(index)}
            style={[styles.platform, selected && styles.chosen]}
          >
            <AppText color={selected ? 'white' : 'gray600'} fontFamily="f14w500">
              {translateText(title)}
            </AppText>
          </AppTouchable>
        ))}
      </View>
      <AppTouchable
        accessibilityLabel={t('favourites')}
        accessibilityRole="switch"
        aria-checked={isFavorites}
        onPress={() => store.setFavorites(!isFavorites)}
        style={styles.favorites}
      >
        <AppText fontFamily="f16w500">{t('favourites')}</AppText>
        <AppSwitch value={isFavorites} />
      </AppTouchable>
    </FormScreen>
  );
});

/**
 * Takes a key and not a finished text, so a misspelt title is found by the type check.
 */
function Heading({ title }: { title: TranslationKey }) {
  const t = useAppTranslation();
  return (
    <AppText accessibilityRole="header" fontFamily="f16w500" style={styles.heading}>
      {t(title)}
    </AppText>
  );
}

/**
 * Both inputs of a range have flex 1 and so share the row equally. A platform's radius is half its
 * height, 18 of 36, which gives it round ends, and the row wraps when the platforms do not fit.
 */
const styles = StyleSheet.create({
  buttons: { gap: ms(12) },
  fields: { gap: ms(16) },
  heading: { marginTop: ms(24), marginBottom: ms(12) },
  range: { flexDirection: 'row', gap: ms(16) },
  bound: { flex: 1 },
  platforms: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(8) },
  platform: {
    height: ms(36),
    justifyContent: 'center',
    paddingHorizontal: ms(16),
    borderRadius: ms(18),
  },
  chosen: { backgroundColor: appTheme.colors.primary500 },
  favorites: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ms(52),
    marginTop: ms(16),
  },
});
