import { BackHandler } from 'react-native';

/** Hears the phone's back button, newest handler first; true keeps the press from the others. */
export function onBackPress(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

/** Only a browser needs to be told what its back button does by default. */
export function setDefaultBack(_goBack: () => boolean) {}
