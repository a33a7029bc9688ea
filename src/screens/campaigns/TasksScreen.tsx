import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { LoadView } from '@/components/loading/LoadView';
import { Load } from '@/core/loading/Load';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { log } from '@/platform/log';
import { AppText, appTheme, ms, sizes } from '@/theme';
import type { Campaign, CampaignProps } from './campaign';
import type { CampaignTask } from './records';
import { TaskCard, tasksScrollID } from './TaskCard';

/** One task may stand before all others, once. */
function inOrder({ firstTask }: Campaign, tasks: CampaignTask[]) {
  const first = tasks.find(({ taskType }) => taskType === firstTask);
  const others = tasks.filter(({ taskType }) => taskType !== firstTask);
  return first ? [first, ...others] : others;
}

interface TaskListProps extends CampaignProps {
  load: Load<{ tasks: CampaignTask[] }>;
  tasks: CampaignTask[];
}

function TaskList({ campaign, load, tasks }: TaskListProps) {
  const t = useAppTranslation();
  const { texts, tasksScreen } = campaign;
  useEffect(() => log(`[${tasksScreen}.]`, tasks), [tasks, tasksScreen]);

  const isAllDone = tasks.length > 0 && tasks.every(({ status }) => status === 'STATUS_ACCEPTED');
  return (
    <ScrollView
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
      nativeID={tasksScrollID}
      showsVerticalScrollIndicator={false}
    >
      {isAllDone ? (
        <View style={styles.allDone}>
          <AppText color="white" fontFamily="f14w500" textAlign="center">
            {t(texts.allTasksDone)}
          </AppText>
        </View>
      ) : (
        <AppText color="gray600" textAlign="center" style={styles.about}>
          {t(texts.tasksAbout)}
        </AppText>
      )}
      {inOrder(campaign, tasks).map((task) => (
        <TaskCard key={task.taskType} campaign={campaign} tasks={load} task={task} />
      ))}
      <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} />
    </ScrollView>
  );
}

/** What else brings tickets, and how far each task is. */
export function TasksScreen({ campaign }: CampaignProps) {
  const t = useAppTranslation();
  const { store, texts } = campaign;
  const [load] = useState(() => new Load(store.api.tasks, { isQuiet: true }));
  useArrival(load.lookAgain);
  useArrival(store.lookAgain);

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t(texts.yourTasks)} titleAlign="center" />
      <LoadView load={load}>
        {({ tasks = [] }) => <TaskList campaign={campaign} load={load} tasks={tasks} />}
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: ms(10), paddingHorizontal: ms(16), paddingBottom: ms(16) },
  about: { marginBottom: ms(6) },
  allDone: {
    minHeight: ms(48),
    justifyContent: 'center',
    padding: ms(12),
    borderRadius: ms(8),
    backgroundColor: appTheme.colors.eucalyptus600,
  },
});
