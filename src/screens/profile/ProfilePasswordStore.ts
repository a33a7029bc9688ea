import { makeAutoObservable, runInAction } from 'mobx';
import { api } from '@/core/api/Api';
import { apiErrors, apiErrorText, isResponseError } from '@/core/api/apiErrors';
import { isStepUpDemand } from '@/core/api/stepUp';
import { generatePass } from '@/core/auth/generatePass';
import { whileProcessing } from '@/core/auth/whileProcessing';
import { appState } from '@/core/session/appState';
import { whileSignedIn } from '@/core/session/signOut';
import { isValidatesValid, noRulesMet, passwordRules } from '@/utils/validators';

/** The password change of a signed-in customer. */
export class ProfilePasswordStore {
  password = '';
  passwordError: string | undefined = undefined;
  passwordValidates = noRulesMet;
  isProcessing = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isValidPassword() {
    return isValidatesValid(this.passwordValidates);
  }

  setPassword(text = '') {
    this.passwordError = undefined;
    this.password = text.trim();
    this.passwordValidates = passwordRules(text);
  }

  generatePassword() {
    this.setPassword(generatePass());
  }

  /** "2fa": the backend wants a second factor before it does this, to the same password. */
  changePassword(password = this.password) {
    return whileProcessing(this, async (): Promise<'success' | '2fa' | 'error'> => {
      const answer = await whileSignedIn(api.changeUserPassword(password, 'PROFILE'));
      if (!answer) return 'error';
      if (isStepUpDemand(answer)) return '2fa';
      if (isResponseError(answer)) {
        runInAction(() => {
          this.passwordError = apiErrors(answer).password ?? apiErrorText(answer);
        });
        return 'error';
      }
      appState.setPassword(password);
      return 'success';
    });
  }
}
