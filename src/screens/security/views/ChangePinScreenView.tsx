import { FormScreen } from '@/components/screen/FormScreen';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { useAppTranslation } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { AppText } from '@/theme';
import { closeKeyboard } from '../closeKeyboard';
import { NewPinField, type NewPinProps } from './NewPinField';

/** Sets a new PIN from the profile, or the first one. */
export function ChangePinScreenView({ pin, openRepeatPinScreen }: NewPinProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const title = t(pin === undefined ? 'profileCreatePin' : 'profileConfirmPinTitle');

  async function leave() {
    await closeKeyboard();
    navigation.popTo('ProfileScreen');
  }

  function store(repeated: string) {
    const isChange = appState.hasAppPin;
    appState.setAppPin(repeated);
    leave();
    toastPresenter({
      props: { title: t(isChange ? 'profilePinChanged' : 'profilePinSetup') },
    });
  }

  return (
    <FormScreen title={title}>
      <AppText color="gray600" textAlign="center">
        {t(pin === undefined ? 'createPinDescription' : 'confirmPinDescription')}
      </AppText>
      <NewPinField
        label={title}
        pin={pin}
        openRepeatPinScreen={openRepeatPinScreen}
        onRepeated={store}
      />
    </FormScreen>
  );
}
