import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
} from 'react';
import { Platform } from 'react-native';
import {
  dismissFittedPresented,
  dismissFittedSheet,
  FittedSheet,
  type FittedSheetHandle,
  presentFittedSheet,
  type SheetContent,
} from './FittedSheet';
import { SimpleBottomSheetHeader } from './SimpleBottomSheetHeader';
import { sheetBreadcrumb } from './sheetBreadcrumb';

export { attachScrollViewToFittedSheet } from './FittedSheet';

export interface AppSheetHandle<Data = unknown> {
  /** The data reaches a content function. */
  present: (data?: Data) => void;
  dismiss: () => void;
  /** Only records the wish: a scroll view works together with the drag from the start. */
  attachScrollViewToSheet: () => void;
}

interface AppAutoHeightBottomSheetProps<Data> {
  ref?: Ref<AppSheetHandle<Data>>;
  /** Under this name the sheet can be presented and dismissed from anywhere. */
  name?: string;
  title?: string;
  maxHeight?: number;
  minHeight?: number;
  /** False: only the content or the code closes the sheet. */
  enablePanDownToClose?: boolean;
  radius?: number;
  backgroundColor?: string;
  /** Draws the sheet where it stands instead of above the app. */
  useInlinePresentation?: boolean;
  /** Drawn above the sheet. */
  overlay?: ReactNode;
  /** Space below the title. */
  contentGap?: number;
  hideHandle?: boolean;
  willPresent?: () => void;
  /** The sheet begins to close. */
  willDismiss?: () => void;
  /** Called once each time the sheet has closed, however it was closed. */
  onDismiss?: () => void;
  children?: SheetContent<Data>;
}

export const presentAppSheet = (name: string, data?: unknown) => {
  presentFittedSheet(name, data);
};

export const dismissAppSheet = (name: string) => {
  dismissFittedSheet(name);
};

/** Closes whichever sheet is on top. */
export const dismissAppPresentedSheet = () => {
  dismissFittedPresented();
};

/**
 * The app's bottom sheet: as high as its content. What may grow beyond the screen goes into a
 * scroll view or a list; a form ends with a `KeyboardSpacer`.
 */
export function AppAutoHeightBottomSheet<Data = unknown>({
  ref,
  name,
  title,
  maxHeight,
  minHeight,
  enablePanDownToClose,
  radius,
  backgroundColor,
  useInlinePresentation,
  overlay,
  contentGap,
  hideHandle,
  willPresent,
  willDismiss,
  onDismiss,
  children,
}: AppAutoHeightBottomSheetProps<Data>) {
  const sheet = useRef<FittedSheetHandle>(null);
  const frame = useRef(0);
  const latest = useRef({ name, title, willPresent });
  useEffect(() => {
    latest.current = { name, title, willPresent };
  });

  useEffect(() => {
    const data = {
      sheetName: name ?? title ?? 'anonymous',
      hasTitle: Boolean(title),
      platform: Platform.OS,
    };
    sheetBreadcrumb('Bottom sheet host mounted', data);
    return () => sheetBreadcrumb('Bottom sheet host unmounted', data);
  }, [name, title]);

  const record = useCallback((message: string, data?: object) => {
    const sheetName = latest.current.name ?? latest.current.title ?? 'anonymous';
    sheetBreadcrumb(message, { sheetName, ...data });
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      present(data) {
        record('Bottom sheet present requested', { hasData: data !== undefined });
        cancelAnimationFrame(frame.current);
        frame.current = requestAnimationFrame(() => {
          if (!sheet.current) return;
          sheet.current.show(data);
          latest.current.willPresent?.();
        });
      },
      dismiss() {
        record('Bottom sheet dismiss requested');
        cancelAnimationFrame(frame.current);
        sheet.current?.hide();
      },
      attachScrollViewToSheet: () => record('Bottom sheet scroll view attach requested'),
    }),
    [record],
  );

  return (
    <FittedSheet
      ref={sheet}
      name={name}
      title={title}
      params={{
        dismissable: enablePanDownToClose,
        topLeftRightCornerRadius: radius,
        maxHeight,
        minHeight,
        backgroundColor,
      }}
      isInline={useInlinePresentation}
      overlay={overlay}
      onSheetClosing={willDismiss}
      onSheetDismiss={() => {
        record('Bottom sheet native dismiss completed', { hasPassThroughParam: false });
        onDismiss?.();
      }}
    >
      {(data: Data) => (
        <>
          <SimpleBottomSheetHeader title={title} contentGap={contentGap} hideHandle={hideHandle} />
          {typeof children === 'function' ? children(data) : children}
        </>
      )}
    </FittedSheet>
  );
}
