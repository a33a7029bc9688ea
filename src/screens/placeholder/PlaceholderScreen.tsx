import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { useAppNavigation } from '@/core/navigation';
import { AppText, appTheme, ms } from '@/theme';

/** Stands in for a screen that is not built yet. */
export function PlaceholderScreen() {
  const { name } = useRoute();
  const navigation = useAppNavigation();
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader hideBack={navigation.getState().type === 'tab'} />
      <View style={{ flex: 1, justifyContent: 'center', padding: ms(32), gap: ms(8) }}>
        <AppText fontFamily="f20w500" textAlign="center">
          This screen is still being built
        </AppText>
        <AppText color="textSecondary" textAlign="center">
          {name}
        </AppText>
      </View>
    </View>
  );
}
