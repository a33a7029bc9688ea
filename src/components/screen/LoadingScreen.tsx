import { View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { appTheme } from '@/theme';

interface LoadingScreenProps {
  title?: string;
  /** Given once the content could not be loaded. */
  onRetry?: () => void;
}

/** A screen whose content is on its way or didn't come, with the way back. */
export function LoadingScreen({ title, onRetry }: LoadingScreenProps) {
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={title} titleAlign="left" />
      {!!title && <AppDivider />}
      {onRetry ? <FailedView onRetry={onRetry} /> : <LoadingView />}
    </View>
  );
}
