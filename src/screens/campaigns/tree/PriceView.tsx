import { StyleSheet, View } from 'react-native';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { AppText, ms } from '@/theme';

/** A price in coins. */
export const PriceView = ({ price, isPale = false }: { price: number; isPale?: boolean }) => (
  <View style={styles.price}>
    <AppText color={isPale ? 'gray550' : 'textPrimary'} fontFamily="f16w500">
      {price}
    </AppText>
    <AppLocalImage icon="ic_coin" size={ms(20)} style={isPale && styles.pale} />
  </View>
);

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: ms(4) },
  pale: { opacity: 0.4 },
});
