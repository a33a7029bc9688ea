/*
 * Shows the tree's level and, on a press, either offers the upgrade or tells how many lots the
 * next level takes. The level comes from gameStore, the permission and the lots from the game info
 * in birthStore. The upgrade itself runs through gameStore, which receives onUpgrade as its
 * callback.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { emitter } from '@/core/navigation/emitter';
import { navigateToTab, useAppNavigation } from '@/core/navigation/navigation';
import { AppLocalImage, type LocalImageName } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { birthStore } from '../birthStore';
import { gameStore } from './gameStore';
import { Lively } from './Lively';

/**
 * At this level the card is only a picture: it has no press handler and its role is no longer that
 * of a button.
 */
const lastLevel = 3;

/**
 * Level 1 has no entry and falls back to 'levels_1', as does a level not listed here.
 */
const pictures: Partial<Record<number, LocalImageName>> = { 2: 'levels_2', 3: 'levels_3' };
const open: Partial<Record<number, LocalImageName>> = {
  1: 'level_1_can_upgrade_to_2',
  2: 'level_2_can_upgrade_to_3',
};

/** How far the tree has grown; a press lets it grow, or tells what that takes. */
export const LevelProgressView = observer(function LevelProgressView({
  onUpgrade,
}: {
  /** The tree has reached its next level. */
  onUpgrade: () => void;
}) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { treeLevel: level } = gameStore;
  const { canBeUpgraded, lotsToUpgrade = 0 } = birthStore.gameInfo?.christmasTree?.level ?? {};
  // Both must hold: the backend allows it and there is a picture for the step. Level 3 isn't a key
  // of open, so it is never open, whatever the backend says. At level 2 the picture is
  // 'level_2_can_upgrade_to_3' when open and 'levels_2' otherwise.
  const isOpen = canBeUpgraded && level in open;
  const picture = (isOpen && open[level]) || pictures[level] || 'levels_1';

  function press() {
    if (isOpen) {
      emitter.emit('showBottomSheetAlertData', {
        title: t('New level reached!'),
        message: t('Upgrade the Store and make your tree even more beautiful.'),
        buttons: [{ title: t('Upgrade'), onPress: () => gameStore.upgrading.perform(onUpgrade) }],
      });
      return;
    }
    // Called only from the alert's button, so a press on the card alone never leaves the screen.
    const toTrade = () =>
      navigateToTab(navigation, 'TradeTab', { screen: 'TraderChooseAccountScreen' });
    emitter.emit('showBottomSheetAlertData', {
      title: t('Your level', { level }),
      message: t('To access Level new level', { level: level + 1, lots: lotsToUpgrade }),
      buttons: [
        { title: t('trade'), onPress: toTrade },
        { title: t('cancel'), type: 'secondary' },
      ],
    });
  }

  return (
    <View style={styles.card}>
      <View>
        <AppText color="gray600">{t('level')}</AppText>
        <AppText fontFamily="f22w700">{t('tree_level', { level })}</AppText>
      </View>
      <AppTouchable
        aria-label={t(isOpen ? 'New level reached!' : 'Your level', { level })}
        onPress={level === lastLevel ? undefined : press}
        role={level === lastLevel ? 'img' : 'button'}
        style={styles.levels}
      >
        <Lively motion={isOpen ? 'pulse' : undefined}>
          <AppLocalImage height={66} icon={picture} width={153} />
        </Lively>
      </AppTouchable>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ms(88),
    paddingHorizontal: ms(16),
    borderRadius: ms(16),
    backgroundColor: appTheme.colors.backgroundContest,
  },
  levels: { flex: 1, height: '100%', alignItems: 'flex-end', justifyContent: 'center' },
});
