import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pictureSource } from '@/icons/pictures';
import { isRtlLayout } from '@/localization/direction';
import { toRgba } from '@/theme';

/** The pattern behind a card of accounts and wallets; the card clips it. */
export const AccountListItemBackground = memo(function AccountListItemBackground() {
  return (
    <View style={[styles.layer, isRtlLayout() && styles.mirrored]}>
      <Image resizeMode="stretch" source={pictureSource('local_lines_bg')} style={styles.pattern} />
      <View style={styles.wash} />
    </View>
  );
});

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  mirrored: { transform: [{ scaleX: -1 }] },
  pattern: { width: '100%', height: '100%', opacity: 0.5 },
  wash: { ...StyleSheet.absoluteFill, backgroundColor: toRgba('#f5f5f5', 0.55) },
});
