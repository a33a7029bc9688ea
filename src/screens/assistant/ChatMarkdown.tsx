/*
 * Turns an answer's markdown into native text and views. `ChatMarkdown` hands the string to
 * `parse`, which rewrites callouts and lets the `marked` lexer make tokens. `drawBlock` draws
 * those that stand as blocks, `drawInline` and `drawRun` the runs within them, and they call
 * themselves for what is nested. The reading direction is taken from the whole answer and handed
 * down through a context. Where parsing fails, the string is shown as one paragraph.
 */
import { getDefaults, Lexer, type Token, Tokenizer, type Tokens } from 'marked';
import { createContext, Fragment, memo, type ReactNode, useContext, useMemo } from 'react';
import {
  Platform,
  ScrollView,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { textPress } from '@/components/text/pressByEnter';
import { startsRtl } from '@/localization/direction';
import {
  AppText,
  type AppTextProps,
  appTheme,
  commonStyles,
  FONTS,
  type FontName,
  fonts,
  ms,
} from '@/theme';
import { openLink } from '@/utils/urls';

/**
 * `\s*` also takes line breaks, so a remark that stands two lines below its marker is pulled up to
 * the line right after the label. A marker without `>` before it stays as written.
 */
const callouts: [marker: RegExp, label: string][] = [
  [/>\s*\[!tip\]\s*/gi, '> **Tip:** 💡\n'],
  [/>\s*\[!note\]\s*/gi, '> **Note:**\n'],
  [/>\s*\[!warning\]\s*/gi, '> **Warning:** ⚠️\n'],
  [/>\s*\[!important\]\s*/gi, '> **Important:** 🔥\n'],
  [/>\s*\[!caution\]\s*/gi, '> **Caution:** 🛑\n'],
];

/** The markers with which the assistant begins a remark, as bold words. */
export const rewriteCallouts = (text: string) =>
  callouts.reduce((rewritten, [marker, label]) => rewritten.replace(marker, label), text);

/** An answer comes from outside: it may lead to web pages and mail, and to nothing else. */
const isAllowed = (address: string) => /^(https?:\/\/|mailto:)/i.test(address);

/**
 * A refused address leaves the words without a press, so `[trap](javascript:alert(1))` reads as
 * plain `trap`.
 */
function Link({ href, children }: { href: string; children: ReactNode }) {
  const open = () => openLink(href);
  if (!isAllowed(href)) return children;
  return (
    <Text role="link" style={{ color: appTheme.colors.textLink }} {...textPress(open)}>
      {children}
    </Text>
  );
}

const box = (isChecked: boolean) => (isChecked ? '☑' : '☐');

/**
 * Handles what the lexer leaves in plain runs: tags for line breaks, task boxes in table cells and
 * some common entities. `&amp;` comes last, or `&amp;lt;` would end as `<` rather than `&lt;`.
 */
const plain = (text: string) =>
  text
    .replace(/<br ?\/?>/gi, '\n')
    .replace(/\[([ x])\]/gi, (_, mark) => box(mark !== ' '))
    .replaceAll('&nbsp;', '\u00a0')
    .replaceAll('&lt;', '<')
    .replaceAll('&gt;', '>')
    .replaceAll('&quot;', '"')
    .replaceAll('&#39;', "'")
    .replaceAll('&amp;', '&');

function drawInline(tokens: Token[] = []): ReactNode {
  return tokens.map((token, index) => <Fragment key={index}>{drawRun(token)}</Fragment>);
}

/**
 * Draws one inline token. Code does not pass through `plain`, so a `[x]` or `<br>` inside it is
 * shown as written.
 */
function drawRun(token: Token): ReactNode {
  switch (token.type) {
    case 'strong':
      return <Text style={styles.strong}>{drawInline(token.tokens)}</Text>;
    case 'em':
      return <Text style={commonStyles.italic}>{drawInline(token.tokens)}</Text>;
    case 'del':
      return <Text style={styles.del}>{drawInline(token.tokens)}</Text>;
    case 'codespan':
      return <Text style={styles.codeSpan}>{token.text}</Text>;
    case 'br':
      return '\n';
    // It stands in place of the bullet.
    case 'checkbox':
      return null;
    case 'link':
      return <Link href={token.href}>{drawInline(token.tokens)}</Link>;
    // A picture would tell its server who reads the answer: only its name is shown.
    case 'image':
      return <Link href={token.href}>{plain(token.text || token.href)}</Link>;
    default:
      // Types not named above end here: the tokens inside are drawn if there are some, else the
      // text, else the raw source, so an unfamiliar token still shows.
      return 'tokens' in token && token.tokens
        ? drawInline(token.tokens)
        : plain('text' in token ? token.text : token.raw);
  }
}

const headings: { font: FontName; margin: number }[] = [
  { font: 'f20w700', margin: 8 },
  { font: 'f18w500', margin: 6 },
  { font: 'f16w700', margin: 4 },
];

/** An answer runs as its own language does, whichever the app speaks. */
const AnswerDirection = createContext<'ltr' | 'rtl'>('ltr');

/** Begins where the answer does, also with a name in other letters. */
function Paragraph(props: AppTextProps) {
  // The caller's properties are spread last and so override the defaults; a heading clears the
  // line height that way. `dir` is added in browsers alone.
  const browserProps = { dir: useContext(AnswerDirection) } as AppTextProps;
  return (
    <AppText
      color="textPrimary"
      lineHeight={ms(20)}
      textAlign="auto"
      {...(Platform.OS === 'web' && browserProps)}
      {...props}
    />
  );
}

function markOf(
  { ordered, start }: Tokens.List,
  { task, checked }: Tokens.ListItem,
  index: number,
) {
  // A task shows its box instead of the bullet or number. Otherwise an ordered list that starts at
  // 3 gives its second item 3 + 1, hence `4.`.
  if (task) return box(checked === true);
  return ordered ? `${Number(start || 1) + index}.` : '•';
}

function List({ list }: { list: Tokens.List }) {
  return (
    <View role="list" style={styles.list}>
      {list.items.map((item, index) => (
        <View key={index} role="listitem" style={styles.item}>
          <Paragraph>{markOf(list, item, index)}</Paragraph>
          <View style={styles.itemText}>{item.tokens.map(drawBlock)}</View>
        </View>
      ))}
    </View>
  );
}

/**
 * Letters counted as 11 wide, the others as 7.5. It must not get the `g` flag: `test` would then
 * remember its position from one letter to the next.
 */
const wideLetters = /[\p{Lu}\p{Script=Han}\p{Script=Kana}\p{Script=Hang}mw%@]/u;

/** Hardly less than it is drawn with. */
const widthOf = (text: string) =>
  [...text].reduce((width, letter) => width + (wideLetters.test(letter) ? 11 : 7.5), 0);

/** Long texts take several lines, but a name breaks only where it would fill the screen. */
const cellWidth = (text: string) =>
  Math.max(
    48,
    Math.min(widthOf(text), 180),
    Math.min(Math.max(...text.split(/\s+/).map(widthOf)), 280),
  );

/** Wider than the answer, it scrolls sideways. */
function Table({ table }: { table: Tokens.Table }) {
  const { gray300, gray100 } = appTheme.colors;
  // A column is as wide as its widest cell, header included, and a missing cell counts as the
  // minimum of 48. `XAU/USD` is six wide letters and a slash, 66 + 7.5 = 73.5; the 16 added below
  // for the padding on both sides makes 89.5 before scaling.
  const columns = table.header.map((cell, column) =>
    Math.max(
      ...[cell, ...table.rows.map((row) => row[column])].map((one) => cellWidth(one?.text ?? '')),
    ),
  );
  // Rows are separate views, so the columns line up just because the cells take their widths from
  // `columns`. The header has the key -1, which no index of a body row can equal.
  const drawRow = (cells: Tokens.TableCell[], isHeader: boolean, key: number) => (
    <View
      key={key}
      role="row"
      style={[styles.row, { borderColor: gray300 }, isHeader && { backgroundColor: gray100 }]}
    >
      {cells.map((cell, column) => (
        <Paragraph
          key={column}
          role={isHeader ? 'columnheader' : 'cell'}
          style={[
            styles.cell,
            isHeader && styles.strong,
            { width: ms((columns[column] ?? 0) + 16) },
          ]}
        >
          {drawInline(cell.tokens)}
        </Paragraph>
      ))}
    </View>
  );
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.list}
    >
      <View role="table" style={[styles.table, { borderColor: gray300 }]}>
        {drawRow(table.header, true, -1)}
        {table.rows.map((row, index) => drawRow(row, false, index))}
      </View>
    </ScrollView>
  );
}

