/*
 * Asks the customer before a copy or draft is changed, and hands the decision to the board's
 * store. The sheets are opened by emitting events, so these functions work outside of components
 * and return before anything is chosen.
 */
import { emitter } from '@/core/navigation/emitter';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import type { CopySubscription, SubscriptionDraft } from '../types';
import { EditProportionSheetView } from '../views/EditProportionSheetView';
import type { InvestorBoardStore } from './InvestorBoardStore';

/** Asks whether to stop, then what becomes of the open orders. */
export function askToStopCopying(store: InvestorBoardStore, copy: CopySubscription) {
  // Runs from the first sheet's destructive button, so the second question appears after a yes.
  // Cancel has no handler and ends the matter there.
  const askAboutOrders = () =>
    emitter.emit('showBottomSheetAlertData', {
      title: translate('stopCopying'),
      message: translate('stop_copying_question_2'),
      buttons: [
        {
          title: translate('stop_copying_question_2_close_auto'),
          type: 'secondary',
          // The flag decides about the open orders: true closes them with the copy, false leaves
          // them open.
          onPress: () => store.stopCopying(copy, true),
        },
        {
          title: translate('stop_copying_question_2_leave_open'),
          onPress: () => store.stopCopying(copy, false),
        },
      ],
    });
  emitter.emit('showBottomSheetAlertData', {
    title: translate('stopCopying'),
    message: translate('stopCopyingConfirmationMessage'),
    buttons: [
      { title: translate('cancel'), type: 'secondary' },
      { title: translate('stopCopying'), type: 'destructive', onPress: askAboutOrders },
    ],
  });
}

export function editProportion(store: InvestorBoardStore, copy: CopySubscription) {
  // The result goes back to the sheet as well, so that it can react to a failure. The message of
  // success comes from here and therefore appears even if the sheet was swiped away during the
  // save.
  async function save(value: number) {
    const isSaved = await store.updateProportion(copy, value);
    if (isSaved) toastPresenter({ props: { title: translate('proportion_changed') } });
    return isSaved;
  }
  emitter.emit('showBottomSheet', {
    view: (
      <EditProportionSheetView
        item={copy}
        onConfirm={save}
        onHide={() => emitter.emit('hidePresentedBottomSheet')}
      />
    ),
    title: translate('editProportion'),
    enablePanDownToClose: true,
  });
}

export function askToDeleteDraft(store: InvestorBoardStore, draft: SubscriptionDraft) {
  emitter.emit('showBottomSheetAlertData', {
    title: translate('delete_draft'),
    message: translate('delete_draft_confirmation'),
    buttons: [
      { title: translate('cancel'), type: 'secondary' },
      {
        title: translate('delete'),
        type: 'destructive',
        // The store is not touched before this press.
        onPress: () => store.deleteDraft(draft),
      },
    ],
  });
}
