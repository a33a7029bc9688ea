import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import { useModal } from '@/components/system/useModal';
import { emitter } from '@/core/navigation/emitter';
import { appTheme, ms, toRgba } from '@/theme';

/** Dims the whole app under a spinner and keeps every touch and key from it. */
export function BaseLoadingView() {
  const [isLoading, setIsLoading] = useState(false);
  const veil = useRef<View>(null);
  useEffect(() => emitter.on('toggleAlertLoading', setIsLoading), []);
  useModal(veil, isLoading, () => {});

  if (!isLoading) return null;
  return (
    <View ref={veil} role="alert" aria-busy tabIndex={-1} style={styles.veil}>
      <View style={[styles.plate, { backgroundColor: toRgba(appTheme.color('gray700'), 0.85) }]}>
        <Spinner size="large" color={appTheme.color('white')} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 5000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
  // The white spinner would be lost on a white screen.
  plate: { padding: ms(24), borderRadius: ms(16) },
});
