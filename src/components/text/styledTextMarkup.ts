import type { TextStyle } from 'react-native';
import { commonStyles } from '@/theme';

/** A piece of a marked-up text. */
export interface TextRun {
  text: string;
  kind: 'plain' | 'span' | 'link';
  style?: TextStyle;
  /** What a tap hands on. */
  target?: string;
}

const bold = /\*\*([^*]+)\*\*/g;
const span = /_(?:\(([^)]*)\))?\[([^\]]+)\](?:\((https?:\/\/[^\s)]+)\))?/g;
const link = /\[([^\]]+)\]\(([^\s)]+)\)/g;

/** The style of one item of a list; nothing when the item is not valid. */
function styleOf(item: string): TextStyle | undefined {
  if (item === 'italic') return commonStyles.italic;
  if (item === 'underline') return { textDecorationLine: 'underline' };
  if (item === 'fw') return { fontWeight: '700' };
  if (item.startsWith('fw')) {
    const weight = /^fw:(\d{3})$/.exec(item)?.[1];
    const isValid = weight !== undefined && weight >= '100' && weight <= '900';
    return isValid ? { fontWeight: weight as TextStyle['fontWeight'] } : undefined;
  }
  const [, property, digits] = /^(fs|lh):(\d+)$/.exec(item) ?? [];
  if (property) {
    const size = Number(digits);
    if (size === 0) return undefined;
    return property === 'fs' ? { fontSize: size } : { lineHeight: size };
  }
  return /^(#[\da-f]{3,6}|[a-z]+)$/i.test(item) ? { color: item } : undefined;
}

const stylesOf = (list = ''): TextStyle =>
  Object.assign({}, ...list.split('|').map((item) => styleOf(item.trim())));

/** Cuts the text at each match and fills in what the match stands for. */
function split(text: string, pattern: RegExp, toRun: (match: RegExpExecArray) => TextRun) {
  const runs: TextRun[] = [];
  let end = 0;
  for (const match of text.matchAll(pattern)) {
    if (match.index > end) runs.push({ kind: 'plain', text: text.slice(end, match.index) });
    runs.push(toRun(match));
    end = match.index + match[0].length;
  }
  if (end < text.length) runs.push({ kind: 'plain', text: text.slice(end) });
  return runs;
}

const parsePlainLinks = (text: string) =>
  split(text, link, ([, label = '', target]) => ({ kind: 'link', text: label, target }));

/** Reads bold words, spans of their own style and links out of a translated text. */
export function parseStyledText(text: string) {
  const withSpans = text.replace(bold, '_(fw:700)[$1]');
  return split(withSpans, span, ([, list, label = '', target]) => ({
    kind: 'span',
    text: label,
    style: stylesOf(list),
    target,
  })).flatMap((run) => (run.kind === 'plain' ? parsePlainLinks(run.text) : run));
}
