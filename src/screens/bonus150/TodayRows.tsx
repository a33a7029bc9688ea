import { useAppTranslation } from '@/localization/i18n';
import { AppText } from '@/theme';
import { formatWidgetCurrency } from './amounts';
import type { Bonus150Day } from './bonus150Api';
import { isActiveDayGoalFulfilled } from './days';
import { Bonus150InstrumentRow } from './InstrumentRow';
import { Bonus150WidgetInfoRow, DayTimer } from './widget/WidgetParts';

interface TodayRowsProps {
  day: Bonus150Day;
  isLastDay: boolean;
}

/** What counts today: the goal, the instrument, the time left and the balance. */
export function TodayRows({ day, isLastDay }: TodayRowsProps) {
  const t = useAppTranslation();
  const isWon = isActiveDayGoalFulfilled(day);
  const hint = isLastDay ? 'bonus150_widget_last_day_hint' : 'bonus150_trade_hint';
  return (
    <>
      <AppText color={isWon ? 'eucalyptus700' : 'gray600'} textAlign="center">
        {t(isWon ? 'bonus150_goal_hit_hint' : hint)}
      </AppText>
      <Bonus150InstrumentRow day={day} highlighted label={t('bonus150_todays_instrument')} />
      <DayTimer day={day} isLastDay={isLastDay} />
      <Bonus150WidgetInfoRow
        label={t('bonus150_balance')}
        value={formatWidgetCurrency(day.balance)}
      />
    </>
  );
}
