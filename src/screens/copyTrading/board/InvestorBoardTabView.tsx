/*
 * Loads the board's info on arrival and then shows one of two boards. Both get the same props, so
 * the choice between them is a matter of the component alone.
 */
import { observer } from 'mobx-react-lite';
import { LoadView } from '@/components/loading/LoadView';
import { useArrival } from '@/core/navigation/useArrival';
import type { InvestorBoardStore } from './InvestorBoardStore';
import { MyCopiesView } from './MyCopiesView';
import { TopStrategiesBlockView } from './TopStrategiesBlockView';

interface InvestorBoardTabViewProps {
  store: InvestorBoardStore;
  onAllStrategiesOpen: () => void;
}

/** The customer's copies; to newcomers, what copying is and whom to begin with. */
export const InvestorBoardTabView = observer(function InvestorBoardTabView({
  store,
  onAllStrategiesOpen,
}: InvestorBoardTabViewProps) {
  useArrival(store.fetchInfo);
  // Top strategies present means the newcomers' board; an empty list means the customer's own
  // copies. Reading the list in the observer's own render makes the board switch when the list
  // changes.
  const Board = store.topStrategies.length > 0 ? TopStrategiesBlockView : MyCopiesView;
  return (
    <LoadView load={store.info}>
      {() => <Board store={store} onAllStrategiesOpen={onAllStrategiesOpen} />}
    </LoadView>
  );
});
