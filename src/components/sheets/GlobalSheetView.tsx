/*
 * Keeps a module-wide map of sheet records by name and draws a FittedSheet for each. Presenting
 * adds a record, the view mounts an item for it, and attaching that item's ref shows the sheet.
 * When the sheet has closed, its onDismiss runs and the record is removed. Presenting and
 * dismissing have an effect only while the view is mounted, which the variable host tracks.
 */
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { memo, type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { log, warn } from '@/platform/log';
import { FittedSheet, type FittedSheetHandle } from './FittedSheet';
import type { SheetParams } from './SheetPanel';

export interface SheetProps {
  params?: SheetParams;
  rootViewStyle?: StyleProp<ViewStyle>;
}

export interface GlobalSheet {
  name: string;
  children?: ReactNode;
  sheetProps?: SheetProps;
  onDismiss?: () => void;
}

/**
 * Shallow observation leaves each record and its React nodes as the caller passed them.
 */
const records = observable.map<string, GlobalSheet>({}, { deep: false });
const handles = new Map<string, FittedSheetHandle>();
let host: 'awaited' | 'mounted' | 'unmounted' = 'awaited';

const remove = (name: string) => runInAction(() => records.delete(name));

/** Shows a sheet that stands in no screen. */
export function presentGlobalFittedSheet(record: GlobalSheet) {
  // Before the first mount a call is dropped silently, after an unmount with a warning.
  if (host === 'unmounted') warn('[GlobalSheetView] presentGlobalSheet called after unmount!');
  if (host !== 'mounted') return;
  log('[GlobalSheetView] [present]', record.name);
  runInAction(() => records.set(record.name, record));
}

/** Takes the sheet away at once; its `onDismiss` does not run. */
export function dismissGlobalFittedSheet(name: string) {
  if (host === 'unmounted') warn('[GlobalSheetView] dismissGlobalSheet called after unmount!');
  if (host !== 'mounted') return;
  log('[GlobalSheetView] [dismiss]', name);
  remove(name);
}

export function attachScrollViewToGlobalFittedSheet(name: string) {
  // A handle exists only once the sheet's ref is attached, so a sheet presented a moment ago is
  // not found until it has been mounted.
  if (handles.has(name)) return true;
  warn(`[attachScrollViewToGlobalFittedSheet] Sheet "${name}" not found`);
  return false;
}

interface ItemProps {
  name: string;
  defaults: SheetProps;
}

/**
 * The comparison looks inside defaults, because that object can be new while its two values are
 * unchanged. Adding or removing one sheet therefore does not redraw the others.
 */
const GlobalSheetItem = memo(
  function GlobalSheetItem({ name, defaults }: ItemProps) {
    const record = records.get(name);

    const attach = (sheet: FittedSheetHandle | null) => {
      log(`[GlobalSheetView] [${sheet ? 'attach' : 'detach'}]`, name);
      if (!sheet) {
        handles.delete(name);
        return;
      }
      // The record alone shows nothing: FittedSheet starts hidden, so it has to be shown as soon
      // as its handle arrives.
      handles.set(name, sheet);
      sheet.show();
    };
    const finish = () => {
      log('[GlobalSheetView] [closed]', name);
      // The callback is looked up before the removal, which would otherwise lose it.
      records.get(name)?.onDismiss?.();
      remove(name);
    };

    return (
      <FittedSheet
        ref={attach}
        params={record?.sheetProps?.params ?? defaults.params}
        rootViewStyle={record?.sheetProps?.rootViewStyle ?? defaults.rootViewStyle}
        onSheetDismiss={finish}
      >
        {record?.children}
      </FittedSheet>
    );
  },
  (before, after) =>
    before.name === after.name &&
    before.defaults.params === after.defaults.params &&
    before.defaults.rootViewStyle === after.defaults.rootViewStyle,
);

/** Draws the sheets that code presents without a screen. */
export const GlobalSheetView = observer(function GlobalSheetView(defaults: SheetProps) {
  useEffect(() => {
    host = 'mounted';
    log('[GlobalSheetView] [mount]');
    return () => {
      host = 'unmounted';
      log('[GlobalSheetView] [unmount]');
      // Emptying both keeps a later mount from bringing back sheets of the earlier one.
      runInAction(() => records.clear());
      handles.clear();
    };
  }, []);
  return [...records.keys()].map((name) => (
    <GlobalSheetItem key={name} name={name} defaults={defaults} />
  ));
});
