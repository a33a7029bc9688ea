/*
 * Holds the building blocks shared by the challenge's cards: a label-value row, the countdown to
 * the end of a day, a lots progress bar, a bordered card and the outer shell. The timer formats
 * its remaining time and shows it through the label-value row, and it touches bonus150Store to ask
 * for fresh data. The other blocks draw purely from their props. The shell supplies the header,
 * the details link and the close button around whatever children it is given.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { CloseButton } from '@/components/buttons/CloseButton';
import { useCountdown } from '@/components/countdown/useCountdown';
import { IconView } from '@/icons/IconView';
import { textAlignEnd } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, ms } from '@/theme';
import { twoDigits } from '@/utils/countdown';
import { bonus150Store } from '../Bonus150Store';
import type { Bonus150Day } from '../bonus150Api';

/** A label with its value at the end of the row. */
export const Bonus150WidgetInfoRow = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.infoRow}>
    <AppText color="textSecondary" style={styles.label}>
      {label}
    </AppText>
    <AppText fontFamily="f16w500" style={styles.value} textAlign={textAlignEnd()}>
      {value}
    </AppText>
  </View>
);

/** "26:05:00" */
export const formatClock = (left: { hours: number; minutes: number; seconds: number }) =>
  [left.hours, left.minutes, left.seconds].map(twoDigits).join(':');

interface DayTimerProps {
  /**
   * Its endsTs is the moment the countdown runs to.
   */
  day: Bonus150Day;
  /**
   * Changes the label alone: on the last day there is no next day to announce.
   */
  isLastDay: boolean;
}

/** How long the day still goes on. Once it is over, the next one is asked for. */
export function DayTimer({ day, isLastDay }: DayTimerProps) {
  const t = useAppTranslation();
  // A missing, empty or unparsable timestamp becomes 0, which stands for no known end.
  const end = Number(day.endsTs) || 0;
  // The callback is left out when the end is unknown. An end of 0 lies in the past, and passing
  // fetchInfo with it could ask for data although no day has run out.
  const left = useCountdown(end, end ? bonus150Store.fetchInfo : undefined);
  // The row disappears at zero instead of standing at 00:00:00 until fresh data arrives.
  if (left.hours + left.minutes + left.seconds <= 0) return null;
  return (
    <Bonus150WidgetInfoRow
      label={t(isLastDay ? 'bonus150_widget_last_day_timer' : 'bonus150_next_day_starts')}
      value={formatClock(left)}
    />
  );
}

interface Bonus150LotsProgressProps {
  /**
   * A formatted number that may carry a decimal comma. An empty string means unknown: it is
   * displayed as 0 but does not count as a reached goal.
   */
  lotsLeft?: string;
  sumLots?: string;
  /** From 0 to 1. */
  progress: number;
  /**
   * When not given, it is worked out from lotsLeft. "0,00" becomes 0.00 and counts as achieved,
   * and "1,5" becomes 1.5 and does not. The test for '' has to come first, since Number('') is 0
   * and an unknown amount would pass for a reached goal. Only the first comma is replaced, so
   * "1,234,5" gives NaN and is not achieved.
   */
  isGoalAchieved?: boolean;
  fillColor?: ColorName;
  trackColor?: ColorName;
  labelColor?: ColorName;
}

/** How many of the lots are traded that set the profit free. */
export function Bonus150LotsProgress({
  lotsLeft = '',
  sumLots = '0',
  progress,
  isGoalAchieved = lotsLeft !== '' && Number(lotsLeft.replace(',', '.')) <= 0,
  fillColor = 'primary600',
  trackColor = 'primary200',
  labelColor = 'gray800',
}: Bonus150LotsProgressProps) {
  const t = useAppTranslation();
  // Keeps the bar inside its track: 1.2 is drawn as 100%, -0.1 as 0%, and 0.25 as 25%. The "|| 0"
  // catches NaN, for instance from a division of zero by zero, which would otherwise pass through
  // min and max into the width.
  const share = Math.min(Math.max(progress || 0, 0), 1);
  return (
    <View style={styles.progress}>
      <View style={styles.infoRow}>
        <AppText color={labelColor} style={styles.label}>
          {isGoalAchieved
            ? t('bonus150_goal')
            : t('bonus150_lots_left', { amount: lotsLeft || '0' })}
        </AppText>
        <AppText color={labelColor}>{t('bonus150_lots_all', { amount: sumLots })}</AppText>
      </View>
      <View style={[styles.track, { backgroundColor: appTheme.color(trackColor) }]}>
        <View
          style={[
            styles.fill,
            { width: `${share * 100}%`, backgroundColor: appTheme.color(fillColor) },
          ]}
        />
      </View>
    </View>
  );
}

