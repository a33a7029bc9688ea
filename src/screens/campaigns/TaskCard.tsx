/*
 * Shows one campaign task with its rewards, instructions and current status, and lets the customer
 * act on it while it is open. The campaign's table, looked up by task type, supplies the texts,
 * the icon and the way the task is done; that way decides between a link field, a screenshot
 * upload and a plain button. The card owns the proof and the verification, while the actions part
 * merely edits the proof and reports the press. For copying and tokens the card opens another
 * place and then reloads the tasks and the campaign.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { LockedFields } from '@/components/inputs/LockedFields';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { InformationView } from '@/components/rows/InformationView';
import { viewHelpers } from '@/components/system/viewHelpers';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { openInStore } from '@/core/build/versionCheck';
import type { Load } from '@/core/loading/Load';
import { investorTab } from '@/core/navigation/copyTradingTabs';
import { navigateToTab, useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { log } from '@/platform/log';
import { settings } from '@/settings';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';
import { openLink } from '@/utils/urls';
import { Reward } from './blocks/Reward';
import type { CampaignProps } from './campaign';
import type { CampaignTask, CampaignTaskType } from './records';
import { UploadBlock } from './UploadBlock';
import { createVerification, type Proof } from './verification';

/**
 * The scroll view around the cards must carry this native ID, or focusing a link field cannot
 * bring its card into view.
 */
export const tasksScrollID = 'tasksScrollView';

interface TaskActionsProps extends TaskCardProps {
  isBusy: boolean;
  /**
   * A string for a link, an object for a screenshot, undefined for none. A link field that has
   * been emptied gives '', which also counts as no proof and disables the button.
   */
  proof?: Proof;
  setProof: (proof?: Proof) => void;
  onPress: () => void;
}

function TaskActions({ campaign, task, isBusy, proof, setProof, onPress }: TaskActionsProps) {
  const t = useAppTranslation();
  const { taskType } = task;
  const way = campaign.tasks[taskType as CampaignTaskType]?.way;
  // A type that the campaign's table does not know has no way, so the card offers no action,
  // though it still shows its texts through ruleOf.
  if (!way) return null;
  // The other ways have nothing to hand in, so their button is enabled from the start.
  const isProofNeeded = way === 'link' || way === 'screenshot';

  const showCard = async () => {
    // The keyboard comes up first.
    await delay(700);
    // The card's outer view uses the task type as its native ID. Two cards of the same type in one
    // list would make the target ambiguous.
    viewHelpers.scrollToChild({ scrollNativeID: tasksScrollID, childNativeID: taskType });
  };
  return (
    <>
      {isProofNeeded && (
        <LockedFields isSending={isBusy}>
          {way === 'screenshot' ? (
            <UploadBlock
              campaign={campaign}
              screenshot={typeof proof === 'object' ? proof : undefined}
              onSelect={setProof}
            />
          ) : (
            <PrimaryInput
              autoCapitalize="none"
              keyboardType="url"
              onChange={setProof}
              onFocus={showCard}
              placeholder={t('golden_may_link_to_post_placeholder')}
              startIcon={<IconView icon={campaign.linkIcon} size={ms(24)} />}
              value={typeof proof === 'string' ? proof : ''}
            />
          )}
        </LockedFields>
      )}
      <PrimaryButton
        size="small"
        type="secondary"
        accessibilityLabel={`${t(campaign.taskButtons[way])}: ${t(ruleOf(campaign, task).title)}`}
        disabled={isProofNeeded && !proof}
        isLoading={isBusy}
        title={t(campaign.taskButtons[way])}
        onPress={onPress}
      />
    </>
  );
}

interface TaskCardProps extends CampaignProps {
  task: CampaignTask;
  /**
   * The loader of the whole list, not just of this task; it is reloaded after an action and also
   * given to the verification.
   */
  tasks: Load<{ tasks: CampaignTask[] }>;
}

/**
 * Falls back to unknownTask, so a type missing from the table still gets a title, an icon and a
 * description instead of failing on undefined.
 */
const ruleOf = ({ tasks, unknownTask }: TaskCardProps['campaign'], { taskType }: CampaignTask) =>
  tasks[taskType as CampaignTaskType] ?? unknownTask;

