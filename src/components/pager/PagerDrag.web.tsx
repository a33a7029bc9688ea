import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { type Drag, followFinger, followMouse } from '@/platform/drag';
import { appTheme } from '@/theme';
import type { PagerDragProps } from './PagerDrag.types';

/** Lets the finger and the mouse turn the pages. */
export function PagerDrag({ motion, children }: PagerDragProps) {
  const area = useRef<View>(null);

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    let start = 0;
    const drag: Drag = {
      begins({ x, y }) {
        start = x;
        if (Math.abs(y) > Math.abs(x)) return false;
        motion.hold();
        return true;
      },
      moves: ({ x }) => motion.drag(x - start),
      ends: ({ x }) => motion.release(x),
    };
    const ends = [followFinger(element, drag), followMouse(element, drag)];
    return () => {
      for (const end of ends) end();
    };
  }, [motion]);

  return (
    <View ref={area} style={appTheme.masterLayout}>
      {children}
    </View>
  );
}
