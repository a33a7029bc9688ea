import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { AppLocalImage, LocalImageSizes } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes, useScreenWidth } from '@/theme';
import { Bonus150Awaited } from '../Bonus150Awaited';
import { bonus150Store } from '../Bonus150Store';
import { getEducationLessonItems } from '../days';
import { LessonBlockView } from './LessonBlocks';
import { findLesson, type Lesson } from './lessons';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    /** Both are places, from 0. */
    Bonus150EducationScreen: { dayIndex: number; lessonIndex?: number };
  }
}

function Cover({ icon }: { icon: NonNullable<Lesson['cover']> }) {
  const width = useScreenWidth();
  const { width: pixels = 1, height: pixelsHigh = 1 } = LocalImageSizes[icon] ?? {};
  return <AppLocalImage height={(width * pixelsHigh) / pixels} icon={icon} width={width} />;
}

/** A lesson, page by page. */
function LessonPages({ lesson, onNextLesson }: { lesson: Lesson; onNextLesson: () => void }) {
  const t = useAppTranslation();
  const [page, setPage] = useState(0);
  const { pages, cover, startTitle = lesson.endTitle, endTitle } = lesson;
  const isFirst = page === 0;
  const isLast = page === pages.length - 1;
  const next = isLast ? endTitle : isFirst ? startTitle : 'bonus150_lesson_nav_next';
  return (
    <>
      {/* Each page begins at its top. */}
      <ScrollView key={page} showsVerticalScrollIndicator={false}>
        {isFirst && cover && <Cover icon={cover} />}
        <View style={styles.column}>
          {pages[page]?.map((block, index) => (
            <LessonBlockView block={block} key={index} />
          ))}
        </View>
      </ScrollView>
      <View style={styles.bar}>
        {!isFirst && (
          <PrimaryButton
            onPress={() => setPage(page - 1)}
            style={styles.button}
            title={t('bonus150_lesson_nav_back')}
            type="secondary"
          />
        )}
        <PrimaryButton
          onPress={isLast ? onNextLesson : () => setPage(page + 1)}
          style={styles.button}
          title={t(next)}
        />
      </View>
    </>
  );
}

/** The lessons of one day of the challenge, one after the other. */
export const Bonus150EducationScreen = observer(function Bonus150EducationScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { dayIndex, lessonIndex = 0 } = useRouteParams<'Bonus150EducationScreen'>();
  const [wanted, setWanted] = useState(Math.max(lessonIndex, 0));

  if (!bonus150Store.model) return <Bonus150Awaited />;
  const items = getEducationLessonItems(bonus150Store.days, dayIndex);
  const position = Math.max(Math.min(wanted, items.length - 1), 0);
  const item = items[position];
  const lesson = item && findLesson(item);

  function showNextLesson() {
    if (position < items.length - 1) setWanted(position + 1);
    else navigation.goBack();
  }

  const day = t('datId', { number: dayIndex + 1 });
  const lessonNumber = t('bonus150LessonNumber', { number: position + 1 });
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={item ? `${day}${t('colon')}${lessonNumber}` : day}
        titleAlign="left"
      />
      {lesson && <LessonPages key={position} lesson={lesson} onNextLesson={showNextLesson} />}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { padding: ms(16), paddingBottom: ms(32), gap: ms(16) },
  bar: {
    flexDirection: 'row',
    gap: ms(12),
    paddingTop: ms(12),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom || ms(16),
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
  button: { flex: 1 },
});
