import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { isResponseError } from '@/core/api/apiErrors';
import { shareLinkToFacebook } from '@/core/links/shareLinkToFacebook';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation } from '@/core/navigation/navigation';
import { httpError } from '@/core/reporting/errors';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { useAppTranslation } from '@/localization/i18n';
import { log } from '@/platform/log';
import { takeViewPicture } from '@/platform/viewPicture';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';
import { birthApi } from '../birthApi';
import { birthStore } from '../birthStore';
import type { CampaignState } from '../campaignState';
import type { ChristmasTree } from '../records';
import { MyTreeDraggableView } from './MyTreeDraggableView';
import { openTreeGame } from './openTreeGame';

const decorating: CampaignState[] = [
  'STATE_ACTIVE_PARTICIPANT_NOT_PARTNER',
  'STATE_ACTIVE_PARTICIPANT_PARTNER',
];

const showing: CampaignState[] = [
  ...decorating,
  'STATE_RAFFLE_ONLINE_PARTICIPANT',
  'STATE_ENDED_WINNER_NOT_PARTNER',
  'STATE_ENDED_WINNER_PARTNER',
];

/** The pictures on the tree come within this time. */
const drawingMs = 1000;

const treeSize = () => {
  const width = sizes.screenWidth - ms(32);
  return { width, height: (width * 1230) / 957 };
};

interface OwnTreeProps {
  tree: ChristmasTree;
  isAlive?: boolean;
}

const OwnTree = ({ tree, isAlive }: OwnTreeProps) => (
  <MyTreeDraggableView
    disabledDrag
    isAlive={isAlive}
    level={tree.level || 1}
    tree={tree}
    type={tree.type}
    {...treeSize()}
  />
);

/** The customer's tree on the page of the contest, with the way into the game. */
export const TreeBlock = observer(function TreeBlock() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const frame = useRef<View>(null);
  const [isDrawn, setDrawn] = useState(false);
  const { isBusy: isSharing, run } = useBusy();
  const { info, isLoadingGame } = birthStore;
  const tree = info?.christmasTree;
  const isWaiting = birthStore.includes(['STATE_RAFFLE_WAITING_PARTICIPANT']);
  if (!birthStore.includes(showing) && !(isWaiting && tree)) return null;
  const chosen = tree && tree.type !== 'PACTT_INVALID' ? tree : undefined;

  async function takePicture() {
    setDrawn(true);
    try {
      await delay(drawingMs);
      return frame.current ? await takeViewPicture(frame, 'jpg') : undefined;
    } catch (error) {
      log('[TreeBlock]', error);
      return undefined;
    } finally {
      setDrawn(false);
    }
  }

  async function share() {
    const picture = await takePicture();
    if (!picture) return;
    const answer = await birthApi.shareTree(picture);
    if (isResponseError(answer)) httpError(answer);
    else await shareLinkToFacebook(answer.data.shareURL);
  }

  return (
    <View>
      <AppText accessibilityRole="header" fontFamily="f22w500" textAlign="center">
        {t('Your Christmas tree')}
      </AppText>
      {!birthStore.includes('ENDED') && (
        <AppText color="gray600" fontFamily="f16w400" style={styles.subtitle} textAlign="center">
          {t('Decorate your Christmas tree to win a special prize')}
        </AppText>
      )}
      <View style={[styles.tree, treeSize()]}>
        {chosen ? (
          <OwnTree isAlive tree={chosen} />
        ) : (
          <AppLocalImage icon="trees_frame" style={styles.picture} {...treeSize()} />
        )}
      </View>
      <View style={styles.buttons}>
        {birthStore.includes(decorating) && (
          <PrimaryButton
            isLoading={isLoadingGame}
            onPress={() => openTreeGame(navigation)}
            style={styles.button}
            title={t('Decorate')}
          />
        )}
        {tree && (
          <PrimaryButton
            doNotTintIcon
            isLoading={isLoadingGame || isSharing}
            onPress={() => run(share)}
            startIcon="ic_facebook"
            style={styles.button}
            title={t('Share on Facebook')}
            type="secondary"
          />
        )}
      </View>
      {isDrawn && chosen && (
        <View ref={frame} aria-hidden collapsable={false} style={styles.frame}>
          <View style={treeSize()}>
            <OwnTree tree={chosen} />
          </View>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  subtitle: { marginTop: ms(8) },
  tree: { marginTop: ms(24), alignSelf: 'center' },
  picture: { borderRadius: ms(16) },
  buttons: { flexDirection: 'row', gap: ms(12), marginTop: ms(16) },
  button: { flex: 1 },
  // As wide as a shared link's preview, and out of sight.
  frame: {
    position: 'absolute',
    left: -9999,
    top: 0,
    width: 1200,
    height: 630,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appTheme.colors.white,
  },
});
