import { View } from 'react-native';
import type { FingerDownProps } from './FingerDown.types';

const preventClick = (event: TouchEvent) => event.preventDefault();

/** Hears each finger that comes down on its child; no click follows. */
export function FingerDown({ onDown, onUp, children }: FingerDownProps) {
  return (
    <View
      // React hears nothing of a view that went away under the finger; the click would hit what
      // shows in its place.
      ref={(view) => (view as HTMLElement | null)?.addEventListener('touchend', preventClick)}
      onTouchStart={({ nativeEvent }) => onDown({ nativeEvent: nativeEvent.changedTouches[0] })}
      onTouchEnd={onUp}
      onTouchCancel={onUp}
    >
      {children}
    </View>
  );
}
