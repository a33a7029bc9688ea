import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { ChangePinScreenView } from './views/ChangePinScreenView';

/** Shown twice: the second time with the PIN to repeat. */
export function ChangePinScreen() {
  const navigation = useAppNavigation();
  const params = useRouteParams<{ pin: string }>();
  return (
    <ChangePinScreenView
      pin={params?.pin}
      openRepeatPinScreen={(pin) => navigation.replace('ChangePinScreen', { pin })}
    />
  );
}
