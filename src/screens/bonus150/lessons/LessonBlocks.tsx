import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { AppLocalImage, type LocalImageName, LocalImageSizes } from '@/icons/AppLocalImage';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import {
  AppText,
  appTheme,
  type ColorName,
  commonStyles,
  FONTS,
  type FontName,
  ms,
  ReactText,
  useScreenWidth,
} from '@/theme';
import { bonus150Store } from '../Bonus150Store';
import { instrumentOfTheDay } from '../days';
import { AccountRows, openMetaTrader } from './AccountRows';
import { bonus150HighlightInterpolation, hasHighlight, highlightPieces } from './highlight';

/** One part of a lesson's page. */
export type LessonBlock =
  | { title: TranslationKey }
  | { heading: TranslationKey }
  | { smallHeading: TranslationKey }
  | { bold: TranslationKey }
  | { text: TranslationKey }
  | { note: TranslationKey }
  /** In the markup of styled texts. It may name the instrument of the day. */
  | { markdown: TranslationKey }
  /** The same, with links that open MetaTrader on the bonus account. */
  | { openMetaTrader: TranslationKey }
  /** What the customer signs in to MetaTrader with. */
  | 'credentials'
  | { picture: LocalImageName }
  | { tip: TranslationKey }
  /** What follows a better and a worse outcome, under a tip. */
  | { tip: TranslationKey; higher: TranslationKey; lower: TranslationKey }
  | { better: TranslationKey }
  | { worse: TranslationKey };

interface Bonus150HighlightedLineProps {
  text: string;
  color: ColorName;
  /** For a text that has lost its marked word. */
  fallbackHighlight?: string;
  fontFamily?: FontName;
}

/** A line whose marked words stand out. */
export function Bonus150HighlightedLine({
  text,
  color,
  fallbackHighlight,
  fontFamily = 'f14w400',
}: Bonus150HighlightedLineProps) {
  if (!hasHighlight(text) && text.includes('_(')) {
    return <AppMarkdownText fontFamily={fontFamily} text={text} textAlign="auto" />;
  }
  const strong = (piece: string, key: number | string) => (
    <ReactText color={color} fontFamily={fontFamily} key={key} style={styles.strong}>
      {piece}
    </ReactText>
  );
  return (
    <AppText fontFamily={fontFamily} style={styles.start}>
      {strong('• ', 'bullet')}
      {highlightPieces(text, fallbackHighlight).map((piece, index) =>
        index % 2 === 1 ? strong(piece, index) : piece,
      )}
    </AppText>
  );
}

/** A tip, and what belongs to it. */
const Blockquote = ({ text, children }: PropsWithChildren<{ text: string }>) => (
  <View style={styles.quote}>
    <AppText fontFamily="f20w500">💡</AppText>
    <View style={styles.quoted}>
      <AppMarkdownText fontFamily="f16w400" style={styles.tip} text={text} textAlign="auto" />
      {children}
    </View>
  </View>
);

function Picture({ icon }: { icon: LocalImageName }) {
  const screenWidth = useScreenWidth();
  const { width: pixels = 1, height: pixelsHigh = 1 } = LocalImageSizes[icon] ?? {};
  const width = Math.min(pixels / 3, screenWidth - ms(32));
  return (
    <AppLocalImage
      height={(width * pixelsHigh) / pixels}
      icon={icon}
      style={styles.picture}
      width={width}
    />
  );
}

const withInstrument = (text: string) =>
  text.replaceAll('%instrument_of_the_day%', instrumentOfTheDay(bonus150Store.days));

/** Draws one part of a lesson. */
export const LessonBlockView = observer(function LessonBlockView({
  block,
}: {
  block: LessonBlock;
}) {
  const t = useAppTranslation();
  const marked = (key: TranslationKey) => t(key, bonus150HighlightInterpolation);
  if (block === 'credentials') return <AccountRows />;
  if ('picture' in block) return <Picture icon={block.picture} />;
  if ('title' in block) {
    return (
      <AppText accessibilityRole="header" fontFamily="f28w500">
        {t(block.title)}
      </AppText>
    );
  }
  if ('heading' in block) {
    return (
      <AppText accessibilityRole="header" fontFamily="f22w500" style={styles.heading}>
        {t(block.heading)}
      </AppText>
    );
  }
  if ('smallHeading' in block) {
    return (
      <AppText accessibilityRole="header" fontFamily="f18w500">
        {t(block.smallHeading)}
      </AppText>
    );
  }
  if ('bold' in block) return <AppText fontFamily="f16w500">{t(block.bold)}</AppText>;
  if ('text' in block) return <AppText fontFamily="f16w400">{t(block.text)}</AppText>;
  if ('note' in block) {
    return (
      <AppText color="gray600" style={commonStyles.italic}>
        {t(block.note)}
      </AppText>
    );
  }
  if ('markdown' in block || 'openMetaTrader' in block) {
    const isLink = 'openMetaTrader' in block;
    return (
      <AppMarkdownText
        fontFamily="f16w400"
        linkColor="primary800"
        onLinkPress={isLink ? openMetaTrader : undefined}
        style={styles.start}
        text={withInstrument(t(isLink ? block.openMetaTrader : block.markdown))}
        textAlign="auto"
      />
    );
  }
  if ('better' in block) {
    return (
      <Bonus150HighlightedLine
        color="eucalyptus700"
        fallbackHighlight="Better"
        fontFamily="f16w400"
        text={marked(block.better)}
      />
    );
  }
  if ('worse' in block) {
    return (
      <Bonus150HighlightedLine
        color="fireOpal600"
        fallbackHighlight="Worse"
        fontFamily="f16w400"
        text={marked(block.worse)}
      />
    );
  }
  return (
    <Blockquote text={t(block.tip)}>
      {'higher' in block && (
        <View style={styles.outcomes}>
          <Bonus150HighlightedLine
            color="eucalyptus700"
            fallbackHighlight="Higher"
            text={marked(block.higher)}
          />
          <Bonus150HighlightedLine
            color="fireOpal600"
            fallbackHighlight="Lower"
            text={marked(block.lower)}
          />
        </View>
      )}
    </Blockquote>
  );
});

const styles = StyleSheet.create({
  strong: { fontFamily: FONTS.bold },
  start: { alignSelf: 'flex-start' },
  heading: { marginTop: ms(8) },
  quote: {
    flexDirection: 'row',
    gap: ms(8),
    padding: ms(16),
    borderRadius: ms(12),
    backgroundColor: appTheme.color('primary100'),
  },
  quoted: { flex: 1 },
  tip: { ...commonStyles.italic, alignSelf: 'stretch' },
  outcomes: { marginTop: ms(8), gap: ms(4) },
  picture: { alignSelf: 'center' },
});
