import { View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { LoadingView } from '@/components/loading/LoadingView';
import { appTheme } from '@/theme';

/** A screen whose content is on its way, with the way back. */
export function LoadingScreen({ title }: { title: string }) {
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={title} titleAlign="left" />
      <AppDivider />
      <LoadingView />
    </View>
  );
}
