/*
 * Renders a home card that advertises the contests and opens AllContestsScreen when pressed. It
 * loads nothing and holds no state, so it looks the same whatever contests there are.
 */
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { ContestHomeCard } from '../ContestHomeCard';

export function AllContestWidget() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <ContestHomeCard
      button={t('seeMore')}
      color="gray300"
      message={t('widgetDemoContestMessage')}
      onPress={() => navigation.navigate('AllContestsScreen')}
      picture="illustration_all_contests_widget"
      title={t('widgetDemoContestTitle')}
    />
  );
}
