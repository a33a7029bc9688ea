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

function welcome() {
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
  await ramadanStore.fetchInitial();
  navigationRef.dispatch(StackActions.popToTop());
  rootNavigation.navigate('RamadanJoinScreen');
  const { status, isMadeDeposit } = ramadanStore.model?.participant ?? {};
  if (status === 'ACTIVE' && isMadeDeposit) welcome();
}

export const depositToJoin = () => openDeposit(returnFromDeposit);
