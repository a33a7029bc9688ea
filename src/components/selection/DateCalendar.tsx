import { set } from 'date-fns';
import dayjs from 'dayjs';
import type {} from 'dayjs/plugin/timezone';
import { useRef } from 'react';
import { type GestureResponderEvent, type TextStyle, View, type ViewStyle } from 'react-native';
import DateTimePicker, { type DateType } from 'react-native-ui-datepicker';
import { IconView } from '@/icons/IconView';
import { currentLanguage } from '@/localization/i18n';
import { taps } from '@/platform/taps';
import { appTheme, fonts, ms, unmirrored } from '@/theme';

// The calendar moves its dates between time zones by reading back a written one, which phones can't.
// They are in the device's own zone already.
dayjs.extend((_, { prototype }) => {
  prototype.tz = function stay() {
    return this;
  };
});

interface DateCalendarProps {
  date: Date;
  minDate?: Date;
  maxDate?: Date;
  onChange: (date: Date) => void;
}

/** Chooses a day; the time of the given date stays. */
export function DateCalendar({ date, minDate, maxDate, onChange }: DateCalendarProps) {
  // The calendar keeps the events of its presses to itself.
  const touch = useRef<Pick<GestureResponderEvent, 'nativeEvent'>>(undefined);
  const keepTouch = (event: GestureResponderEvent) => {
    touch.current = event;
    return false;
  };
  const choose = ({ date: chosen }: { date: DateType }) => {
    const day = new Date(chosen as Date);
    onChange(set(date, { year: day.getFullYear(), month: day.getMonth(), date: day.getDate() }));
  };
  return (
    // On a mirrored phone the calendar turns its rows over by itself.
    <View onStartShouldSetResponderCapture={keepTouch} style={unmirrored}>
      <DateTimePicker
        components={icons}
        date={date}
        locale={names(currentLanguage()) as unknown as string}
        maxDate={maxDate}
        minDate={minDate}
        mode="single"
        onChange={(day) => taps.meant(() => choose(day), touch)(touch.current)}
        styles={styles}
      />
    </View>
  );
}

const next = <IconView icon="ic_arrow_right" size={ms(24)} color={appTheme.colors.textPrimary} />;
const icons = {
  IconPrev: <View style={{ transform: [{ scaleX: -1 }] }}>{next}</View>,
  IconNext: next,
};

/** The months and weekdays of a language, as the calendar's date library takes them. */
function names(language: string) {
  const list = (count: number, options: Intl.DateTimeFormatOptions) => {
    const format = new Intl.DateTimeFormat(language, { ...options, timeZone: 'UTC' });
    // January 2023 began on a Sunday.
    return Array.from({ length: count }, (_, index) =>
      format.format(options.month ? Date.UTC(2023, index) : Date.UTC(2023, 0, 1 + index)),
    );
  };
  return {
    name: language,
    months: list(12, { month: 'long' }),
    monthsShort: list(12, { month: 'short' }),
    weekdays: list(7, { weekday: 'long' }),
    weekdaysShort: list(7, { weekday: 'short' }),
    weekdaysMin: list(7, { weekday: 'narrow' }),
  };
}

const text = (color: string): TextStyle => ({ ...fonts.f14w500, color });
const rounded: ViewStyle = { borderRadius: ms(8) };
const { primary100, primary500, textPrimary, textSecondary, textTertiary } = appTheme.colors;

const styles = {
  day: rounded,
  day_label: text(textPrimary),
  disabled_label: text(textTertiary),
  month: rounded,
  month_label: text(textPrimary),
  month_selector_label: { ...fonts.f16w500, color: textPrimary },
  selected: { ...rounded, backgroundColor: primary500 },
  selected_label: text(textPrimary),
  selected_month: { ...rounded, backgroundColor: primary500 },
  selected_month_label: text(textPrimary),
  selected_year: { ...rounded, backgroundColor: primary500 },
  selected_year_label: text(textPrimary),
  today: { ...rounded, backgroundColor: primary100 },
  weekday_label: text(textSecondary),
  year: rounded,
  year_label: text(textPrimary),
  year_selector_label: { ...fonts.f16w500, color: textPrimary },
};
