/*
 * Shows a date as a field and lets the user change it in a sheet with a calendar. The parent owns
 * `date`, while `chosen` is a draft: opening resets it, the calendar changes it, and only
 * confirming hands it to `onSelect`. Opening and the calendar both write the draft through
 * `within`, so a confirmed date keeps to the bounds. Cancelling just closes the sheet, as the next
 * opening overwrites the draft anyway.
 */
import { clamp, max } from 'date-fns';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { SheetScrollView } from '@/components/sheets/SheetScrollView';
import { logEvent } from '@/core/reporting/analytics';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { formatDate, formatUIDateOfBirth } from '@/utils/birthDates';
import { DateCalendar } from './DateCalendar';
import { SelectButton } from './SelectButton';

interface DateDropdownSelectionProps {
  title?: TranslationKey;
  /** A finished text, shown where there is no `title`. */
  rawTitle?: string;
  date?: Date;
  /**
   * Used for the field and for the line in the sheet; without it both take the format for dates of
   * birth.
   */
  displayFormat?: string;
  minDate?: Date;
  maxDate?: Date;
  /** Reported to analytics at every press. */
  eventName?: string;
  errorText?: string;
  onSelect: (date: Date) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

export const DateDropdownSelection = observer(function DateDropdownSelection({
  title,
  rawTitle = '',
  date,
  displayFormat,
  minDate,
  maxDate,
  eventName,
  errorText,
  onSelect,
  containerStyle,
}: DateDropdownSelectionProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  // The first value is only a filler: `open` sets the draft before it presents the sheet.
  const [chosen, setChosen] = useState(new Date());
  const label = title ? t(title) : rawTitle;

  // A missing day goes to `formatUIDateOfBirth` even when there is a `displayFormat`, since
  // `formatDate` is called only with a day.
  const textOf = (day?: Date) =>
    day && displayFormat ? formatDate(day, displayFormat) : formatUIDateOfBirth(day);

  const open = () => {
    if (eventName) logEvent(eventName);
    // Starts from the present moment when there is no date yet. Confirming without touching the
    // calendar is therefore a valid choice, and it hands over this very value.
    setChosen(within(date ?? new Date(), minDate, maxDate));
    sheet.current?.present();
  };
  const confirm = () => {
    sheet.current?.dismiss();
    onSelect(chosen);
  };

  return (
    <View style={containerStyle}>
      <SelectButton icon="ic_calendar" onPress={open} placeholder={label} value={textOf(date)} />
      {!!errorText && (
        <AppText
          accessibilityLiveRegion="polite"
          color="textNegative"
          fontSize={16}
          style={styles.error}
        >
          {errorText}
        </AppText>
      )}
      <AppAutoHeightBottomSheet ref={sheet} title={label}>
        <SheetScrollView contentContainerStyle={styles.sheet}>
          <AppText accessibilityLiveRegion="polite" fontSize={16} style={styles.chosen}>
            {textOf(chosen)}
          </AppText>
          <DateCalendar
            date={chosen}
            maxDate={maxDate}
            minDate={minDate}
            onChange={(day) => setChosen(within(day, minDate, maxDate))}
          />
          <View style={styles.buttons}>
            <PrimaryButton
              onPress={() => sheet.current?.dismiss()}
              style={styles.button}
              title={t('cancel')}
              type="secondary"
            />
            <PrimaryButton onPress={confirm} style={styles.button} title={t('confirm')} />
          </View>
        </SheetScrollView>
      </AppAutoHeightBottomSheet>
    </View>
  );
});

/**
 * A missing bound must not move the date. `start` falls back to the date itself and `end` to the
 * later of date and start. With the 5th as date, the 10th as start and no end, `end` becomes the
 * 10th; were it the 5th, the range would run backwards. A date past its end, such as the 10th at
 * 14:30 with an end at 0:00 that day, becomes the end itself.
 */
const within = (date: Date, start = date, end = max([date, start])) => clamp(date, { start, end });

const styles = StyleSheet.create({
  // The calendar may show another month.
  chosen: { textAlign: 'center' },
  error: { marginTop: ms(5) },
  sheet: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16), gap: ms(16) },
  buttons: { flexDirection: 'row', gap: ms(12) },
  button: { flex: 1 },
});
