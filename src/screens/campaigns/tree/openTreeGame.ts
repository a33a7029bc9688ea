import type { AppNavigation } from '@/core/navigation/navigation';
import { birthStore } from '../birthStore';

/** Leads to the customer's tree, or to the choice of one. */
export async function openTreeGame(navigation: AppNavigation) {
  if (!(await birthStore.fetchGameInfo()) || !navigation.isFocused()) return;
  const { gameInfo } = birthStore;
  navigation.navigate(gameInfo?.isJoined ? 'NewYearGameMainScreen' : 'NewYearGameScreen');
}
