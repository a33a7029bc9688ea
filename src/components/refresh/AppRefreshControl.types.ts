import type { RefreshControlProps } from 'react-native';

export interface AppRefreshControlProps
  extends Omit<RefreshControlProps, 'colors' | 'tintColor' | 'onRefresh'> {
  onRefresh: () => void;
}
