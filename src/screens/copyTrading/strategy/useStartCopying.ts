import { useAppNavigation } from '@/core/navigation/navigation';
import { startCopyingIfAvailable } from '../copyingAvailability';
import type { StrategyDetailStore } from './StrategyDetailStore';

/** The press of each "Start copying" on a strategy's page. */
export function useStartCopying({ fullModel }: StrategyDetailStore) {
  const navigation = useAppNavigation();
  return () => {
    if (!fullModel) return;
    startCopyingIfAvailable(fullModel, () =>
      navigation.navigate('StartCopyingStepOneScreen', { item: fullModel }),
    );
  };
}
