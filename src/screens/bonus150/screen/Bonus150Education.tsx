/*
 * Lays the lessons of the whole challenge out in a strip that scrolls sideways, with one card per
 * day that has lessons. The days come from bonus150Store, and each card passes the full list plus
 * its index to LessonRows, which picks out its own day.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appTheme, ms } from '@/theme';
import { bonus150Store } from '../Bonus150Store';
import { getEducationLessonItems } from '../days';
import { LessonRows } from './LessonRows';

/** All lessons, day by day. */
export const Bonus150Education = observer(function Bonus150Education() {
  const { days } = bonus150Store;
  if (days.length === 0) return null;
  // A day without lessons is skipped but the index still counts it, so the card at index 2 is
  // titled as day 3.
  return (
    <ScrollView
      contentContainerStyle={styles.strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.toEdges}
    >
      {days.map(
        (_, index) =>
          getEducationLessonItems(days, index).length > 0 && (
            <View key={index} style={styles.card}>
              <LessonRows dayIndex={index} days={days} />
            </View>
          ),
      )}
    </ScrollView>
  );
});

/**
 * The negative margin cancels the panel's side padding of ms(16) so that cards scroll up to the
 * screen edges; the strip's own padding lines the first card up again.
 */
const styles = StyleSheet.create({
  toEdges: { marginHorizontal: -ms(16) },
  strip: { gap: ms(12), paddingHorizontal: ms(16) },
  card: {
    width: ms(320),
    minHeight: ms(222),
    padding: ms(16),
    gap: ms(8),
    borderRadius: ms(16),
    backgroundColor: appTheme.color('gray300'),
  },
});
