import { Operation } from '@/core/loading/Operation';
import { whileCovered } from '@/core/loading/whileCovered';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import type { CopySubscription } from './types';
import { vuzeduvozApi } from './vuzeduvozApi';

interface Copies {
  refresh: () => Promise<unknown>;
  /** Those that run, as far as it is known. */
  running: () => CopySubscription[];
}

interface Stop {
  subscriptionID: string;
  isCloseOpenedPos: boolean;
}

/** Makes what ends one of a store's copies and says how it went. */
export function createStopCopying({ refresh, running }: Copies) {
  const stopping = new Operation<unknown, [Stop]>({
    send: (headers, { subscriptionID, isCloseOpenedPos }) =>
      vuzeduvozApi.stopCopying(subscriptionID, isCloseOpenedPos, headers),
    refresh: async (answer) => {
      const refreshed = refresh();
      // Whoever has an answer need not wait for the copies.
      if (answer === undefined) await refreshed;
    },
    isDone: ({ subscriptionID }) =>
      !running().some((copy) => copy.subscriptionID === subscriptionID),
  });
  return (copy: CopySubscription, isCloseOpenedPos: boolean) => {
    const finish = () => toastPresenter({ props: { title: translate('stopCopyingSuccess') } });
    const { subscriptionID } = copy;
    return whileCovered(() => stopping.perform(finish, { subscriptionID, isCloseOpenedPos }));
  };
}
