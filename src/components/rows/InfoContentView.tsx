import { memo, type PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { appTheme, type ColorName, ms } from '@/theme';

interface InfoContentViewProps extends PropsWithChildren {
  backgroundColor?: ColorName;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A coloured card. */
export const InfoContentView = memo(function InfoContentView({
  backgroundColor = 'gray300',
  onPress,
  style,
  children,
}: InfoContentViewProps) {
  return (
    <AppTouchable
      onPress={onPress}
      style={[styles.card, { backgroundColor: appTheme.color(backgroundColor) }, style]}
    >
      {children}
    </AppTouchable>
  );
});

const styles = StyleSheet.create({ card: { padding: ms(16), borderRadius: ms(8) } });
