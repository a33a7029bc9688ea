import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { CountryFlag } from '@/components/flags/CountryFlag';
import { countryStore } from '@/core/countries/countryStore';
import { AppText, ms } from '@/theme';

interface CountryLineProps {
  /** Alpha-3. */
  code?: string;
}

/** Flag and name in small type; empty for a country that the dictionary lacks. */
export const CountryLine = observer(function CountryLine({ code }: CountryLineProps) {
  const country = countryStore.findById(code);
  return (
    <View style={styles.line}>
      {country && (
        <>
          <CountryFlag country={country} size={12} />
          <AppText color="gray600" fontFamily="f12w400" numberOfLines={1} style={styles.name}>
            {country.name}
          </AppText>
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: ms(4), minHeight: ms(16) },
  name: { flexShrink: 1 },
});
