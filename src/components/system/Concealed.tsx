import { type PropsWithChildren, useContext } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';
import { appTheme } from '@/theme';
import { BelowLock } from './BelowLock';

interface ConcealedProps extends PropsWithChildren {
  isConcealed?: boolean;
  /**
   * A layer stands before it, which leaves it in sight. A phone's screen reader has to be kept from
   * it, a browser's goes by the layer itself.
   */
  isBehind?: boolean;
}

/**
 * Keeps its children as they are below a layer that covers them: no key and no screen reader gets
 * there, and a browser neither prints nor copies them.
 */
export function Concealed({ isConcealed = false, isBehind, children }: ConcealedProps) {
  const isBelowAnother = useContext(BelowLock);
  const browserProps = { inert: isConcealed } as ViewProps;
  return (
    <View
      // Without a native view of its own all below would move each time that changes.
      collapsable={false}
      importantForAccessibility={isConcealed || isBehind ? 'no-hide-descendants' : 'auto'}
      style={[appTheme.masterLayout, isConcealed && unreadable]}
      {...browserProps}
    >
      <BelowLock value={isConcealed || isBelowAnother}>{children}</BelowLock>
    </View>
  );
}

// Unlike what isn't drawn at all, it keeps its sizes and scroll positions.
const unreadable = { visibility: 'hidden' } as ViewStyle;
