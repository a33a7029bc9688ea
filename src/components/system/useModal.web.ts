import { type RefObject, useContext, useEffect, useMemo, useRef } from 'react';
import type { View } from 'react-native';
import { onBackPress } from '@/platform/backButton';
import { BelowLock } from './BelowLock';

interface Modal {
  element: HTMLElement;
  back: () => void;
}

const focusable =
  'a[href], button:enabled, input:enabled, select:enabled, textarea:enabled, [tabindex], iframe';

/** The open ones, newest last; only the newest has the focus. */
let modals: Modal[] = [];
let headings = 0;

const focus = (element?: HTMLElement) => element?.focus({ preventScroll: true });

function stepsOf(element: HTMLElement) {
  return [...element.querySelectorAll<HTMLElement>(focusable)].filter(
    (item) => item.tabIndex >= 0 && item.checkVisibility(),
  );
}

/** A view without a name of its own is called by its heading. */
function nameByHeading(element: HTMLElement) {
  const heading = element.querySelector('[role="heading"]');
  if (!heading || element.ariaLabel) return;
  headings += 1;
  heading.id ||= `heading-${headings}`;
  element.setAttribute('aria-labelledby', heading.id);
}

function keepFocus(event: FocusEvent) {
  const top = modals.at(-1)?.element;
  if (top && !top.contains(event.target as Node)) focus(top);
}

function handleKey(event: KeyboardEvent) {
  const top = modals.at(-1);
  if (!top || event.isComposing) return;
  if (event.key === 'Escape') {
    event.preventDefault();
    event.stopPropagation();
    top.back();
  }
  if (event.key !== 'Tab') return;
  const steps = stepsOf(top.element);
  const current = document.activeElement;
  const isLeaving = event.shiftKey
    ? current === steps[0] || current === top.element
    : current === steps.at(-1) || steps.length === 0;
  if (!isLeaving) return;
  event.preventDefault();
  focus(event.shiftKey ? steps.at(-1) : steps[0]);
}

function open(modal: Modal) {
  if (modals.length === 0) {
    document.addEventListener('focusin', keepFocus);
    // Text fields keep their keys from bubbling.
    document.addEventListener('keydown', handleKey, true);
  }
  modals = [...modals, modal];
}

function close(modal: Modal) {
  modals = modals.filter((item) => item !== modal);
  if (modals.length > 0) return;
  document.removeEventListener('focusin', keepFocus);
  document.removeEventListener('keydown', handleKey, true);
}

/**
 * While active, the view is the only one that answers: the focus stays in it and returns to where
 * it was, and `onBack` gets Escape and the back button.
 */
export function useModal(view: RefObject<View | null>, isActive: boolean, onBack: () => void) {
  const isInFront = !useContext(BelowLock) && isActive;
  // Read while it is drawn: afterwards a field in it may have taken the focus.
  const before = useMemo(
    () => (isInFront ? (document.activeElement as HTMLElement | null) : null),
    [isInFront],
  );
  const back = useRef(onBack);
  useEffect(() => {
    back.current = onBack;
  });
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isInFront || !element) return;
    // It takes the focus for its keys, and shows nothing of it.
    element.style.outline = 'none';
    const modal = { element, back: () => back.current() };
    nameByHeading(element);
    open(modal);
    if (!element.contains(document.activeElement)) focus(element);
    const stopBackPress = onBackPress(() => {
      modal.back();
      return true;
    });
    return () => {
      stopBackPress();
      close(modal);
      const current = document.activeElement;
      if (current === document.body || element.contains(current)) focus(before ?? undefined);
    };
  }, [view, isInFront, before]);
}
