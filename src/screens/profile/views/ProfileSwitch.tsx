import { View } from 'react-native';
import { AppSwitch } from '@/components/selection/AppSwitch';

/** A smaller switch, which only shows a state as well. */
export function ProfileSwitch({ value }: { value: boolean }) {
  return (
    <View style={{ transform: [{ scale: 0.8 / 0.9 }] }}>
      <AppSwitch thumbColor="primary600" value={value} />
    </View>
  );
}
