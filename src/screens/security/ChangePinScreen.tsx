import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { ChangePinScreenView } from './views/ChangePinScreenView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ChangePinScreen: { pin: string } | undefined;
  }
}

/** Shown twice: the second time with the PIN to repeat. */
export function ChangePinScreen() {
  const navigation = useAppNavigation();
  const params = useRouteParams<'ChangePinScreen'>();
  return (
    <ChangePinScreenView
      pin={params?.pin}
      openRepeatPinScreen={(pin) => navigation.replace('ChangePinScreen', { pin })}
    />
  );
}
