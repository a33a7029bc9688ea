import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { FONTS } from '@/theme';
import { textPress } from './pressByEnter';
import { parseStyledText, type TextRun } from './styledTextMarkup';

interface StyledTextProps {
  /** In the markup of styled texts. */
  text: string;
  styles?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
  /** Receives the address of a tapped span or the target of a tapped link. */
  onLinkPress?: (target: string) => void;
}

/** In the app's type the face carries the weight. */
function withFace({ fontWeight, ...style }: TextStyle): TextStyle {
  if (fontWeight === undefined) return style;
  const weight = Number(fontWeight);
  if (weight >= 600) return { ...style, fontFamily: FONTS.bold };
  return { ...style, fontFamily: weight >= 500 ? FONTS.medium : FONTS.regular };
}

/** One text with bold words, spans of their own style and links. */
export const StyledText = memo(function StyledText({
  text,
  styles,
  linkStyle,
  onLinkPress,
}: StyledTextProps) {
  const { fontSize, lineHeight, fontFamily } = StyleSheet.flatten(styles) ?? {};
  const font = { fontSize, lineHeight, fontFamily };

  const draw = ({ kind, text: label, style, target }: TextRun, index: number) => {
    if (kind === 'plain') return label;
    const runStyle = [font, kind === 'link' ? linkStyle : style && withFace(style)];
    const press = () => {
      if (target) onLinkPress?.(target);
    };
    return target ? (
      <Text key={index} role="link" style={runStyle} {...textPress(press)}>
        {label}
      </Text>
    ) : (
      <Text key={index} style={runStyle}>
        {label}
      </Text>
    );
  };

  return <Text style={styles}>{parseStyledText(text).map(draw)}</Text>;
});
