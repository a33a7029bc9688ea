/*
 * Opens the shared tasks screen for the goldenMay campaign, on a route without parameters.
 */
import { goldenMay } from './goldenMay';
import { TasksScreen } from './TasksScreen';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    GoldenMayTasksScreen: undefined;
  }
}

export const GoldenMayTasksScreen = () => <TasksScreen campaign={goldenMay} />;
