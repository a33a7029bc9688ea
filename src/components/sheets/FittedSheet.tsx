import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { observable, runInAction } from 'mobx';
import { Observer, observer } from 'mobx-react-lite';
import {
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';
import { showErrorToast } from '@/core/api/refuse';
import { onSignOut } from '@/core/session/signOut';
import { warn } from '@/platform/log';
import { SheetPanel, type SheetParams } from './SheetPanel';
import { sheetLayer } from './sheetLayer';

export interface FittedSheetHandle {
  show: (data?: unknown) => void;
  hide: () => void;
}

export type SheetContent<Data> = ReactNode | ((data: Data) => ReactNode);

interface FittedSheetProps {
  ref?: Ref<FittedSheetHandle>;
  /** Under this name the sheet can be shown and hidden from anywhere. */
  name?: string;
  title?: string;
  params?: SheetParams;
  /** Draws the sheet where it stands instead of above the app. */
  isInline?: boolean;
  overlay?: ReactNode;
  rootViewStyle?: StyleProp<ViewStyle>;
  /** The sheet begins to close. */
  onSheetClosing?: () => void;
  /** Called once each time the sheet has closed, however it was closed. */
  onSheetDismiss?: () => void;
  children?: SheetContent<never>;
}

/** The mounted sheets of each name, oldest first; the latest answers. */
const named = new Map<string, FittedSheetHandle[]>();

function register(name: string, sheet: FittedSheetHandle) {
  const others = named.get(name) ?? [];
  if (others.length > 0) warn(`Sheet with name ${name} exists`);
  named.set(name, [...others, sheet]);
  return () => {
    named.set(
      name,
      (named.get(name) ?? []).filter((item) => item !== sheet),
    );
  };
}

const find = (name: string) => named.get(name)?.at(-1);

/** Each answers whether there was such a sheet. */
export function presentFittedSheet(name: string, data?: unknown) {
  const sheet = find(name);
  sheet?.show(data);
  return sheet !== undefined;
}

export function dismissFittedSheet(name: string) {
  const sheet = find(name);
  sheet?.hide();
  return sheet !== undefined;
}

/** Scroll views work together with the drag of their sheet from the start. */
export const attachScrollViewToFittedSheet = (name: string) => find(name) !== undefined;

/** Closes the sheet that was presented last. */
export function dismissFittedPresented() {
  sheetLayer.open.at(-1)?.hide();
  return true;
}

export function dismissFittedSheetsAll() {
  for (const sheet of sheetLayer.open) sheet.hide();
  return true;
}

// What a sheet shows belongs to the customer who opened it.
onSignOut(dismissFittedSheetsAll);

interface Showing {
  /** Each showing draws the sheet and its content anew. */
  number: number;
  data?: unknown;
  isClosing: boolean;
}

/** A sheet that is drawn while it is shown. Its content lives as long. */
export const FittedSheet = observer(function FittedSheet({
  ref,
  name,
  title,
  params,
  isInline = false,
  overlay,
  rootViewStyle,
  onSheetClosing,
  onSheetDismiss,
  children,
}: FittedSheetProps) {
  const id = useId();
  // React would put off the drawing of a state of its own, and a quick finger press the sheet again.
  const [shown] = useState(() => observable.box<Showing | undefined>(undefined, { deep: false }));
  const showing = shown.get();
  const status = useRef<'hidden' | 'shown' | 'closing'>('hidden');
  const number = useRef(0);
  const next = useRef<{ data?: unknown }>(undefined);
  const reports = useRef({ onSheetClosing, onSheetDismiss });
  useLayoutEffect(() => {
    reports.current = { onSheetClosing, onSheetDismiss };
  });

  const sheet = useMemo(() => {
    const setShowing = (next?: Showing) => runInAction(() => shown.set(next));
    const show = (data?: unknown) => {
      if (status.current === 'closing') {
        next.current = { data };
        return;
      }
      if (status.current === 'hidden') number.current += 1;
      status.current = 'shown';
      setShowing({ number: number.current, data, isClosing: false });
    };
    const beginClosing = () => {
      if (status.current !== 'shown') return;
      status.current = 'closing';
      const current = shown.get();
      setShowing(current && { ...current, isClosing: true });
      reports.current.onSheetClosing?.();
    };
    const endClosing = () => {
      status.current = 'hidden';
      setShowing(undefined);
      reports.current.onSheetDismiss?.();
      const waiting = next.current;
      next.current = undefined;
      if (waiting) show(waiting.data);
    };
    const hide = () => {
      next.current = undefined;
      beginClosing();
    };
    return { handle: { show, hide }, beginClosing, endClosing };
  }, [shown]);

  useImperativeHandle(ref, () => sheet.handle, [sheet]);
  useEffect(() => (name ? register(name, sheet.handle) : undefined), [name, sheet]);

  // The layer above the app stands outside the screen that the content belongs to.
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);

  const closeFailed = () => {
    showErrorToast();
    sheet.handle.hide();
  };
  const panel = showing && (
    <SheetPanel
      key={showing.number}
      params={params}
      title={title}
      isClosing={showing.isClosing}
      onClosing={sheet.beginClosing}
      onClosed={sheet.endClosing}
      overlay={overlay}
      style={rootViewStyle}
    >
      <ErrorBoundary onError={closeFailed}>
        {typeof children === 'function' ? (
          <Observer>{() => <>{children(showing.data as never)}</>}</Observer>
        ) : (
          children
        )}
      </ErrorBoundary>
    </SheetPanel>
  );
  const element = panel && !isInline && (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>{panel}</NavigationRouteContext>
    </NavigationContext>
  );

  useLayoutEffect(() => {
    if (showing) sheetLayer.put({ id, element, hide: sheet.handle.hide });
    else sheetLayer.remove(id);
  });
  useLayoutEffect(() => () => sheetLayer.remove(id), [id]);

  return isInline ? panel : null;
});