/** One task: what it brings, how to do it, and what has become of its proof. */
export const TaskCard = observer(function TaskCard(props: TaskCardProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { campaign, task, tasks } = props;
  const { store, texts, hasCoins, ticketIcon } = campaign;
  const { taskType, status, ticketsCount, pointsCount, declineReason } = task;
  // Kept here and not in the actions part, because act has to read it for sending and clear it
  // afterwards.
  const [proof, setProof] = useState<Proof>();
  // The initializer runs once per mounted card, so the running state survives later renders.
  // Store, loader and task type are fixed at that moment, so a card must stay with one task type;
  // reusing it for another would verify the old one.
  const [verification] = useState(() => createVerification(store, tasks, taskType));

  useEffect(() => log('[TaskItemZeph.TaskItemZeph]', task), [task]);

  const { icon, title, description, way } = ruleOf(campaign, task);
  // Whoever reads this has installed the app.
  const isCompleted = taskType === 'PATT_VL_MOB_LOGIN' || status === 'STATUS_ACCEPTED';
  // Completion takes precedence: the app login task in STATUS_CHECK is shown as completed, not as
  // under review.
  const isUnderReview = !isCompleted && status === 'STATUS_CHECK';
  // Once closed, an unfinished task loses its actions, but a decline reason is still shown.
  const isClosed = store.includes('RAFFLE') || store.includes('ENDED');

  // Ways with a place to go open it and then fall through to the reload. Any other way ends in the
  // last branch, which sends the proof if there is one and returns without reloading here.
  const act = async () => {
    if (way === 'copying') navigateToTab(navigation, 'VuzeduvozTab', { tab: investorTab });
    else if (way === 'tokens') openLink(settings.zephStorePage);
    else {
      // The proof goes in as the second argument, and the callback in front empties the field.
      // Clearing it right after the press instead would lose the customer's entry if sending
      // failed.
      if (proof) await verification.perform(() => setProof(undefined), proof);
      return;
    }
    // Neither call is awaited: the task list and the campaign state load side by side, and the
    // card changes when their data does.
    tasks.load();
    store.fetch();
  };
  // The completed look wins over the closed one, so an accepted task stays green after the
  // campaign has ended. A declined task in an open campaign shows both its reason and the actions,
  // so another proof can be sent.
  return (
    <View
      nativeID={taskType}
      style={[styles.card, isCompleted ? styles.completed : isClosed && styles.closed]}
    >
      <View style={styles.header}>
        <IconView icon={icon} size={ms(40)} />
        <AppText role="heading" fontFamily="f16w500" style={styles.title}>
          {t(title)}
        </AppText>
      </View>
      <View style={styles.rewards}>
        <Reward count={ticketsCount} icon={ticketIcon} />
        {hasCoins && <Reward count={pointsCount} />}
      </View>
      <AppMarkdownText
        onLinkPress={way === 'screenshot' ? openInStore : openLink}
        text={t(description)}
        textAlign="auto"
        style={styles.description}
      />
      {!isCompleted && !isUnderReview && !isClosed && (
        <TaskActions
          {...props}
          isBusy={verification.isRunning}
          proof={proof}
          setProof={setProof}
          onPress={act}
        />
      )}
      {status === 'STATUS_DECLINED' && !!declineReason && (
        <AppText color="fireOpal600" fontFamily="f14w500" textAlign="center">
          {declineReason}
        </AppText>
      )}
      {isUnderReview && <InformationView type="info" icon="ic_info" text={t(texts.underReview)} />}
      {isCompleted && (
        <View style={styles.done}>
          <IconView icon="ic_check_circle" color={appTheme.colors.eucalyptus600} />
          <AppText color="eucalyptus600" fontFamily="f16w500">
            {t(texts.completed)}
          </AppText>
        </View>
      )}
    </View>
  );
});

/**
 * The completed line is as tall as a small primary button, so it takes up the height of the button
 * it replaces.
 */
const styles = StyleSheet.create({
  card: {
    gap: ms(12),
    padding: ms(16),
    borderWidth: 1,
    borderRadius: ms(8),
    borderColor: appTheme.colors.gray400,
  },
  completed: {
    borderColor: appTheme.colors.eucalyptus100,
    backgroundColor: appTheme.colors.eucalyptus100,
  },
  closed: { borderColor: appTheme.colors.gray300, backgroundColor: appTheme.colors.gray300 },
  header: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  title: { flex: 1 },
  description: { alignSelf: 'stretch' },
  rewards: { flexDirection: 'row', gap: ms(8) },
  done: {
    height: sizes.primaryButtonHeightSmall,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(8),
  },
});
