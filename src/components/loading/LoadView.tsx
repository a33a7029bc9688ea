import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Load } from '@/core/loading/Load';
import { FailedView } from './FailedView';
import { LoadingView } from './LoadingView';

interface LoadViewProps<Data> {
  load: Pick<Load<Data>, 'data' | 'failure' | 'load'>;
  /** "Try again", where it is not just the load itself. */
  onRetry?: () => void;
  /** Draws what came. Reads of stores in it are not observed: give it a component of its own. */
  children: (data: Data) => ReactNode;
}

/** Draws a load in each of its states. What came once stays through a refresh and its failure. */
export const LoadView = observer(function LoadView<Data>({
  load,
  onRetry = () => load.load(),
  children,
}: LoadViewProps<Data>) {
  if (load.data !== undefined) return children(load.data);
  return load.failure ? <FailedView onRetry={onRetry} /> : <LoadingView />;
}) as <Data>(props: LoadViewProps<Data>) => ReactNode;
