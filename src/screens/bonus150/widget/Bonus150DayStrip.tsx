/*
 * Draws the challenge as a row of numbered chips whose border, fill, text colour and icon follow
 * the status of the day. Pressing a chip sends an alert through the emitter, and a bottom sheet
 * elsewhere is expected to show it. The active day has no press handler, so the explaining
 * function deals with past and future days only.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { FittingText } from '@/components/text/FittingText';
import { emitter } from '@/core/navigation/emitter';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { translate, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { toTitleCase } from '@/utils/toTitleCase';
import type { Bonus150Day } from '../bonus150Api';
import { getDayStatusIcon, isActiveDay, isDayCompleted } from '../days';

/** Tells what became of a past day, or that a later one has not begun. */
function explainDay({ status, instruments }: Bonus150Day) {
  // A day still to come has no outcome to report, so it gets its own text and leaves before the
  // win-or-miss wording below.
  if (status === 'STATUS_NOT_STARTED') {
    emitter.emit('showBottomSheetAlertData', {
      title: translate('bonus150_widget_unlocks_later_title'),
      message: translate('bonus150_widget_unlocks_later_description'),
    });
    return;
  }
  // Just this one status counts as won; whatever else gets here is worded as not completed. The
  // strip keeps the active day away from this function, otherwise a day in progress would be
  // announced as missed.
  const isWon = status === 'STATUS_ENDED_CONDITIONS_FULFILLED';
  // The || replaces an empty title as well as a missing one, so the message does not end in a bare
  // colon.
  const instrument = toTitleCase(instruments?.title || '—');
  emitter.emit('showBottomSheetAlertData', {
    title: translate(
      isWon ? 'bonus150_widget_day_completed_title' : 'bonus150_widget_day_not_completed_title',
    ),
    message: `${translate('bonus150_instrument_of_the_day')}${translate('colon')}${instrument}`,
  });
}

/**
 * The first match wins, and the result is laid over the base chip style. A completed day therefore
 * loses the base border through borderWidth 0, while a status that matches nothing gives undefined
 * and keeps the plain chip.
 */
function lookOf(day: Bonus150Day): ViewStyle | undefined {
  if (isDayCompleted(day)) return styles.completed;
  if (isActiveDay(day)) return styles.active;
  if (day.status === 'STATUS_NOT_STARTED') return styles.later;
  return day.status === 'STATUS_ENDED_CONDITIONS_NOT_FULFILLED' ? styles.missed : undefined;
}

/** The days of the challenge, each with its outcome. */
export function Bonus150DayStrip({ days }: { days: Bonus150Day[] }) {
  const t = useAppTranslation();
  return (
    <View style={styles.strip}>
      {days.map((day, index) => {
        // May be absent, in which case the chip shows just the word and the number. The icon is
        // positioned absolutely, so chips with and without one keep their text at the same height.
        const icon = getDayStatusIcon(day);
        const color = day.status === 'STATUS_NOT_STARTED' ? 'gray500' : 'gray700';
        return (
          <AppTouchable
            key={index}
            onPress={isActiveDay(day) ? undefined : () => explainDay(day)}
            style={[styles.chip, lookOf(day)]}
          >
            {icon && <AppLocalImage icon={icon} size={ms(16)} style={styles.icon} />}
            <FittingText color={color} fontFamily="f10w400" minimumFontScale={0.6}>
              {t('day')}
            </FittingText>
            <AppText color={color} fontFamily="f14w500">
              {index + 1}
            </AppText>
          </AppTouchable>
        );
      })}
    </View>
  );
}

/**
 * The icon is raised 9 units above the chip's top and hangs over its border; the 8 units of
 * padding at the top of the strip make room for it. Change the two together.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', justifyContent: 'space-between', gap: ms(4), paddingTop: ms(8) },
  chip: {
    flex: 1,
    maxWidth: ms(44),
    height: ms(48),
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: ms(4),
    paddingHorizontal: ms(2),
    borderRadius: ms(8),
    borderWidth: ms(1),
    borderColor: appTheme.color('gray300'),
  },
  icon: { position: 'absolute', top: -ms(9), alignSelf: 'center' },
  active: { borderColor: appTheme.color('primary500') },
  completed: { borderWidth: 0, backgroundColor: appTheme.color('eucalyptus100') },
  missed: { backgroundColor: appTheme.color('gray300') },
  later: { borderStyle: 'dashed', borderColor: appTheme.color('gray400') },
});
