import { isResponseError } from '@/core/api/apiErrors';
import { emitter } from '@/core/navigation/emitter';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import type { StrategyFullModel } from './types';
import { vuzeduvozApi } from './vuzeduvozApi';

type Balance = Partial<Pick<StrategyFullModel, 'balance'>>;

const leastBalance = 0.1;

/** A strategy whose own account is as good as empty takes no new investors. */
export const isStrategyCopyingAvailable = ({ balance }: Balance) =>
  !(Number(balance) <= leastBalance);

export function showCopyingUnavailableSheet() {
  emitter.emit('showBottomSheetAlertData', {
    title: translate('copyingUnavailableLowBalanceTitle'),
    message: translate('copyingUnavailableLowBalanceMessage'),
    buttons: [{ title: translate('profileGotIt') }],
  });
}

/** Runs the action, or says why the strategy can't be copied. */
export function startCopyingIfAvailable(strategy: Balance, action: () => void) {
  if (isStrategyCopyingAvailable(strategy)) action();
  else showCopyingUnavailableSheet();
}

/** The same question for a strategy that has to be asked for first. */
export async function checkStrategyCopyingAvailable(strategyID: string) {
  const answer = await whileSignedIn(vuzeduvozApi.fetchInvestorStrategy(strategyID));
  if (!answer) return false;
  if (isResponseError(answer)) return httpError(answer);
  const isAvailable = isStrategyCopyingAvailable(answer.data);
  if (!isAvailable) showCopyingUnavailableSheet();
  return isAvailable;
}
