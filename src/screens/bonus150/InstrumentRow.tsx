/*
 * Renders a row that names what is traded on a day: a caption, an icon if the day has one, and the
 * title. On a day of stocks it ends in a question mark that opens a bottom sheet with the trading
 * hours. Icon, title and the test for stocks all come from the helpers in `days`, so the row
 * itself decides nothing about instruments.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { FittingText } from '@/components/text/FittingText';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { IconView } from '@/icons/IconView';
import { textAlignEnd } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import type { Bonus150Day } from './bonus150Api';
import { getInstrumentIcon, getInstrumentTitle, isStocksDay } from './days';

/**
 * Lines of the sheet in the order shown. Each translation key is also the React key of its line,
 * so none may occur twice; `as const` keeps them literal types instead of plain strings.
 */
const hours = [
  'bonus150_stocks_schedule_usa',
  'bonus150_stocks_schedule_fwb',
  'bonus150_stocks_schedule_brl',
] as const;

/** When stocks are traded, behind a question mark. */
function StocksSchedule() {
  const t = useAppTranslation();
  // Null until the sheet is mounted, hence the `?.` on press. Opening through the ref needs no
  // state here.
  const sheet = useRef<AppSheetHandle>(null);
  const title = t('bonus150_stocks_schedule_title');
  return (
    <>
      <AppTouchable
        accessibilityLabel={iconLabel('ic_question_mark_circle', title)}
        hitSlop={ms(8)}
        onPress={() => sheet.current?.present()}
      >
        <IconView
          icon="ic_question_mark_circle"
          size={ms(20)}
          color={appTheme.color('textTertiary')}
        />
      </AppTouchable>
      <AppAutoHeightBottomSheet ref={sheet} title={title}>
        <View style={styles.hours}>
          {hours.map((line) => (
            <AppText fontFamily="f16w400" key={line} textAlign="center">
              {t(line)}
            </AppText>
          ))}
          <AppText color="gray600" textAlign="center">
            {t('bonus150_stocks_schedule_note')}
          </AppText>
        </View>
      </AppAutoHeightBottomSheet>
    </>
  );
}

interface Bonus150InstrumentRowProps {
  label: string;
  day: Bonus150Day;
  /**
   * Adds the background, padding and minimum height; `style` comes later in the array and wins
   * where both set the same property.
   */
  highlighted?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What is traded on a day. */
export function Bonus150InstrumentRow({
  label,
  day,
  highlighted = false,
  style,
}: Bonus150InstrumentRowProps) {
  const icon = getInstrumentIcon(day);
  return (
    <View style={[styles.row, highlighted && styles.highlighted, style]}>
      <AppText color="textSecondary" style={styles.caption}>
        {label}
      </AppText>
      {icon && <AppLocalImage icon={icon} size={ms(24)} />}
      <FittingText fontFamily="f16w500" style={styles.label} textAlign={textAlignEnd()}>
        {getInstrumentTitle(day)}
      </FittingText>
      {isStocksDay(day) && <StocksSchedule />}
    </View>
  );
}

/**
 * `caption` takes the free width and pushes the rest to the end of the row, while `label` may
 * shrink, so a long title gives way to the icon and the question mark.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  highlighted: {
    minHeight: ms(48),
    paddingHorizontal: ms(12),
    borderRadius: ms(8),
    backgroundColor: appTheme.color('eucalyptus100'),
  },
  caption: { flex: 1 },
  label: { flexShrink: 1 },
  hours: {
    gap: ms(12),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom || ms(24),
  },
});
