import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { appTheme } from '@/theme';
import { bonus150Store } from './Bonus150Store';

/** In place of a screen that lacks what it shows: has a look for it, and offers another one. */
export function Bonus150Awaited() {
  const [isAsking, setAsking] = useState(true);

  const look = useCallback(async () => {
    setAsking(true);
    await bonus150Store.fetchInfo();
    setAsking(false);
  }, []);
  useEffect(() => {
    look();
  }, [look]);

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader />
      {isAsking ? <LoadingView /> : <FailedView onRetry={look} />}
    </View>
  );
}
