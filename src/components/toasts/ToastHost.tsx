import { observer } from 'mobx-react-lite';
import { type ComponentType, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { BelowLock } from '@/components/system/BelowLock';
import { onSignOut } from '@/core/session/signOut';
import { type ShownToast, type ToastOptions, toastHost } from '@/platform/toast';
import { ms } from '@/theme';
import { BoostToast } from './BoostToast';

/** The kinds of toast, each with its card. */
export const Toasts: { message: ComponentType<ToastOptions> } = { message: BoostToast };

const visibleTime = 3000;

// Its customer may not have seen it yet, and the next one must not.
onSignOut(() => toastHost.clear());

function Toast({ toast }: { toast: ShownToast }) {
  const { key, ...options } = toast;
  const visible = options.duration?.visible ?? visibleTime;
  const isCovered = useContext(BelowLock);
  useEffect(() => {
    // What comes below the PIN lock waits for its reader.
    if (isCovered) return;
    const hide = () => toastHost.hide(key);
    const timer = setTimeout(hide, visible);
    return () => clearTimeout(timer);
  }, [isCovered, key, visible]);
  return (
    <Animated.View
      entering={FadeInUp.duration(220)}
      exiting={FadeOutUp.duration(180)}
      // It covers the way back.
      style={{ pointerEvents: toast.onPress ? 'box-none' : 'none' }}
    >
      <Toasts.message {...options} />
    </Animated.View>
  );
}

/** Shows the newest toast for a while, above the screens and their sheets. */
export const ToastHost = observer(function ToastHost() {
  const { shown } = toastHost;
  return (
    <View role="status" aria-live="polite" style={styles.layer}>
      {shown && <Toast key={shown.key} toast={shown} />}
    </View>
  );
});

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: ms(8),
    start: 0,
    end: 0,
    zIndex: 2000,
    pointerEvents: 'box-none',
  },
});
