/*
 * Lays out an optional illustration, title and message above a column of buttons in a scrolling
 * body. Each press runs the button's own handler and then closes the sheet behind sheetRef, so
 * callers need not close it themselves.
 */
import { type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { logEvent } from '@/core/reporting/analytics';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, ms, sizes } from '@/theme';
import type { AppSheetHandle } from './AppAutoHeightBottomSheet';
import { SheetScrollView } from './SheetScrollView';

export interface HelpBottomSheet2Props {
  illustration?: IconName;
  /** Divides the illustration's pixel size. */
  scale?: number;
  title?: string;
  message?: string;
  /**
   * Passed on to PrimaryButton as they are, except that onPress is wrapped.
   */
  buttons: PrimaryButtonProps[];
  /** The sheet that a press closes; the host of "showBottomSheet" gives it. */
  sheetRef?: RefObject<AppSheetHandle | null>;
  /** Logged once, when the body is first shown. */
  eventName?: string;
}

/** The standard body of a sheet. */
export function HelpBottomSheet2({
  illustration,
  scale,
  title,
  message,
  buttons,
  sheetRef,
  eventName,
}: HelpBottomSheet2Props) {
  // A bullet at the start of a later line, as in "Bring:\n• a card", turns centring off. A bullet
  // that is only the very first character has no line break before it and does not count.
  const isList = message?.includes('\n•');
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first showing counts
  useEffect(() => {
    // BaseBottomSheetViewer keys its content by record, so content that replaces another in the
    // same sheet mounts anew and logs its own event.
    if (eventName) logEvent(eventName);
  }, []);

  return (
    <SheetScrollView contentContainerStyle={styles.body}>
      {illustration && <IconView icon={illustration} scale={scale} style={styles.illustration} />}
      {title ? (
        <AppText role="heading" fontFamily="f20w700" textAlign="center" style={styles.title}>
          {title}
        </AppText>
      ) : null}
      {message ? (
        <AppText
          color="textSecondary"
          textAlign={isList ? undefined : 'center'}
          style={styles.message}
        >
          {message}
        </AppText>
      ) : null}
      <View style={styles.buttons}>
        {buttons.map((button, index) => (
          <PrimaryButton
            key={index}
            {...button}
            onPress={() => {
              // The handler runs first, and the dismissal follows within the same press. If the
              // handler raises another sheet through the emitter, that content is still waiting
              // when closing begins, so it opens in a sheet of its own after this one has closed.
              button.onPress?.();
              sheetRef?.current?.dismiss();
            }}
          />
        ))}
      </View>
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom,
  },
  illustration: { marginBottom: ms(20) },
  title: { marginBottom: ms(8) },
  message: { marginHorizontal: ms(16) },
  buttons: { alignSelf: 'stretch', marginTop: ms(20), gap: ms(12) },
});
