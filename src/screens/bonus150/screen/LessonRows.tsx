/*
 * Lists the lessons of one day under a title made of the day's number and its instrument. A press
 * opens Bonus150EducationScreen with the day and lesson indexes, so both must refer to the same
 * lists as in the store. It is used for the strip of all lessons as well as for the selected
 * trading day.
 */
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppDivider } from '@/components/headers/AppDivider';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, commonStyles, ms } from '@/theme';
import type { Bonus150Day } from '../bonus150Api';
import { getEducationLessonItems, getInstrumentTitle } from '../days';

interface LessonRowsProps {
  days: Bonus150Day[];
  dayIndex: number;
  /**
   * Greys out the title and rows and removes their press handlers; the lessons stay readable.
   */
  disabled?: boolean;
}

/** The lessons of a day, below its name. */
export function LessonRows({ days, dayIndex, disabled = false }: LessonRowsProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const color = disabled ? 'gray500' : 'gray700';
  // The index is zero-based and the label is not: dayIndex 2 is shown as number 3. The colon is
  // translated because its form differs between languages.
  const title = `📚 ${t('datId', { number: dayIndex + 1 })}${t('colon')}${getInstrumentTitle(days[dayIndex])}`;
  // The fragment leaves the distance between title and list to the gap of the surrounding card.
  // Within the list titleKey is the React key, so a day must not contain the same title twice.
  return (
    <>
      <AppText color={color} fontFamily="f16w500">
        {title}
      </AppText>
      <View>
        {getEducationLessonItems(days, dayIndex).map(({ titleKey }, lessonIndex) => (
          <View key={titleKey}>
            {lessonIndex > 0 && <AppDivider />}
            <AppTouchable
              accessibilityRole="button"
              aria-disabled={disabled}
              onPress={
                disabled
                  ? undefined
                  : () => navigation.navigate('Bonus150EducationScreen', { dayIndex, lessonIndex })
              }
              style={styles.row}
            >
              <AppText color={color} style={styles.title}>
                {t(titleKey)}
              </AppText>
              <IconView icon="ic_arrow_right2" size={ms(16)} color={appTheme.color(color)} />
            </AppTouchable>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * The title takes the free width, which pushes the arrow to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12), minHeight: ms(48) },
  title: { ...commonStyles.italic, flex: 1 },
});
