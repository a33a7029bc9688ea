import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Heading, Panel } from '@/components/cards/Panel';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { birthStore } from '../birthStore';
import { openTreeGame } from '../tree/openTreeGame';
import { CoinDot } from './Reward';

/** The customer's coins and, while the campaign runs, the way into the game that takes them. */
export const PointsBlock = observer(function PointsBlock() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { info, isLoadingGame } = birthStore;
  const isRunning = birthStore.includes([
    'STATE_ACTIVE_PARTICIPANT_PARTNER',
    'STATE_ACTIVE_PARTICIPANT_NOT_PARTNER',
  ]);
  const isWaiting = birthStore.includes(['STATE_RAFFLE_WAITING_PARTICIPANT']);
  if (!isRunning && !(isWaiting && info?.christmasTree)) return null;

  return (
    <Panel>
      <View style={styles.header}>
        <CoinDot size={ms(24)} />
        <Heading isAtStart title="Your points" />
      </View>
      <View>
        <AppText color="gray600" fontFamily="f12w400">
          {t('Points collected')}
        </AppText>
        <AppText fontFamily="f32w500">{info?.participant?.statistics?.points ?? 0}</AppText>
      </View>
      <AppText>
        {t(
          'Use points to get decorations for your tree. The more decorations you hang, the higher your chance to win a special prize!',
        )}
      </AppText>
      {isRunning && (
        <PrimaryButton
          size="small"
          type="secondary"
          title={t('Decorate your tree')}
          isLoading={isLoadingGame}
          onPress={() => openTreeGame(navigation)}
        />
      )}
    </Panel>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
});
