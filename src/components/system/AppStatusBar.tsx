import { memo } from 'react';
import { StatusBar, type StatusBarEntry } from './StatusBar';

interface AppStatusBarProps extends Omit<StatusBarEntry, 'hidden'> {
  /** For a screen that others cover: its colours come back with it. */
  changeOnFocus?: boolean;
}

export const AppStatusBar = memo(function AppStatusBar({
  backgroundColor,
  navBarColor = backgroundColor,
  translucent = false,
  ...rest
}: AppStatusBarProps) {
  return (
    <StatusBar
      {...rest}
      backgroundColor={backgroundColor}
      navBarColor={navBarColor}
      translucent={translucent}
    />
  );
});
