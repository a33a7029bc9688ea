import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { BelowLock } from '@/components/system/BelowLock';
import { appTheme } from '@/theme';
import { pinLock } from './pinLock';

/**
 * All that the PIN lock covers: while it is up, no key and no screen reader gets there either, and a
 * browser neither prints nor copies it.
 */
export const BehindPinLock = observer(function BehindPinLock({ children }: PropsWithChildren) {
  const isLocked = pinLock.isPresented;
  const browserProps = { inert: isLocked } as ViewProps;
  return (
    <View
      importantForAccessibility={isLocked ? 'no-hide-descendants' : 'auto'}
      style={[appTheme.masterLayout, isLocked && unreadable]}
      {...browserProps}
    >
      <BelowLock value={isLocked}>{children}</BelowLock>
    </View>
  );
});

// Unlike what isn't drawn at all, it keeps its sizes and scroll positions.
const unreadable = { visibility: 'hidden' } as ViewStyle;
