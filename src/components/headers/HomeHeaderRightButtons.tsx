import { StyleSheet, View } from 'react-native';
import { ms } from '@/theme';
import { ProfileHeaderButton } from './ProfileHeaderButton';
import { SupportHeaderButton } from './SupportHeaderButton';

export function HomeHeaderRightButtons() {
  return (
    <View style={styles.row}>
      <ProfileHeaderButton />
      <SupportHeaderButton />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8), marginEnd: -ms(6) },
});
