import { observer } from 'mobx-react-lite';
import { FailedView } from '@/components/loading/FailedView';
import type { AvailableBalance } from '../AvailableBalance';

/** Nothing can be withdrawn while nobody knows how much may be. */
export const AvailableBalanceFailure = observer(function AvailableBalanceFailure({
  available,
}: {
  available: AvailableBalance;
}) {
  return available.hasFailed ? <FailedView onRetry={available.fetch} /> : null;
});
