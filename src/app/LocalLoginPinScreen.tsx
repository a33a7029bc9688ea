/*
 * Draws one layer over the whole app, in a form that pinLock decides: the PIN entry while
 * isPresented is set, a bare logo while only isCovered is. The component keeps no state of its
 * own. It hands digits, erasing, logout and biometry back to pinLock and, as an observer, redraws
 * when the flags change.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { pressDigits } from '@/components/inputs/pressDigits';
import { AppStatusBar } from '@/components/system/AppStatusBar';
import { useModal } from '@/components/system/useModal';
import { IconView } from '@/icons/IconView';
import { openAlerts } from '@/platform/alert';
import { PinEntryView } from '@/screens/security/views/PinEntryView';
import { appTheme, ms, sizes } from '@/theme';
import { pinLock } from './pinLock';

/** Covers the signed-in app until the customer has entered the PIN. */
export const LocalLoginPinScreen = observer(function LocalLoginPinScreen() {
  const { isPresented, isCovered, entry } = pinLock;
  const layer = useRef<View>(null);
  // Before the first frame: nothing shows that isn't guarded yet.
  useLayoutEffect(() => pinLock.follow(), []);
  // The handler is empty, so nothing here dismisses the layer; it goes when pinLock drops both
  // flags.
  useModal(layer, isPresented, () => {});

  // Stands after the hooks, which React must meet in the same order at each render. With both
  // flags set, the PIN entry wins over the cover.
  if (!isPresented && !isCovered) return null;
  const { backgroundPrimary, backgroundBottomSheet } = appTheme.colors;
  const logo = <IconView icon="ic_logo" style={styles.logo} />;
  return (
    <View
      ref={layer}
      role="dialog"
      aria-modal
      // Its own alerts stand before it.
      importantForAccessibility={openAlerts.shown ? 'no-hide-descendants' : 'auto'}
      {...pressDigits(pinLock.press, entry.erase)}
      style={[
        styles.layer,
        isPresented ? styles.lock : styles.cover,
        { backgroundColor: backgroundBottomSheet },
      ]}
    >
      <AppStatusBar
        barStyle="dark-content"
        backgroundColor={backgroundPrimary}
        navBarColor={backgroundBottomSheet}
      />
      {isPresented ? (
        <PinEntryView
          entry={entry}
          onNumberPress={pinLock.press}
          onLogOutPress={pinLock.offerLogout}
          onBiometryPress={pinLock.unlockByBiometry}
        >
          {logo}
        </PinEntryView>
      ) : (
        logo
      )}
    </View>
  );
});

/**
 * A pushed page lies at 5000, so both forms hide it.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    paddingTop: sizes.safeAreaTop + ms(32),
  },
  lock: { zIndex: 10000, elevation: 10000 },
  // Above alerts too, which may tell as much as the screens.
  cover: { zIndex: 30000, elevation: 30000 },
  logo: { alignSelf: 'center', marginTop: ms(16) },
});
