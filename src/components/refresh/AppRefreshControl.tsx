import { RefreshControl } from 'react-native';
import { appTheme } from '@/theme';
import type { AppRefreshControlProps } from './AppRefreshControl.types';

/** Pull to refresh, for the `refreshControl` of a scroll view or a list. */
export function AppRefreshControl({ refreshing, onRefresh, ...rest }: AppRefreshControlProps) {
  const { primary500 } = appTheme.colors;
  return (
    <RefreshControl
      {...rest}
      colors={[primary500]}
      tintColor={primary500}
      refreshing={refreshing}
      onRefresh={onRefresh}
    />
  );
}
