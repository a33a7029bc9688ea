import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { bannerStore } from '@/core/banners/bannerStore';
import { getRamadanLabel } from '@/core/links/campaignLabels';
import { useAppNavigation } from '@/core/navigation/navigation';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { isRtlLayout } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { ramadanStore } from './ramadanStore';

function screenFor(banner?: string) {
  if (banner === 'dashboard.promoRamadan2026Started') return 'RamadanJoinScreen';
  if (banner !== 'dashboard.promoRamadan2026Ended') return undefined;
  return ramadanStore.model?.promo.status === 'RESULTS'
    ? 'RamadanFinalStageScreen'
    : 'RamadanHallOfFrameScreen';
}

/** Leads to the campaign; a link that came before its data goes on from here. */
export const RamadanHomeWidget = observer(function RamadanHomeWidget() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { model } = ramadanStore;
  const screen = screenFor(bannerStore.ramadanBanner);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new record may bring a link on
  useEffect(() => {
    if (model && getRamadanLabel() && screen) navigation.navigate(screen);
  }, [model, screen, navigation]);

  if (!model || !screen) return null;
  const isStarted = screen === 'RamadanJoinScreen';
  return (
    <AppTouchable onPress={() => navigation.navigate(screen)} style={styles.card}>
      <LinearGradient
        colors={isStarted ? ['#042629', '#147577'] : ['#E6F5EF', '#509C96']}
        end={{ x: 1, y: 0 }}
        start={{ x: 0, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <AppLocalImage
        icon={isStarted ? 'ramanad_widget_1' : 'ramanad_widget_2'}
        scale={3}
        style={[styles.picture, isRtlLayout() && styles.mirrored]}
      />
      <AppText color={isStarted ? 'white' : 'textPrimary'} fontFamily="f16w500">
        {t(isStarted ? 'ramadanWidgetTitle' : 'ramadanWidgetEndedTitle')}
      </AppText>
    </AppTouchable>
  );
});

const styles = StyleSheet.create({
  card: {
    height: ms(70),
    justifyContent: 'center',
    marginHorizontal: ms(16),
    paddingHorizontal: ms(16),
    borderRadius: ms(12),
    overflow: 'hidden',
  },
  picture: { position: 'absolute', end: 0, bottom: 0 },
  // What it shows stands at its right.
  mirrored: { transform: [{ scaleX: -1 }] },
});
