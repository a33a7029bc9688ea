import { useEffect } from 'react';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { notePinCreation } from './shouldSkipEmitter';
import { CreatePinView } from './views/CreatePinView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    CreatePinScreen: { pin: string } | undefined;
  }
}

/** Opened twice: the second time with the PIN to repeat. */
export function CreatePinScreen() {
  const navigation = useAppNavigation();
  const params = useRouteParams<'CreatePinScreen'>();
  useEffect(notePinCreation, []);
  return (
    <CreatePinView
      pin={params?.pin}
      openRepeatPinScreen={(pin) => navigation.push('CreatePinScreen', { pin })}
    />
  );
}
