/*
 * Lets the customer go through the challenge day by day: tabs on top, and below them a panel with
 * the chosen day's card and lessons. The selection belongs to the parent; a press on a tab reports
 * the index through onDaySelect, and the new selectedDay comes back as a prop. Days come from the
 * store, and their status decides the tab icon, the content of the card and whether lessons can be
 * opened.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { bonus150Store } from '../Bonus150Store';
import type { Bonus150Day } from '../bonus150Api';
import { getDayStatusIcon, getEducationLessonItems, isActiveDay } from '../days';
import { Bonus150InstrumentRow } from '../InstrumentRow';
import { TodayRows } from '../TodayRows';
import { WidgetCard } from '../widget/WidgetParts';
import { LessonRows } from './LessonRows';

interface Bonus150TradingDayProps {
  /**
   * Zero-based index into the store's days; the tabs display it plus one.
   */
  selectedDay: number;
  onDaySelect: (index: number) => void;
}

interface Bonus150DayTabsProps extends Bonus150TradingDayProps {
  days: Bonus150Day[];
}

function Bonus150DayTabs({ days, selectedDay, onDaySelect }: Bonus150DayTabsProps) {
  const t = useAppTranslation();
  return (
    <ScrollView
      accessibilityRole="tablist"
      contentContainerStyle={styles.tabs}
      horizontal
      showsHorizontalScrollIndicator={false}
    >
      {days.map((day, index) => {
        // Can be empty, in which case the tab carries no icon.
        const icon = getDayStatusIcon(day);
        const isSelected = index === selectedDay;
        const color = isSelected ? 'gray700' : 'gray600';
        return (
          <AppTouchable
            accessibilityRole="tab"
            aria-selected={isSelected}
            key={index}
            onPress={() => onDaySelect(index)}
            style={[styles.tab, isSelected && styles.selected]}
          >
            {icon && <AppLocalImage icon={icon} size={ms(24)} style={styles.icon} />}
            <AppText color={color} fontFamily="f12w400">
              {t('day')}
            </AppText>
            <AppText color={color} fontFamily="f18w500">
              {index + 1}
            </AppText>
          </AppTouchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * Texts for days on which nothing can be traded now. The active day is absent because DayCard
 * handles it before looking here.
 */
const outcomes: Partial<Record<string, TranslationKey>> = {
  STATUS_NOT_STARTED: 'bonus150_day_available_later',
  STATUS_ENDED_CONDITIONS_FULFILLED: 'bonus150_day_completed',
  STATUS_ENDED_CONDITIONS_NOT_FULFILLED: 'bonus150_day_not_completed',
};

/**
 * An active day gets the live rows of today. Another day gets a sentence on its outcome and its
 * instrument, provided its status has a text in outcomes.
 */
function DayCard({ day, isLastDay }: { day: Bonus150Day; isLastDay: boolean }) {
  const t = useAppTranslation();
  if (isActiveDay(day)) {
    return (
      <WidgetCard>
        <TodayRows day={day} isLastDay={isLastDay} />
      </WidgetCard>
    );
  }
  // The empty string stands in for a missing status and finds no entry, so such a day shows no
  // card, just like one with an unlisted status.
  const outcome = outcomes[day.status ?? ''];
  return (
    outcome && (
      <WidgetCard>
        <AppText fontFamily="f16w500" textAlign="center">
          {t(outcome)}
        </AppText>
        <Bonus150InstrumentRow day={day} label={t('bonus150_instrument_of_the_day')} />
      </WidgetCard>
    )
  );
}

/** The days of the challenge, one at a time, with their lessons. */
export const Bonus150TradingDay = observer(function Bonus150TradingDay({
  selectedDay,
  onDaySelect,
}: Bonus150TradingDayProps) {
  const t = useAppTranslation();
  const { days } = bonus150Store;
  // Keeps the selection within the list if it has become shorter: with 5 days, a selected index of
  // 6 becomes 4. For an empty list the result is -1, which finds no day, and the block renders
  // nothing.
  const index = Math.min(selectedDay, days.length - 1);
  const day = days[index];
  if (!day) return null;
  // Tabs, card and lessons all get the limited index and not selectedDay, so the highlighted tab
  // matches the content. Lessons of a day that has not started are listed but cannot be opened.
  return (
    <View>
      <AppText accessibilityRole="header" fontFamily="f24w500">
        {t('bonus150_trading_day')}
      </AppText>
      <Bonus150DayTabs days={days} onDaySelect={onDaySelect} selectedDay={index} />
      <View style={styles.panel}>
        <DayCard day={day} isLastDay={index === days.length - 1} />
        {getEducationLessonItems(days, index).length > 0 && (
          <WidgetCard style={styles.lessons}>
            <LessonRows
              dayIndex={index}
              days={days}
              disabled={day.status === 'STATUS_NOT_STARTED'}
            />
          </WidgetCard>
        )}
      </View>
    </View>
  );
});

/**
 * The icon sits ms(12) above its tab, and the ms(24) of padding over the tabs gives it room inside
 * the ScrollView, which would otherwise cut it off. The selected tab has the same primary200
 * background as the panel, so the two look like one surface; change both colours together. Tabs
 * grow to fill a wide screen and scroll once their minimum widths no longer fit.
 */
const styles = StyleSheet.create({
  // A week fits beside each other.
  tabs: { flexGrow: 1, gap: ms(3), paddingTop: ms(24) },
  tab: {
    flexGrow: 1,
    minWidth: ms(44),
    height: ms(68),
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: ms(8),
    borderTopStartRadius: ms(12),
    borderTopEndRadius: ms(12),
    backgroundColor: appTheme.color('gray300'),
  },
  selected: { backgroundColor: appTheme.color('primary200') },
  icon: { position: 'absolute', top: -ms(12), alignSelf: 'center' },
  panel: {
    padding: ms(12),
    gap: ms(12),
    borderBottomStartRadius: ms(16),
    borderBottomEndRadius: ms(16),
    backgroundColor: appTheme.color('primary200'),
  },
  lessons: { gap: ms(8), paddingBottom: ms(8) },
});
