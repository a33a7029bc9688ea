import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { Sbnb } from '@/platform/systemBars';

export interface StatusBarEntry {
  backgroundColor?: string;
  navBarColor?: string;
  barStyle?: 'default' | 'dark-content' | 'light-content';
  translucent?: boolean;
  hidden?: boolean;
}

type Slot = RefObject<StatusBarEntry>;

const defaults: StatusBarEntry = {
  backgroundColor: 'black',
  barStyle: 'default',
  translucent: false,
  hidden: false,
};

/** What the components in effect ask for, oldest first. */
let stack: Slot[] = [];
let pending: ReturnType<typeof setTimeout> | undefined;

/** Later entries win, field by field. */
export function mergePropsStack(entries: StatusBarEntry[], base: StatusBarEntry): StatusBarEntry {
  const held = entries.flatMap((entry) =>
    Object.entries(entry).filter(([, value]) => value !== undefined),
  );
  return { ...base, ...Object.fromEntries(held) };
}

function apply() {
  const { backgroundColor, navBarColor, barStyle } = mergePropsStack(
    stack.map((slot) => slot.current),
    defaults,
  );
  const navigationBar = navBarColor || backgroundColor;
  if (navigationBar) Sbnb.setSystemUIColor(backgroundColor || navigationBar, navigationBar);
  Sbnb.setStatusBarStyle(barStyle === 'dark-content');
}

/** All changes of one turn reach the system as one. */
function applySoon() {
  clearTimeout(pending);
  pending = setTimeout(apply, 0);
}

function putInEffect(slot: Slot) {
  stack = [...stack, slot];
  applySoon();
  return () => {
    stack = stack.filter((item) => item !== slot);
    applySoon();
  };
}

interface SlotProps {
  slot: Slot;
}

function WhileMounted({ slot }: SlotProps) {
  useEffect(() => putInEffect(slot), [slot]);
  return null;
}

function WhileFocused({ slot }: SlotProps) {
  useFocusEffect(useCallback(() => putInEffect(slot), [slot]));
  return null;
}

interface StatusBarProps extends StatusBarEntry {
  /** In effect only while the screen around it has the focus. */
  changeOnFocus?: boolean;
}

/** Colours the system's bars while it is there; draws nothing. */
export function StatusBar({
  changeOnFocus,
  backgroundColor,
  navBarColor,
  barStyle,
  translucent,
  hidden,
}: StatusBarProps) {
  const slot = useRef<StatusBarEntry>({});
  useEffect(() => {
    slot.current = { backgroundColor, navBarColor, barStyle, translucent, hidden };
    if (stack.includes(slot)) applySoon();
  }, [backgroundColor, navBarColor, barStyle, translucent, hidden]);
  return changeOnFocus ? <WhileFocused slot={slot} /> : <WhileMounted slot={slot} />;
}