/** One block of a card. */
export const WidgetCard = ({
  style,
  children,
}: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View style={[styles.card, style]}>{children}</View>
);

interface Bonus150WidgetShellProps extends PropsWithChildren {
  /** On the programme's own screen: no frame, and nothing that leads there. */
  isDetailsScreen?: boolean;
  /**
   * Already translated text; without it the header shows the title alone.
   */
  status?: string;
  statusColor?: ColorName;
  /**
   * Shared by the title and the details link at the bottom, so both lead to the same place.
   */
  onPress?: () => void;
  /**
   * Its presence is what brings up the close button.
   */
  onClosePress?: () => void;
}

/** The frame of the programme's card on the home tab. */
export function Bonus150WidgetShell({
  isDetailsScreen,
  status,
  statusColor = 'gray550',
  onPress,
  onClosePress,
  children,
}: Bonus150WidgetShellProps) {
  const t = useAppTranslation();
  // Also given to the close button, which takes the name of what it closes.
  const title = t('bonus150_title');
  // Only the children are kept here: status, onPress and onClosePress have no effect on the
  // details screen, even if they are passed.
  if (isDetailsScreen) return <View style={styles.body}>{children}</View>;
  return (
    <View style={styles.shell}>
      <View style={styles.header}>
        <AppTouchable hitSlop={ms(8)} onPress={onPress} style={styles.title}>
          <AppText fontFamily="f20w500">{title}</AppText>
          <IconView icon="ic_arrow_right" size={ms(20)} color={appTheme.colors.gray700} />
        </AppTouchable>
        {status && (
          <AppText color={statusColor} fontFamily="f14w500">
            {status}
          </AppText>
        )}
      </View>
      <View style={styles.body}>{children}</View>
      <AppTouchable
        accessibilityRole="link"
        hitSlop={ms(8)}
        onPress={onPress}
        style={styles.footer}
      >
        <AppText color="brandDark" fontFamily="f16w500">
          {t('seeDetails')}
        </AppText>
      </AppTouchable>
      {onClosePress && (
        <CloseButton
          of={title}
          iconSize={ms(10)}
          hitSlop={ms(8)}
          onPress={onClosePress}
          style={styles.close}
        />
      )}
    </View>
  );
}

/**
 * The shell must not get overflow hidden, because the close button sits 8 units outside its top
 * and end edges and would be cut. The track does need it, so that the fill stays within the
 * rounded ends. In a row the label takes the free width and the value may shrink, so long texts
 * share the line.
 */
const styles = StyleSheet.create({
  infoRow: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  label: { flex: 1 },
  value: { flexShrink: 1 },
  progress: { gap: ms(8) },
  track: { height: ms(8), borderRadius: ms(4), overflow: 'hidden' },
  fill: { height: '100%', borderRadius: ms(4) },
  card: {
    padding: ms(16),
    gap: ms(16),
    borderWidth: ms(1),
    borderRadius: ms(12),
    borderColor: appTheme.color('gray300'),
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
  shell: {
    marginHorizontal: ms(16),
    padding: ms(12),
    gap: ms(12),
    borderRadius: ms(16),
    backgroundColor: appTheme.color('primary200'),
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: ms(12),
    paddingHorizontal: ms(4),
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: ms(4) },
  body: { gap: ms(12) },
  footer: { alignSelf: 'center', paddingVertical: ms(4) },
  // On the edge of the card.
  close: {
    position: 'absolute',
    top: -ms(8),
    end: -ms(8),
    width: ms(24),
    height: ms(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(12),
    backgroundColor: appTheme.color('gray300'),
  },
});
