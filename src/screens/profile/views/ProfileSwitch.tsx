import { View } from 'react-native';
import { AppSwitch } from '@/components/selection/AppSwitch';

/** Only shows a state. `AppSwitch` has 0.9 of the usual size, this one 0.8. */
export function ProfileSwitch({ value }: { value: boolean }) {
  return (
    <View style={{ transform: [{ scale: 0.8 / 0.9 }] }}>
      <AppSwitch thumbColor="primary600" value={value} />
    </View>
  );
}
