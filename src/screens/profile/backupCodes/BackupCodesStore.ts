import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { isResponseError, isUnanswered } from '@/core/api/apiErrors';
import { isStepUpDemand } from '@/core/api/stepUp';
import { twofaApi } from '@/core/auth/twofaApi';
import { whileProcessing } from '@/core/auth/whileProcessing';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';

/** The backup codes, from their generation until the screen closes: nobody tells them again. */
export class BackupCodesStore {
  recoveryCodes?: string[] = undefined;
  isProcessing = false;

  constructor() {
    makeAutoObservable(this, { recoveryCodes: observableRef }, { autoBind: true });
  }

  /** For `withStepUp`. The former codes stop working once the backend has new ones. */
  generate() {
    return whileProcessing(this, async () => {
      const answer = await whileSignedIn(twofaApi.updateRecoveryCodesTwoFA());
      if (!answer) return undefined;
      const isFailed = isResponseError(answer);
      runInAction(() => {
        if (!isFailed) this.recoveryCodes = answer.data.recoveryCodes;
        // After a lost answer those on screen may be the former ones.
        else if (isUnanswered(answer)) this.recoveryCodes = undefined;
      });
      if (isFailed && !isStepUpDemand(answer)) httpError(answer);
      return answer;
    });
  }
}
