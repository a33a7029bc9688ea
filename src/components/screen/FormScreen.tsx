import { type PropsWithChildren, type ReactNode, type RefObject, useEffect, useState } from 'react';
import {
  type LayoutChangeEvent,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  type Text,
  View,
  type ViewProps,
} from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { KeyboardSpacer, keyboardState } from '@/components/inputs/KeyboardSpacer';
import { LockedFields } from '@/components/inputs/LockedFields';
import { viewUtility } from '@/platform/viewUtility';
import { appTheme, ms, SafeAreaSpacer, sizes, useScreenHeight } from '@/theme';

interface FormScreenProps extends PropsWithChildren {
  title: string;
  hideBack?: boolean;
  /** Where screen readers begin, in place of the title. */
  start?: RefObject<Text | null>;
  /** Stays at the bottom edge, and above the keyboard. */
  footer?: ReactNode;
  /** What was sent stays on screen: until its outcome is known, nothing of it can be changed. */
  isSending?: boolean;
  /** By this name the content can be scrolled to one of its parts. */
  scrollNativeID?: string;
  onKeyboardToggle?: (isOpen: boolean) => void;
  refreshControl?: ScrollViewProps['refreshControl'];
}

/**
 * On a phone a press leaves the focus in the field. A browser would take it away, and the messages
 * that come and go with the focus would move what is being pressed.
 */
const keepFocus = {
  onMouseDown(event: MouseEvent) {
    const pressed = event.target as Element;
    if (pressed.closest('button, a, [role="button"], [role="link"]')) event.preventDefault();
  },
} as ViewProps;

/** A drag takes an iPhone's keyboard along; Android's it closes. */
const dismissMode = Platform.OS === 'android' ? 'on-drag' : 'interactive';

/** Holds a field and its message. */
const leastRoom = ms(110);

/** The frame of every form here: what does not fit scrolls, the main button stays in reach. */
export function FormScreen({
  title,
  hideBack,
  start,
  footer,
  isSending = false,
  scrollNativeID,
  onKeyboardToggle,
  refreshControl,
  children,
}: FormScreenProps) {
  const screenHeight = useScreenHeight();
  /** The height of the screen that was too low. A phone that is turned may have room for all again. */
  const [tightHeight, setTightHeight] = useState(0);
  const isTight = tightHeight === screenHeight;

  /** Where the keyboard leaves no room to see what is typed, it takes that of all else. */
  const makeRoom = ({ nativeEvent }: LayoutChangeEvent) => {
    const isTooLow = nativeEvent.layout.height < leastRoom;
    if (keyboardState.value.isPresent && isTooLow) setTightHeight(screenHeight);
  };

  const followKeyboard = (isOpen: boolean) => {
    if (!isOpen) setTightHeight(0);
    onKeyboardToggle?.(isOpen);
  };

  useEffect(() => {
    if (isTight) viewUtility.revealFocus();
  }, [isTight]);

  return (
    <View {...keepFocus} role="form" aria-label={title} style={appTheme.mainMasterLayout}>
      <View style={isTight && styles.away}>
        <AppNavigationHeader title={title} titleAlign="left" hideBack={hideBack} start={start} />
        <AppDivider />
      </View>
      <ScrollView
        contentContainerStyle={styles.filled}
        keyboardDismissMode={dismissMode}
        keyboardShouldPersistTaps="handled"
        nativeID={scrollNativeID}
        onLayout={makeRoom}
        refreshControl={refreshControl}
        showsVerticalScrollIndicator={false}
      >
        <LockedFields isSending={isSending} style={styles.content}>
          {children}
        </LockedFields>
        {!footer && <SafeAreaSpacer type="bottom" />}
      </ScrollView>
      {footer && <View style={[styles.footer, isTight && styles.away]}>{footer}</View>}
      <KeyboardSpacer
        // Without a footer the content scrolls to the very edge.
        defaultBottomSpacing={footer ? sizes.safeAreaBottom : 0}
        toggleVisible={followKeyboard}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  away: { display: 'none' },
  filled: { flexGrow: 1 },
  content: { flexGrow: 1, paddingHorizontal: ms(16), paddingTop: ms(20), paddingBottom: ms(16) },
  footer: { paddingHorizontal: ms(16), paddingTop: ms(8), paddingBottom: ms(16) },
});
