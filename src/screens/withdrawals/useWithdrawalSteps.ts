import { type HttpError, isUnanswered } from '@/core/api/apiErrors';
import { showErrorToast } from '@/core/api/refuse';
import { withStepUp } from '@/core/api/stepUp';
import { useAppNavigation } from '@/core/navigation/navigation';
import { tellWhoLeft } from '@/core/payments/tellWhoLeft';
import { translate } from '@/localization/i18n';
import type { WithdrawalOrder, WithdrawalSource, WithdrawOutcome } from './WithdrawalOrder';

interface Steps {
  /** The withdrawal is there. */
  onCreated: () => void;
  onRefused?: (refusal: HttpError) => void;
}

/** Creates a confirmed withdrawal, past the second factor and the e-mailed code where they are wanted. */
export function useWithdrawalSteps<Order extends WithdrawalSource>(
  withdrawal: WithdrawalOrder<Order>,
  { onCreated, onRefused = showErrorToast }: Steps,
) {
  const navigation = useAppNavigation();

  /** Whoever has left is asked for nothing more, but told what has become of it. */
  function tellOutcome(outcome: WithdrawOutcome) {
    // On a provider's page the money would only have been asked for.
    const hasMoved = outcome.type === 'success' && !withdrawal.created?.redirectUrl;
    if (hasMoved) tellWhoLeft('withdrawal', withdrawal.status);
    if (outcome.type === 'error' && outcome.refusal) showErrorToast(outcome.refusal);
    const wantsCode = outcome.type === 'otp' || outcome.type === '2fa';
    if (wantsCode) showErrorToast(translate('cancelOperationSuccess'));
  }

  async function createWithCode(code: string, isAwaited: () => boolean) {
    const outcome = await withdrawal.create(code);
    if (!isAwaited()) {
      tellOutcome(outcome);
      return undefined;
    }
    if (outcome.type === 'error' && outcome.refusal) {
      showErrorToast(outcome.refusal);
      // Of the code nothing is known.
      if (isUnanswered(outcome.refusal)) return undefined;
    }
    return outcome.type === 'success';
  }

  return () =>
    withStepUp(async () => {
      const outcome = await withdrawal.create();
      if (!navigation.isFocused()) {
        tellOutcome(outcome);
        return undefined;
      }
      if (outcome.type === 'success') onCreated();
      if (outcome.type === 'error' && outcome.refusal) onRefused(outcome.refusal);
      if (outcome.type === 'otp') {
        navigation.navigate('WithdrawOtpScreen', {
          resendAfterSec: outcome.resendAfterSec,
          checkIsValidCode: createWithCode,
          onRepeat: async (isAwaited) => (await createWithCode('', isAwaited)) === true,
          onSuccess: onCreated,
        });
      }
      return outcome;
    });
}
