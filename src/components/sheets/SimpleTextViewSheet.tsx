import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { balanced } from '@/components/text/balanced';
import { emitter } from '@/core/navigation/emitter';
import { logEvent } from '@/core/reporting/analytics';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, ms, sizes } from '@/theme';
import { delay } from '@/utils/delay';
import { AppAutoHeightBottomSheet, type AppSheetHandle } from './AppAutoHeightBottomSheet';
import { SheetScrollView } from './SheetScrollView';
import {
  simpleBottomSheetContentGap as contentGap,
  simpleBottomSheetSubtitleGap as subtitleGap,
} from './SimpleBottomSheetHeader';
import { sheetBreadcrumb } from './sheetBreadcrumb';

/** What "showBottomSheetAlertData" carries. */
export interface BottomSheetAlertData {
  /** The sheet's title; it stands under the icon when there is one. */
  title?: string;
  /** In the markup of styled texts. */
  message?: string;
  icon?: IconName;
  scale?: number;
  imageStyle?: StyleProp<ViewStyle>;
  /** A picture of the sender's own, at the top. */
  image?: ReactNode;
  /** Stands between the title and the message. */
  view?: ReactNode;
  /** Each `onPress` runs after the sheet has closed. */
  buttons?: PrimaryButtonProps[];
  eventName?: string;
}

declare module '@/core/navigation/emitter' {
  interface AppEvents {
    showBottomSheetAlertData: [data: BottomSheetAlertData];
  }
}

const actionDelay = 500;

export function simpleTextViewSheetFirstButtonGap({
  title,
  message,
  icon,
  image,
  view,
}: BottomSheetAlertData) {
  if (message) return 0;
  if (view) return contentGap;
  if (title && icon) return 0;
  return image || icon ? contentGap : 0;
}

interface TextSheetProps {
  data: BottomSheetAlertData;
  onClosed: () => void;
}

function TextSheet({ data, onClosed }: TextSheetProps) {
  const { title, message, icon, scale, imageStyle, image, view, buttons = [], eventName } = data;
  const sheet = useRef<AppSheetHandle>(null);
  const isAnswered = useRef(false);
  const reportClosed = useRef<() => void>(undefined);

  useEffect(() => {
    sheet.current?.present();
    if (eventName) logEvent(eventName);
  }, [eventName]);

  const press = async (action?: () => void) => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    const closed = new Promise<void>((resolve) => {
      reportClosed.current = resolve;
    });
    sheet.current?.dismiss();
    // The action may raise the next text sheet, which is shown only when this one has gone.
    await Promise.all([closed, delay(actionDelay)]);
    action?.();
  };

  return (
    <AppAutoHeightBottomSheet
      ref={sheet}
      title={icon ? '' : title}
      contentGap={message ? subtitleGap : undefined}
      onDismiss={() => {
        onClosed();
        reportClosed.current?.();
      }}
    >
      <SheetScrollView contentContainerStyle={{ paddingBottom: sizes.safeAreaBottom }}>
        {icon && <IconView icon={icon} scale={scale} style={[styles.icon, imageStyle]} />}
        {image}
        {icon && title ? (
          <AppText
            role="heading"
            fontFamily="f20w500"
            textAlign="center"
            style={[styles.text, { marginBottom: message ? subtitleGap : contentGap }]}
          >
            {title}
          </AppText>
        ) : null}
        {view}
        {message ? (
          <AppMarkdownText
            text={message}
            fontFamily="f16w400"
            textColor="textSecondary"
            style={[styles.text, balanced, { marginBottom: contentGap }]}
          />
        ) : null}
        {buttons.map((button, index) => (
          <PrimaryButton
            key={index}
            {...button}
            onPress={() => press(button.onPress)}
            style={{
              marginHorizontal: ms(16),
              marginTop: index === 0 ? simpleTextViewSheetFirstButtonGap(data) : 0,
              marginBottom: index === buttons.length - 1 ? 0 : ms(16),
            }}
          />
        ))}
      </SheetScrollView>
    </AppAutoHeightBottomSheet>
  );
}

/** Shows what "showBottomSheetAlertData" carries, one record at a time. */
export function SimpleTextViewSheet() {
  const [shown, setShown] = useState<{ data: BottomSheetAlertData; number: number }>();
  const lastNumber = useRef(0);

  useEffect(
    () =>
      emitter.on('showBottomSheetAlertData', (data: BottomSheetAlertData) => {
        sheetBreadcrumb('Simple text bottom sheet content received', {
          title: data.title ?? '',
          hasMessage: Boolean(data.message),
          hasButtons: Boolean(data.buttons?.length),
          eventName: data.eventName ?? '',
        });
        lastNumber.current += 1;
        const record = { data, number: lastNumber.current };
        setShown((current) => current ?? record);
      }),
    [],
  );

  if (!shown) return null;
  return <TextSheet key={shown.number} data={shown.data} onClosed={() => setShown(undefined)} />;
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  text: { marginHorizontal: ms(16) },
});
