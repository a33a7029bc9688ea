/*
 * Opens the shared tasks screen for the newYear campaign, on a route without parameters.
 */
import { newYear } from './newYear';
import { TasksScreen } from './TasksScreen';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    BirthTasksScreen: undefined;
  }
}

export const BirthTasksScreen = () => <TasksScreen campaign={newYear} />;
