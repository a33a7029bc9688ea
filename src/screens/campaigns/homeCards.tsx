import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { WidePicture } from '@/components/pictures/WidePicture';
import { bannerStore } from '@/core/banners/bannerStore';
import type { HomeWidget } from '@/core/home/places';
import { useAppNavigation } from '@/core/navigation/navigation';
import { type IconName, IconView } from '@/icons/IconView';
import { isRtlLayout } from '@/localization/direction';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';

interface CardLook {
  title: TranslationKey;
  ground: string;
  /** Across the whole card. */
  backdrop: IconName;
  /** At the end of the card. */
  picture?: IconName;
  /** The picture takes half of the card. */
  isPictureWide?: boolean;
}

const frosty = { ground: '#F4F2FF', backdrop: 'local_new_year_banner' } as const;

/** By the banner that announces the campaign. */
const looks: Partial<Record<string, CardLook>> = {
  'dashboard.newYear2026Active': {
    ...frosty,
    title: 'birthday_home_widget_title_2',
    picture: 'home_widget_raffle',
  },
  'dashboard.newYear2026Ended': {
    ...frosty,
    title: 'birthday_home_ended',
    picture: 'ended',
    isPictureWide: true,
  },
  'dashboard.newYear2026Results': {
    ...frosty,
    title: 'birthday_home_results',
    picture: 'results',
    isPictureWide: true,
  },
  'dashboard.anniversary2026Active': {
    title: 'golden_may_home_widget_title',
    ground: '#FFE480',
    backdrop: 'local_golden_may_active',
  },
  'dashboard.anniversary2026Ended': {
    title: 'golden_may_raffle',
    ground: '#D4E3FF',
    backdrop: 'local_golden_may_raffle',
  },
  'dashboard.anniversary2026Results': {
    title: 'golden_may_home_results',
    ground: '#FFE480',
    backdrop: 'local_golden_may_result',
  },
};

interface CampaignHomeCardProps {
  banner?: string;
  screen: 'BirthdayContestScreen' | 'GoldenMayScreen';
}

/** Says where a campaign stands, and opens it. */
export function CampaignHomeCard({ banner = '', screen }: CampaignHomeCardProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const look = looks[banner];
  if (!look) return null;
  const { title, ground, backdrop, picture, isPictureWide } = look;
  return (
    <AppTouchable
      onPress={() => navigation.navigate(screen)}
      style={[styles.card, { width: sizes.screenWidth - ms(32), backgroundColor: ground }]}
    >
      <WidePicture icon={backdrop} />
      {picture && (
        <IconView
          icon={picture}
          scale={3}
          style={[styles.picture, isRtlLayout() && styles.mirrored]}
        />
      )}
      <View style={isPictureWide ? styles.shortTitle : styles.title}>
        <AppText fontFamily="f16w500">{t(title)}</AppText>
      </View>
    </AppTouchable>
  );
}

const HomeBirthdayWidget = observer(function HomeBirthdayWidget() {
  const { birthdayBanner } = bannerStore;
  return <CampaignHomeCard banner={birthdayBanner?.name} screen="BirthdayContestScreen" />;
});

const GoldenMayHomeWidget = observer(function GoldenMayHomeWidget() {
  const { goldenMayBanner } = bannerStore;
  return <CampaignHomeCard banner={goldenMayBanner?.name} screen="GoldenMayScreen" />;
});

export const birthdayWidget = (): HomeWidget => ({
  render: () => <HomeBirthdayWidget />,
  isPresent: () => bannerStore.birthdayBanner !== undefined,
});

export const goldenMayWidget = (): HomeWidget => ({
  render: () => <GoldenMayHomeWidget />,
  isPresent: () => bannerStore.goldenMayBanner !== undefined,
});

const styles = StyleSheet.create({
  card: {
    minHeight: ms(70),
    alignSelf: 'center',
    justifyContent: 'center',
    paddingVertical: ms(8),
    borderRadius: ms(8),
    overflow: 'hidden',
  },
  picture: { position: 'absolute', bottom: 0, end: 0 },
  // What it shows stands at its right.
  mirrored: { transform: [{ scaleX: -1 }] },
  title: { width: '70%', paddingStart: ms(16) },
  shortTitle: { width: '56%', paddingStart: ms(16) },
});
