/*
 * Provides the header of the game's screens: a logo in the middle and the coins on the right,
 * which explain themselves when pressed. The coins come from the campaign info in birthStore, the
 * tree from its separate game info, so the header fetches whichever is absent when it mounts.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { emitter } from '@/core/navigation/emitter';
import { useArrival } from '@/core/navigation/useArrival';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { birthStore } from '../birthStore';
import { useCountedUp } from './useCountedUp';

/** In the middle of every header of the game. */
export const HeaderLogo = () => (
  <View style={styles.logo}>
    <AppLocalImage icon="header_logo" scale={3} />
  </View>
);

/** How many coins there are to spend. */
export const HeaderCoinsCount = observer(function HeaderCoinsCount() {
  const t = useAppTranslation();
  // Shows 0 while the info is still loading, and also when the customer hasn't joined or the
  // backend left the count out.
  const points = birthStore.info?.participant?.statistics?.points ?? 0;
  // Only the visible number is animated; the label for screen readers gets the final one at once.
  const shown = useCountedUp(points);
  const explain = () =>
    emitter.emit('showBottomSheetAlertData', {
      title: t('My points'),
      message: t('Points are awarded for trading or completing special tasks.'),
      buttons: [{ title: t('close') }],
    });
  return (
    <AppTouchable
      aria-label={`${t('My points')}: ${points}`}
      hitSlop={ms(8)}
      onPress={explain}
      style={styles.coins}
    >
      <AppText fontFamily="f14w500" style={styles.count}>
        {shown}
      </AppText>
      <AppLocalImage icon="ic_coin" size={ms(18)} />
    </AppTouchable>
  );
});

/** The header of the game's screens. Whoever comes from elsewhere finds the game loaded, too. */
export function GameHeader() {
  useEffect(() => {
    // The loading check keeps a second request from starting while another screen's is under way.
    // The empty dependency list limits this to the mount; later arrivals are left to lookAgain.
    if (!birthStore.gameInfo && !birthStore.isLoadingGame) birthStore.fetchGameInfo();
    if (!birthStore.info) birthStore.fetch();
  }, []);
  useArrival(birthStore.lookAgain);
  return <AppNavigationHeader right={() => <HeaderCoinsCount />} title={<HeaderLogo />} />;
}

const styles = StyleSheet.create({
  logo: { alignItems: 'center', pointerEvents: 'none' },
  coins: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(4),
    height: ms(32),
    paddingStart: ms(12),
    paddingEnd: ms(8),
    borderRadius: ms(16),
    backgroundColor: appTheme.colors.primary100,
  },
  count: { fontVariant: ['tabular-nums'] },
});
