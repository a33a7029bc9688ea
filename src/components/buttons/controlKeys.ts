import type { KeyboardEvent } from 'react';
import { Platform } from 'react-native';
import { appDirection } from '@/localization/direction';

/** Arrows lead through the tabs of a group, and choose among its radio buttons. */
function moveByArrow(event: KeyboardEvent<HTMLElement>) {
  const onward = appDirection() === 'rtl' ? -1 : 1;
  const steps = { ArrowDown: 1, ArrowUp: -1, ArrowRight: onward, ArrowLeft: -onward };
  const step = steps[event.key as keyof typeof steps];
  const role = event.currentTarget.getAttribute('role');
  const group = event.currentTarget.closest('[role=radiogroup], [role=tablist]');
  if (!step || !group) return;
  const items = [...group.querySelectorAll<HTMLElement>(`[role=${role}][tabindex="0"]`)];
  event.preventDefault();
  const next = items[items.indexOf(event.currentTarget) + step];
  next?.focus();
  if (role === 'radio') next?.click();
}

/**
 * The browser's toolkit presses only buttons by the space bar; checkboxes, options and tabs need it too,
 * and their arrow keys.
 */
export function controlKeys(press?: () => void): object | undefined {
  if (Platform.OS !== 'web' || !press) return undefined;
  return {
    onKeyDownCapture(event: KeyboardEvent<HTMLElement>) {
      if (event.target !== event.currentTarget) return;
      moveByArrow(event);
      if (event.key !== ' ') return;
      event.preventDefault();
      if (!event.repeat) press();
    },
  };
}
