import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { useAppTranslation } from '@/localization/i18n';
import { AppText } from '@/theme';
import { closeKeyboard } from '../closeKeyboard';
import { NewPinField, type NewPinProps } from './NewPinField';

/** Sets the PIN of a customer who has just signed in, unless put off. */
export function CreatePinView({ pin, openRepeatPinScreen }: NewPinProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { run } = useBusy();
  const title = t(pin === undefined ? 'createPinTitle' : 'confirmPinTitle');

  const leave = () =>
    run(async () => {
      await closeKeyboard();
      navigation.navigate('StartAskPermissionsScreen');
    });

  return (
    <FormScreen
      title={title}
      footer={<PrimaryButton type="text" onPress={leave} title={t('setUpPinLater')} />}
    >
      <AppText color="gray600">
        {t(pin === undefined ? 'createPinDescription' : 'confirmPinDescription')}
      </AppText>
      <NewPinField
        label={title}
        pin={pin}
        openRepeatPinScreen={openRepeatPinScreen}
        onRepeated={(repeated) => {
          appState.setAppPin(repeated);
          leave();
        }}
      />
    </FormScreen>
  );
}
