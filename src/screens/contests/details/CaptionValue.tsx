import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText, type ColorName, type FontName, ms } from '@/theme';

interface CaptionValueProps {
  caption: string;
  captionColor?: ColorName;
  captionFont?: FontName;
  /** A text, or whatever stands in its place. */
  value?: ReactNode;
  isCentred?: boolean;
}

/** Half of a row: a caption over its value. */
export const CaptionValue = ({
  caption,
  captionColor = 'gray600',
  captionFont,
  value,
  isCentred,
}: CaptionValueProps) => (
  <View style={[styles.column, isCentred && styles.centred]}>
    <AppText
      color={captionColor}
      fontFamily={captionFont}
      textAlign={isCentred ? 'center' : undefined}
    >
      {caption}
    </AppText>
    {typeof value === 'string' || typeof value === 'number' ? (
      <AppText fontFamily="f20w500" textAlign={isCentred ? 'center' : undefined}>
        {value}
      </AppText>
    ) : (
      value
    )}
  </View>
);

const styles = StyleSheet.create({
  // Values stand on one line, however long the captions are.
  column: { flex: 1, justifyContent: 'space-between', gap: ms(4) },
  centred: { alignItems: 'center' },
});
