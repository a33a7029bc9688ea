import { runInAction } from 'mobx';

/** Keeps a store's progress flag up until the operation has ended, however it ends. */
export async function whileProcessing<Outcome>(
  store: { isProcessing: boolean },
  operation: () => Promise<Outcome>,
) {
  const show = (isProcessing: boolean) => runInAction(() => Object.assign(store, { isProcessing }));
  show(true);
  try {
    return await operation();
  } finally {
    show(false);
  }
}
