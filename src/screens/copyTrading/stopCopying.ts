import { isResponseError } from '@/core/api/apiErrors';
import { whileCovered } from '@/core/loading/whileCovered';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import type { CopySubscription } from './types';
import { vuzeduvozApi } from './vuzeduvozApi';

/**
 * Ends a copy and says how it went. True when what is shown of it may have changed: a refusal comes
 * to whoever has stopped it elsewhere, and without an answer it may have been done all the same.
 */
export async function stopCopying({ subscriptionID }: CopySubscription, isCloseOpenedPos: boolean) {
  const answer = await whileCovered(() =>
    whileSignedIn(vuzeduvozApi.stopCopying(subscriptionID, isCloseOpenedPos)),
  );
  if (!answer) return false;
  if (isResponseError(answer)) httpError(answer);
  else toastPresenter({ props: { title: translate('stopCopyingSuccess') } });
  return true;
}