/**
 * Calls itself for quotes and, through `List`, for the contents of items. A checkbox is skipped
 * because `markOf` has drawn it already.
 */
function drawBlock(token: Token, index: number): ReactNode {
  const { gray200, gray300, gray700 } = appTheme.colors;
  switch (token.type) {
    case 'space':
    case 'def':
    case 'checkbox':
      return null;
    case 'heading': {
      // Levels beyond 3 share the smallest font: depth 5 gives index 2, `f16w700`.
      const { font, margin } = headings[Math.min(token.depth, 3) - 1] as (typeof headings)[number];
      return (
        <Paragraph
          key={index}
          role="heading"
          fontFamily={font}
          lineHeight={undefined}
          style={{ marginVertical: ms(margin) }}
        >
          {drawInline(token.tokens)}
        </Paragraph>
      );
    }
    case 'hr':
      return <View key={index} style={[styles.rule, { borderColor: gray300 }]} />;
    case 'code':
      return (
        <Text key={index} style={[styles.code, { backgroundColor: gray200 }]}>
          {token.text}
        </Text>
      );
    case 'blockquote':
      return (
        <View key={index} style={[styles.quote, { borderColor: gray700 }]}>
          {token.tokens?.map(drawBlock)}
        </View>
      );
    case 'list':
      return <List key={index} list={token as Tokens.List} />;
    case 'table':
      return <Table key={index} table={token as Tokens.Table} />;
    default:
      return <Paragraph key={index}>{drawRun(token)}</Paragraph>;
  }
}

