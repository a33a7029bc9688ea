import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { countryRegionKeys } from '@/components/countries/countryRegionKeys';
import { SelectCountryBottomSheet } from '@/components/countries/SelectCountryBottomSheet';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import type { Country } from '@/core/api/types';
import { countryStore } from '@/core/countries/countryStore';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';

interface AuthCountrySelectionProps {
  /** Called once the sheet has closed. */
  onSelect?: (country: Country) => void;
}

/** Says where the customer seems to live, and lets them correct it. */
export const AuthCountrySelection = observer(function AuthCountrySelection({
  onSelect,
}: AuthCountrySelectionProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  const picked = useRef<Country>(undefined);
  const country = countryStore.selectedCountry ?? countryStore.rawUserCountry;

  useEffect(() => {
    let isOpen = true;
    countryStore.fetchCountries().then(() => {
      if (isOpen && countryStore.userCountry) countryStore.select(countryStore.userCountry);
    });
    return () => {
      isOpen = false;
      countryStore.clear();
    };
  }, []);

  function reportPick() {
    const chosen = picked.current;
    picked.current = undefined;
    if (chosen) onSelect?.(chosen);
  }

  return (
    <View style={styles.block}>
      {/* Keeps its room, so that nothing moves when the country is found. */}
      <AppText
        aria-hidden={!country}
        color="textSecondary"
        textAlign="center"
        style={!country && styles.unknown}
      >
        {t('welcomeCountry')}
      </AppText>
      <AppTouchable hitSlop={ms(12)} onPress={() => sheet.current?.present()} style={styles.line}>
        <AppText color="textLink" fontFamily="f16w500" numberOfLines={1} style={styles.name}>
          {country?.name ?? t(countryRegionKeys.selectCountry)}
        </AppText>
        <IconView icon="ic_chevron_down_mini" size={ms(16)} color={appTheme.colors.textLink} />
      </AppTouchable>
      <AppAutoHeightBottomSheet
        ref={sheet}
        maxHeight={sizes.bottomSheetMaxHeight}
        onDismiss={reportPick}
        title={t(countryRegionKeys.selectCountry)}
      >
        <SelectCountryBottomSheet
          onSubmit={(country) => {
            picked.current = country;
            sheet.current?.dismiss();
          }}
        />
      </AppAutoHeightBottomSheet>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: ms(4) },
  unknown: { opacity: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: ms(4), maxWidth: '100%' },
  name: { flexShrink: 1 },
});
