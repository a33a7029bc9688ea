import { makeAutoObservable } from 'mobx';
import { appState } from '@/core/session/appState';

export const pinLength = 4;
const lastWrongEntry = 5;
const errorFlashMs = 250;

/** The PIN as it is typed on the keypad and compared with the stored one. */
export class PinEntry {
  digits = '';
  /** The dots flash. */
  hasError = false;
  /** Until the next digit the customer reads why the dots are empty. */
  isRefused = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Tells what the fourth digit led to; "exhausted" at the fifth wrong PIN. */
  press(digit: number): 'right' | 'wrong' | 'exhausted' | undefined {
    this.hasError = false;
    this.isRefused = false;
    const digits = `${this.digits}${digit}`;
    this.digits = digits.length < pinLength ? digits : '';
    if (this.digits) return undefined;
    if (digits === appState.appPin) {
      this.accept();
      return 'right';
    }
    // They count on until then, wherever they are typed and whatever becomes of the app.
    const wrongPins = (appState.getNumber('wrongPins') ?? 0) + 1;
    appState.set('wrongPins', wrongPins);
    if (wrongPins >= lastWrongEntry) return 'exhausted';
    this.hasError = true;
    this.isRefused = true;
    setTimeout(this.clearError, errorFlashMs);
    return 'wrong';
  }

  erase() {
    this.digits = this.digits.slice(0, -1);
  }

  /** It is the customer, by the PIN or by a biometric. */
  accept() {
    appState.set('wrongPins', 0);
    this.clear();
  }

  clear() {
    this.digits = '';
    this.hasError = false;
    this.isRefused = false;
  }

  private clearError() {
    this.hasError = false;
  }
}
