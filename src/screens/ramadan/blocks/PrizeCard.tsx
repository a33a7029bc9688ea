import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { Heading, Panel } from '@/components/cards/Panel';
import { emitter } from '@/core/navigation/emitter';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { IconView } from '@/icons/IconView';
import { isRtlLayout } from '@/localization/direction';
import { type TranslationKey, translate, useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { toCurrency } from '@/utils/money';
import type { RamadanDayPrize } from '../ramadanApi';
import { ramadanColors } from './ramadanColors';

const ways = [
  { prize: 'bestTrader', title: 'traderOfTheDay', message: 'traderOfTheDayDescription', mark: '*' },
  { prize: 'lucky', title: 'luckyWinner', message: 'luckyWinnerDescription', mark: '**' },
] as const;

const explain = ({ title, message }: (typeof ways)[number]) =>
  emitter.emit('showBottomSheetAlertData', {
    title: translate(title),
    message: translate(message),
    buttons: [],
  });

interface PrizeCardProps {
  title: TranslationKey;
  prizes: RamadanDayPrize;
  /** The day with the larger prizes stands on a dark ground and explains nothing. */
  isFriday?: boolean;
  /** Says after the title that it is that day. */
  isFridayNow?: boolean;
  /** Refers to a footnote, in place of a picture. */
  hasMarks?: boolean;
}

/** What a trading day is good for: a prize for the busiest trader, and one for the luckiest. */
export function PrizeCard({ title, prizes, isFriday, isFridayNow, hasMarks }: PrizeCardProps) {
  const t = useAppTranslation();
  const color = isFriday ? 'white' : undefined;
  return (
    <Panel
      color={isFriday ? ramadanColors.night : ramadanColors.mint}
      style={[styles.card, { minHeight: ms(isFriday ? 220 : 180) }]}
    >
      {!hasMarks && (
        <AppLocalImage
          icon={isFriday ? 'ramanad_widget_4' : 'ramanad_widget_3'}
          scale={isFriday ? 2 : 3}
          style={[styles.picture, isRtlLayout() && styles.mirrored]}
        />
      )}
      <View style={styles.head}>
        <View style={styles.shrinks}>
          <Heading isAtStart color={color} font="f20w500" title={title} />
        </View>
        {isFridayNow && (
          <View style={styles.pill}>
            <AppText color="white" fontFamily="f14w500">
              {t('superFriday2')}
            </AppText>
          </View>
        )}
      </View>
      <View style={isFriday ? styles.column : styles.row}>
        {ways.map((way) => (
          <View key={way.prize} style={!isFriday && styles.half}>
            <AppTouchable
              hitSlop={ms(8)}
              onPress={isFriday ? undefined : () => explain(way)}
              style={styles.label}
            >
              <AppText color={color} style={styles.shrinks}>
                {t(way.title)}
                {hasMarks && way.mark}
              </AppText>
              {!isFriday && !hasMarks && <IconView icon="ic_question_mark_circle" size={ms(15)} />}
            </AppTouchable>
            <AppText color={color} fontFamily="f22w500">
              {toCurrency(prizes[way.prize], 'usd')}
            </AppText>
          </View>
        ))}
      </View>
    </Panel>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'space-between' },
  picture: { position: 'absolute', bottom: 0, end: 0 },
  mirrored: { transform: [{ scaleX: -1 }] },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: ms(8) },
  pill: {
    height: ms(32),
    justifyContent: 'center',
    paddingHorizontal: ms(12),
    borderRadius: ms(16),
    backgroundColor: 'rgba(78, 206, 164, 0.7)',
  },
  row: { flexDirection: 'row', gap: ms(16) },
  // Beside the picture.
  column: { gap: ms(16), maxWidth: '45%' },
  half: { flex: 1 },
  label: { flexDirection: 'row', alignItems: 'center', gap: ms(4) },
  shrinks: { flexShrink: 1 },
});
