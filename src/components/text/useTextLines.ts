import type { TextProps } from 'react-native';

/** Gives what a text needs to report its lines once it is laid out. */
export function useTextLines(onLines: (lines: string[]) => void): TextProps {
  return { onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text)) };
}
