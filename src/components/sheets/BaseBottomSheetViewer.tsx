/*
 * Listens on the app-wide emitter and shows the content it carries in one sheet at a time. Content
 * that arrives while a sheet is open replaces what that sheet shows; if the sheet is closing, the
 * content waits for the end and gets a new sheet. The record counter drives the effect that
 * presents and keys the content, while the sheet counter keys the sheet itself.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { observer } from 'mobx-react-lite';
import { cloneElement, type ReactElement, useEffect, useRef, useState } from 'react';
import { emitter } from '@/core/navigation/emitter';
import { AppAutoHeightBottomSheet, type AppSheetHandle } from './AppAutoHeightBottomSheet';
import { sheetBreadcrumb } from './sheetBreadcrumb';

/** What "showBottomSheet" carries. */
export interface BottomSheetContent {
  /** Receives `sheetRef`, the handle of its sheet. */
  view: ReactElement;
  title?: string;
  enablePanDownToClose?: boolean;
  onDismiss?: () => void;
}

/** Which record the sheet shows, and which one comes next. */
class GenericSheet {
  shown?: BottomSheetContent = undefined;
  /** Counts the records, and those of them that got a sheet of their own. */
  recordNumber = 0;
  sheetNumber = 0;
  private next?: BottomSheetContent;
  private isClosing = false;

  /**
   * The two private fields stay unobserved because no render reads them. Binding lets the methods
   * be passed bare to queueMicrotask and as sheet props.
   */
  constructor() {
    makeAutoObservable<this, 'next' | 'isClosing'>(
      this,
      { shown: observableRef, next: false, isClosing: false },
      { autoBind: true },
    );
  }

  receive(content: BottomSheetContent) {
    if (!this.shown) {
      this.sheetNumber += 1;
      this.show(content);
      return;
    }
    // Only the latest waiting content is kept: with A open, B and then C raised in one press leave
    // C, and the second microtask finds nothing to do.
    this.next = content;
    // The button that raised it may close the present sheet within the same press.
    queueMicrotask(this.replace);
  }

  private replace() {
    if (this.isClosing || !this.next) return;
    this.show(this.next);
    this.next = undefined;
  }

  private show(content: BottomSheetContent) {
    this.recordNumber += 1;
    this.shown = content;
  }

  beginClosing() {
    this.isClosing = true;
  }

  endClosing() {
    // Both are read before the reset. The state is cleared before onDismiss runs, so a sheet
    // raised from inside that callback starts as a first one.
    const { shown, next } = this;
    this.isClosing = false;
    this.shown = undefined;
    this.next = undefined;
    shown?.onDismiss?.();
    if (next) this.receive(next);
  }
}

/** Shows what "showBottomSheet" carries. */
export const BaseBottomSheetViewer = observer(function BaseBottomSheetViewer() {
  const [host] = useState(() => new GenericSheet());
  const sheet = useRef<AppSheetHandle>(null);
  const { shown, recordNumber, sheetNumber } = host;

  useEffect(() => {
    const ends = [
      emitter.on('showBottomSheet', (content) => {
        sheetBreadcrumb('Global bottom sheet content received', {
          title: content.title ?? '',
          enablePanDownToClose: content.enablePanDownToClose,
        });
        host.receive(content);
      }),
      emitter.on('hidePresentedBottomSheet', () => {
        sheetBreadcrumb('Global bottom sheet dismiss requested via emitter');
        sheet.current?.dismiss();
      }),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [host]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each record is presented
  useEffect(() => {
    // With nothing shown the ref is null and this does nothing. Presenting a sheet that is already
    // open keeps its panel; only the content is mounted anew.
    sheet.current?.present();
  }, [recordNumber]);

  if (!shown) return null;
  return (
    <AppAutoHeightBottomSheet
      key={sheetNumber}
      ref={sheet}
      title={shown.title}
      enablePanDownToClose={shown.enablePanDownToClose}
      willDismiss={host.beginClosing}
      onDismiss={host.endClosing}
    >
      {cloneElement(shown.view, { key: recordNumber, sheetRef: sheet } as object)}
    </AppAutoHeightBottomSheet>
  );
});