/** A tag on a line of its own would keep the markup after it from being read. */
const tokenizer = Object.assign(new Tokenizer(), { html: () => undefined });

const deepest = 20;

/** Nothing for a text that nests deeper than anybody writes: it would take seconds, or never end. */
function parse(text: string) {
  // A new lexer for each text: it is patched below, and a throw leaves `depth` where it stood, so
  // neither can serve a second text.
  const lexer = new Lexer({ ...getDefaults(), tokenizer });
  let depth = 0;
  for (const name of ['blockTokens', 'inlineTokens'] as const) {
    const read = lexer[name] as (...input: unknown[]) => Token[];
    // The lexer calls these methods on itself for nested content, so replacing them on the
    // instance catches the recursion too. Block and inline calls are counted together, and the
    // twenty-first open at once throws, which ends the reading.
    lexer[name] = (...input: unknown[]) => {
      if (depth === deepest) throw new Error('Nested too deeply');
      depth += 1;
      const tokens = read.apply(lexer, input);
      depth -= 1;
      return tokens as never;
    };
  }
  // Errors of the lexer itself end here as well, not just the limit above.
  try {
    return lexer.lex(rewriteCallouts(text));
  } catch {
    return undefined;
  }
}

/** An answer of the assistant; what can't be drawn as markup is shown as it came. */
export const ChatMarkdown = memo(function ChatMarkdown({ children }: { children: string }) {
  const tokens = useMemo(() => parse(children), [children]);
  const direction = startsRtl(children) ? 'rtl' : 'ltr';
  // Native layout takes the direction from the style, a browser from the `dir` attribute.
  const directed =
    Platform.OS === 'web' ? { dir: direction } : { style: { direction } as ViewStyle };
  return (
    <AnswerDirection value={direction}>
      <View {...directed}>
        <View style={styles.answer}>
          {tokens ? tokens.map(drawBlock) : <Paragraph>{children}</Paragraph>}
        </View>
      </View>
    </AnswerDirection>
  );
});

/**
 * Rows draw their own bottom border, so `table` leaves its own out, or the last line would be
 * double. `list` also serves the table's scroll view, which `flexGrow: 0` keeps from stretching.
 */
const styles = StyleSheet.create({
  answer: { gap: ms(8) },
  // As large as the text around it, a heading's too.
  strong: { fontFamily: FONTS.medium },
  del: { textDecorationLine: 'line-through' },
  codeSpan: {
    ...fonts.f14w400,
    paddingHorizontal: ms(4),
    borderRadius: ms(4),
    backgroundColor: appTheme.colors.gray200,
  } as TextStyle,
  code: {
    ...fonts.f14w400,
    marginVertical: ms(4),
    padding: ms(8),
    borderRadius: ms(8),
    overflow: 'hidden',
  },
  quote: {
    gap: ms(4),
    marginVertical: ms(4),
    paddingStart: ms(8),
    borderStartWidth: 3,
    backgroundColor: appTheme.colors.white,
  },
  rule: { marginVertical: ms(8), borderBottomWidth: 1 },
  list: { flexGrow: 0, marginVertical: ms(4) },
  item: { flexDirection: 'row', gap: ms(8), marginVertical: ms(2) },
  itemText: { flex: 1, gap: ms(4) },
  table: { borderWidth: 1, borderBottomWidth: 0, borderRadius: ms(8), overflow: 'hidden' },
  row: { flexDirection: 'row', borderBottomWidth: 1 },
  cell: { padding: ms(8) },
});
