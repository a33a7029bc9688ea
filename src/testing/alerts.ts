import { expect, vi } from 'vitest';
import { openAlerts } from '@/platform/alert';

/** The alert that waits for an answer, once there is one. */
export async function shownAlert() {
  await vi.waitFor(() => expect(openAlerts.list).not.toHaveLength(0));
  const shown = openAlerts.list.at(-1);
  if (!shown || shown.kind === 'sheet') throw new Error('A sheet is open in place of an alert');
  return shown;
}

/** Presses a button of the alert, and waits like a customer until no other one is busy. */
export async function pressAlert(id: string) {
  (await shownAlert()).close(id);
  const isBusy = () => document.querySelector('[role="button"][aria-busy="true"]') !== null;
  await vi.waitFor(() => expect(isBusy()).toBe(false));
}
