/*
 * Places the challenge card on the home tab and supplies what the card needs there: the way to the
 * full screen and a confirmation before closing. The native ID on the wrapper marks the spot under
 * the shared home anchor.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { BONUS_150_HOME_ANCHOR } from '@/core/home/homeAnchors';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation } from '@/core/navigation/navigation';
import { translate } from '@/localization/i18n';
import { bonus150Store } from '../Bonus150Store';
import { Bonus150Results } from './Bonus150Results';

/**
 * Closing happens from the second button alone; the first has no handler of its own. The store's
 * close is handed over without a wrapper, so it must work when called detached from the store.
 */
const askToClose = () =>
  emitter.emit('showBottomSheetAlertData', {
    title: translate('bonus150_widget_close_confirm_title'),
    message: translate('bonus150_widget_close_confirm_message'),
    buttons: [
      { title: translate('bonus150_widget_close_confirm_keep'), type: 'secondary' },
      { title: translate('bonus150_widget_close_confirm_forever'), onPress: bonus150Store.close },
    ],
  });

/** The challenge on the home tab. */
export const Bonus150HomeWidget = observer(function Bonus150HomeWidget() {
  const navigation = useAppNavigation();
  // Reading isClosing here makes the card vanish as soon as the flag is set, before the status
  // itself has turned to closed.
  const { model, isClosing } = bonus150Store;
  const status = model?.participant?.status;
  // An empty place would leave a gap in the column.
  if (!status || status === 'STATUS_CLOSED' || isClosing) return null;
  return (
    <View nativeID={BONUS_150_HOME_ANCHOR}>
      <Bonus150Results
        onClosePress={askToClose}
        onPress={() => navigation.navigate('Bonus150Screen')}
      />
    </View>
  );
});
