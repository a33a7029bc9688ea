import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { useModal } from '@/components/system/useModal';
import { AppMarkdownText } from '@/components/text/AppMarkdownText';
import { emitter } from '@/core/navigation/emitter';
import { logEvent } from '@/core/reporting/analytics';
import { signInEra } from '@/core/session/signOut';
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

/** Keeps the app from every touch and key until an answer takes effect. */
function Veil() {
  const veil = useRef<View>(null);
  useModal(veil, true, () => {});
  return <View ref={veil} aria-hidden tabIndex={-1} style={styles.veil} />;
}

interface TextSheetProps {
  data: BottomSheetAlertData;
  /** The sheet has closed, and the press that closed it is about to take effect. */
  onEnd: () => void;
}

function TextSheet({ data, onEnd }: TextSheetProps) {
  const { title, message, icon, scale, imageStyle, image, view, buttons = [], eventName } = data;
  const sheet = useRef<AppSheetHandle>(null);
  const isAnswered = useRef(false);
  const reportClosed = useRef<() => void>(undefined);
  const [isVeiled, setVeiled] = useState(false);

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
    await Promise.all([closed, action && delay(actionDelay)]);
    onEnd();
    action?.();
  };

  const finish = () => {
    if (!reportClosed.current) return onEnd();
    setVeiled(true);
    reportClosed.current();
  };

  return (
    <>
      {isVeiled && <Veil />}
      <AppAutoHeightBottomSheet
        ref={sheet}
        title={icon ? '' : title}
        contentGap={message ? subtitleGap : undefined}
        onDismiss={finish}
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
              style={[styles.text, { marginBottom: contentGap }]}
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
    </>
  );
}

interface TextRecord {
  data: BottomSheetAlertData;
  era: number;
  number: number;
}

const isSame = (one: BottomSheetAlertData, other: BottomSheetAlertData) =>
  one.title === other.title && one.message === other.message;

/** Shows what "showBottomSheetAlertData" carries, one record after the other. */
export function SimpleTextViewSheet() {
  const [records, setRecords] = useState<TextRecord[]>([]);
  const lastNumber = useRef(0);
  const [record] = records;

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
        const record = { data, era: signInEra(), number: lastNumber.current };
        setRecords((current) =>
          current.some((item) => isSame(item.data, data)) ? current : [...current, record],
        );
      }),
    [],
  );
  // What waits for a customer who has signed out is nobody's.
  const showNext = () =>
    setRecords(([, ...waiting]) => waiting.filter(({ era }) => era === signInEra()));

  return record && <TextSheet key={record.number} data={record.data} onEnd={showNext} />;
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  text: { marginHorizontal: ms(16) },
  veil: { ...StyleSheet.absoluteFill, zIndex: 1000 },
});
