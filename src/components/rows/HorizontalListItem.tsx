import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { textAlignEnd } from '@/localization/direction';
import { AppText, ms } from '@/theme';

interface HorizontalListItemProps {
  title?: string;
  /** A text, or any view. */
  value?: ReactNode;
  multiline?: boolean;
  marginBottom?: number;
}

export const HorizontalListItem = memo(function HorizontalListItem({
  title,
  value,
  multiline = false,
  marginBottom,
}: HorizontalListItemProps) {
  const lines = multiline ? undefined : 1;
  return (
    <View style={[styles.row, multiline ? styles.tall : styles.low, { marginBottom }]}>
      <AppText
        color="gray600"
        fontFamily="f16w400"
        numberOfLines={lines}
        style={multiline ? styles.title : styles.rest}
      >
        {title}
      </AppText>
      {typeof value === 'string' ? (
        <AppText
          fontFamily="f16w500"
          numberOfLines={lines}
          style={multiline && styles.value}
          textAlign={multiline ? textAlignEnd() : undefined}
        >
          {value}
        </AppText>
      ) : (
        value
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: ms(8) },
  low: { height: ms(24), alignItems: 'center' },
  tall: { minHeight: ms(24) },
  // All that the value leaves, which is never cut.
  rest: { flex: 1 },
  // Each takes the room that it needs, and both give way where there is not enough.
  title: { flexGrow: 1, flexShrink: 1 },
  value: { flexShrink: 1 },
});
