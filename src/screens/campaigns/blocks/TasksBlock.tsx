/*
 * Shows the customer's progress with the campaign's tasks: what can still be earned, a counter
 * with the icons of the tasks, a bar, and a button to the campaign's own task screen. All numbers
 * come from the participant's statistics in the store, and without them nothing is drawn. When
 * every task is done, a text takes the place of the rewards.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { Heading, Panel } from '@/components/cards/Panel';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { CampaignProps } from '../campaign';
import { Reward } from './Reward';

function TaskIcons({ campaign, taskTypes }: CampaignProps & { taskTypes: string[] }) {
  // The order is that of the campaign's taskIcons, not of taskTypes, and a task without an entry
  // there gets no icon. Since the index is counted after the filter, the first icon shown has no
  // overlap.
  const icons = campaign.taskIcons.filter(([task]) => taskTypes.includes(task));
  return (
    <View style={styles.icons}>
      {icons.map(([task, icon], index) => (
        <IconView key={task} icon={icon} scale={3} style={index > 0 && styles.overlapping} />
      ))}
    </View>
  );
}

/** How far the customer is with the tasks. */
export const TasksBlock = observer(function TasksBlock({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store, texts, hasCoins, ticketIcon } = campaign;
  const tasks = store.info?.participant?.statistics?.tasks;
  if (!tasks) return null;

  // The defaults stand in for missing fields, so the counter and the bar still have numbers to
  // work with.
  const { taskTypes = [], completedTasksCount: count = 0 } = tasks;
  const total = taskTypes.length;
  const isDone = count === total;
  // Kept between 0 and 1, because it becomes the width of the bar: 3 of 4 gives 0.75 and so 75%,
  // while 5 of 4 stays at 100%. A total of 0 would make the division NaN or Infinity, so the bar
  // is then empty.
  const part = total > 0 ? Math.min(Math.max(count / total, 0), 1) : 0;
  return (
    <Panel style={styles.panel}>
      <Heading isAtStart title={texts.yourTasks} />
      {isDone ? (
        <AppText fontFamily="f16w400">{t(texts.allTasksCompleted)}</AppText>
      ) : (
        <View style={styles.rewards}>
          <AppText fontFamily="f16w400">{t(texts.youCanGet)}</AppText>
          <Reward count={tasks.ticketsToEarnCount} icon={ticketIcon} />
          {hasCoins && (
            <>
              <AppText fontFamily="f16w400">and</AppText>
              <Reward count={tasks.pointsToEarnCount} />
            </>
          )}
          <AppText fontFamily="f16w400">{t(texts.byCompletingTasks)}</AppText>
        </View>
      )}
      <View style={styles.progress}>
        <View style={styles.counter}>
          <AppText fontFamily="f16w500">
            {`${isDone ? '🎉 ' : ''}${t(texts.tasksCompleted, { count, total })}`}
          </AppText>
          <TaskIcons campaign={campaign} taskTypes={taskTypes} />
        </View>
        <View style={styles.bar}>
          <View style={[styles.fill, { width: `${part * 100}%` }]} />
        </View>
      </View>
      <PrimaryButton
        size="small"
        type="secondary"
        title={t(texts.seeAllTasks)}
        onPress={() => navigation.navigate(campaign.tasksScreen)}
      />
    </Panel>
  );
});

/**
 * The negative marginStart pulls each later icon 12 over the one before it, on the correct side in
 * both layout directions. The bar clips its fill, so a very short fill keeps within the rounded
 * end.
 */
const styles = StyleSheet.create({
  panel: { gap: ms(16) },
  rewards: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ms(6) },
  progress: { gap: ms(12) },
  counter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  icons: { flexDirection: 'row' },
  overlapping: { marginStart: ms(-12) },
  bar: {
    height: ms(16),
    borderRadius: ms(8),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.gray400,
  },
  fill: { height: '100%', borderRadius: ms(8), backgroundColor: appTheme.colors.eucalyptus500 },
});
