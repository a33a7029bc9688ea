import { useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
} from 'react-native';
import { FONTS } from '@/theme';
import { textPress } from './pressByEnter';
import { useTextLines } from './useTextLines';

interface ExpandableTextProps {
  text: string;
  /** Lines shown while collapsed. */
  numberOfLines?: number;
  moreLabel?: string;
  lessLabel?: string;
  style?: StyleProp<TextStyle>;
  moreLessStyle?: StyleProp<TextStyle>;
  startImage?: ImageSourcePropType;
  endImage?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
}

/** The first lines, with as many words of the last as leave room for the label. */
export function cutToLines(lines: string[], count: number, label: string) {
  const last = (lines[count - 1] ?? '').trim();
  let taken = '';
  for (const word of last.split(' ')) {
    const longer = taken ? `${taken} ${word}` : word;
    if (longer.length + label.length > last.length) break;
    taken = longer;
  }
  return lines.slice(0, count - 1).join('') + taken;
}

/** Shows the whole text once, to find its lines. */
function Measured({ text, style, onLines }: MeasuredProps) {
  return (
    <Text style={style} {...useTextLines(onLines)}>
      {text}
    </Text>
  );
}

interface MeasuredProps {
  text: string;
  style: StyleProp<TextStyle>;
  onLines: (lines: string[]) => void;
}

/** A paragraph that shows its first lines until it is expanded. */
export function ExpandableText({
  text,
  numberOfLines,
  moreLabel = '...more',
  lessLabel = 'Less',
  style,
  moreLessStyle,
  startImage,
  endImage,
  imageStyle,
}: ExpandableTextProps) {
  const [lines, setLines] = useState<string[]>();
  const [isExpanded, setIsExpanded] = useState(false);
  const textStyle = [styles.text, style];
  if (!lines) return <Measured text={text} style={textStyle} onLines={setLines} />;

  const isCut = numberOfLines !== undefined && lines.length > numberOfLines;
  const toggle = () => setIsExpanded(!isExpanded);
  const image = (source?: ImageSourcePropType) =>
    source && <Image source={source} style={[styles.image, imageStyle]} />;

  return (
    <Text style={textStyle}>
      {image(startImage)}
      {isCut && !isExpanded ? cutToLines(lines, numberOfLines, moreLabel) : text}
      {isCut && (
        <Text role="button" style={[styles.label, moreLessStyle]} {...textPress(toggle)}>
          {` ${isExpanded ? lessLabel : moreLabel}`}
        </Text>
      )}
      {image(endImage)}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: FONTS.regular, fontSize: 16, lineHeight: 22 },
  label: { color: 'blue' },
  image: { width: 16, height: 16 },
});
