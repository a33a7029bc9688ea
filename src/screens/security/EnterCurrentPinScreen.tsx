import { useState } from 'react';
import { View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { pressDigits } from '@/components/inputs/pressDigits';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation } from '@/core/navigation/navigation';
import { showFaceId } from '@/core/session/biometricUnlock';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme } from '@/theme';
import { offerPinLogout } from './offerPinLogout';
import { PinEntry } from './PinEntry';
import { PinEntryView } from './views/PinEntryView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    EnterCurrentPinScreen: undefined;
  }
}

/** Only who knows the PIN may change it. */
export function EnterCurrentPinScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const [entry] = useState(() => new PinEntry());

  const moveOn = () => navigation.replace('ChangePinScreen');

  async function askBiometric() {
    if (!(await showFaceId())) return;
    entry.accept();
    if (navigation.isFocused()) moveOn();
  }

  function press(digit: number) {
    const outcome = entry.press(digit);
    if (outcome === 'right') moveOn();
    if (outcome !== 'exhausted') return;
    navigation.goBack();
    // Whoever holds the open phone gets no further: one more wrong PIN there signs out.
    emitter.emit('showAuthPinIfNeed');
  }

  return (
    <View {...pressDigits(press, entry.erase)} style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('profileChangePin')} titleAlign="left" />
      <AppDivider />
      <PinEntryView
        entry={entry}
        onNumberPress={press}
        onLogOutPress={offerPinLogout}
        onBiometryPress={askBiometric}
      />
    </View>
  );
}
