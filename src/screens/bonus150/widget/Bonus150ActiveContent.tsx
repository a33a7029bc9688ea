/*
 * Renders the body of a running challenge as two cards: today's rows with a trade button on top,
 * and the real-money formula with two learning shortcuts below. All its data is read from
 * bonus150Store, and because the component is an observer it renders again when the observables it
 * reads change. The position of the active day decides what is drawn, whether the day counts as
 * the last one, and which day the education screen is opened with. The question mark reaches the
 * sheet through a ref, so the sheet is rendered along with the card and presented on demand.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatWidgetNumber } from '../amounts';
import { bonus150Store } from '../Bonus150Store';
import { isActiveDay } from '../days';
import { openBonus150TradeTab } from '../openBonus150TradeTab';
import {
  Bonus150RealMoneySheet,
  Bonus150TitleWithQuestion,
  RealMoneyFormula,
  type RealMoneySheetHandle,
} from '../RealMoney';
import { TodayRows } from '../TodayRows';
import { Bonus150DayStrip } from './Bonus150DayStrip';
import { WidgetCard } from './WidgetParts';

const ActiveLearningCard = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <AppTouchable onPress={onPress} style={styles.learning}>
    <AppText fontFamily="f14w500">{title}</AppText>
    <IconView icon="ic_arrow_right2" size={ms(16)} color={appTheme.colors.gray700} />
  </AppTouchable>
);

/** The running challenge at a glance. */
export const Bonus150ActiveContent = observer(function Bonus150ActiveContent() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // Null until the sheet is mounted, which is why the press handler calls present with an optional
  // chain.
  const sheet = useRef<RealMoneySheetHandle>(null);
  const { days, model } = bonus150Store;
  // Zero-based, and -1 when no day is active; days[-1] is then undefined and the component renders
  // nothing. With three days and the third active, today is 2: isLastDay is true and the education
  // screen gets dayIndex 2, not 3.
  const today = days.findIndex(isActiveDay);
  const day = days[today];
  if (!day) return null;
  // A string, '0' while the model or its real-money part is absent. The formula shows it
  // formatted, whereas the sheet receives it as it came.
  const sumLots = model?.realMoney?.sumLots ?? '0';
  return (
    <>
      <WidgetCard>
        <Bonus150DayStrip days={days} />
        <TodayRows day={day} isLastDay={today === days.length - 1} />
        <PrimaryButton
          onPress={() => openBonus150TradeTab(navigation)}
          size="small"
          title={t('bonus150_trade')}
        />
      </WidgetCard>
      <WidgetCard>
        <Bonus150TitleWithQuestion
          centered
          onQuestionPress={() => sheet.current?.present()}
          title={t('bonus150_real_money_title')}
        />
        <RealMoneyFormula sumLots={formatWidgetNumber(sumLots)} />
        <ScrollView
          contentContainerStyle={styles.learningRow}
          horizontal
          showsHorizontalScrollIndicator={false}
        >
          <ActiveLearningCard
            onPress={() => navigation.navigate('Bonus150EducationScreen', { dayIndex: today })}
            title={t('bonus150_widget_learning_card_lessons')}
          />
          <ActiveLearningCard
            onPress={() => navigation.navigate('Bonus150Screen')}
            title={t('bonus150_widget_learning_card_boosters')}
          />
        </ScrollView>
        <Bonus150RealMoneySheet ref={sheet} sumLots={sumLots} />
      </WidgetCard>
    </>
  );
});

const styles = StyleSheet.create({
  learningRow: { flexGrow: 1, gap: ms(8) },
  learning: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: ms(8),
    height: ms(44),
    paddingHorizontal: ms(12),
    borderRadius: ms(8),
    backgroundColor: appTheme.color('gray300'),
  },
});
