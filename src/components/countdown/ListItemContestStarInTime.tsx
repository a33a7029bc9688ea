import { Fragment, memo } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms, ReactText } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import { useCountdown } from './useCountdown';

interface ListItemContestStarInTimeProps {
  /** What is counted down to, in Unix seconds. */
  endedTs: string;
  /** Whether `endTitle` or `startTitle` stands over it. */
  isStarted: boolean;
  startTitle?: TranslationKey;
  endTitle?: TranslationKey;
  /** A finished text in place of either. */
  rawTitle?: string;
  titleAlign?: TextStyle['textAlign'];
  /** A day after the title, in Unix seconds. */
  showDate?: string;
  /** Asks for what comes at that moment. */
  look?: () => Promise<boolean>;
  /** Change nothing. */
  status?: string;
  type?: string;
}

/** Most seconds change only the last one. */
const Cell = memo(function Cell({ count, unit }: { count: number; unit: string }) {
  return (
    <View style={styles.cell}>
      <AppText fontFamily="f16w500" style={styles.count}>
        {count}
      </AppText>
      <AppText color="gray600">{unit}</AppText>
    </View>
  );
});

/** Alone in being drawn anew each second. */
function TimeLeft({ until, look }: { until: string; look?: () => Promise<boolean> }) {
  const t = useAppTranslation();
  const { days, hours, minutes, seconds } = useCountdown(until, look);
  const cells = [
    [days, t('days')],
    [hours % 24, t('hours')],
    [minutes, t('min')],
    [seconds, t('sec')],
  ] as const;
  return (
    <View
      accessible
      accessibilityLabel={cells.map(([count, unit]) => `${count} ${unit}`).join(' ')}
      role="timer"
      style={styles.cells}
    >
      {cells.map(([count, unit], index) => (
        <Fragment key={unit}>
          {index > 0 && <AppText fontFamily="f16w500">:</AppText>}
          <Cell count={count} unit={unit} />
        </Fragment>
      ))}
    </View>
  );
}

/** How long it is until a contest starts, ends or brings its results. */
export function ListItemContestStarInTime({
  endedTs,
  isStarted,
  startTitle,
  endTitle,
  rawTitle,
  titleAlign = 'center',
  showDate,
  look,
}: ListItemContestStarInTimeProps) {
  const t = useAppTranslation();
  const key = isStarted ? endTitle : startTitle;
  return (
    <View style={styles.row}>
      <AppText textAlign={rawTitle === undefined ? titleAlign : undefined}>
        {rawTitle ?? (key && t(key))}
        {showDate && (
          <ReactText color="gray700" fontFamily="f14w500">
            {` ${formatSeconds(showDate, 'MMM dd, yyyy')}`}
          </ReactText>
        )}
      </AppText>
      <TimeLeft until={endedTs} look={look} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', gap: ms(8) },
  cells: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center' },
  count: { fontVariant: ['tabular-nums'] },
});
