import { StackActions } from '@react-navigation/native';
import { showHelp } from '@/components/sheets/showHelp';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { translate } from '@/localization/i18n';
import { ramadanStore } from './ramadanStore';

/** Leaves the campaign's screen for a deposit. */
export function openDeposit(onSuccess?: () => void) {
  rootNavigation.goBack();
  rootNavigation.navigate('DepositScreen', { onSuccess });
}

/** On the campaign's page only: whoever has gone on by now is left alone with the next screen. */
function welcome() {
  if (navigationRef.getCurrentRoute()?.name !== 'RamadanJoinScreen') return;
  const hasDeposited = ramadanStore.model?.participant.isMadeDeposit === true;
  showHelp({
    illustration: 'ramadan_sheet_ill',
    scale: 3,
    title: translate('ramadanChallengeTitle1'),
    message: translate(
      hasDeposited
        ? 'ramadanChallengeDescription1'
        : 'Make a deposit of $5 or more to join the promotion.',
    ),
    buttons: [
      hasDeposited
        ? { title: translate('letsGo') }
        : { title: translate('depositToJoin'), onPress: () => openDeposit() },
    ],
  });
}

export const joinRamadan = () => ramadanStore.join(welcome);

/** Whoever has paid in comes back to the campaign, and is greeted when the deposit counts. */
async function returnFromDeposit() {
  navigationRef.dispatch(StackActions.popToTop());
  rootNavigation.navigate('RamadanJoinScreen');
  await ramadanStore.fetchInitial();
  const { status, isMadeDeposit } = ramadanStore.model?.participant ?? {};
  if (status === 'ACTIVE' && isMadeDeposit) welcome();
}

export const depositToJoin = () => openDeposit(returnFromDeposit);
