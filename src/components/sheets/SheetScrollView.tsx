import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

/** A sheet's body: as high as its content, and scrolling only where the screen is too small for it. */
export function SheetScrollView({ style, ...rest }: ScrollViewProps) {
  return <ScrollView {...rest} alwaysBounceVertical={false} style={[styles.body, style]} />;
}

const styles = StyleSheet.create({ body: { flexGrow: 0, flexShrink: 1 } });
