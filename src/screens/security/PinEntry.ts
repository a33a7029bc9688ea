import { makeAutoObservable } from 'mobx';
import { appState } from '@/core/session/appState';

export const pinLength = 4;
const lastWrongEntry = 5;
const errorFlashMs = 250;

/** The PIN as it is typed on the keypad and compared with the stored one. */
export class PinEntry {
  digits = '';
  hasError = false;
  private wrongHere = 0;

  /** `isGuard`: wrong PINs count on until the right one, whatever becomes of the app meanwhile. */
  constructor(private readonly isGuard = false) {
    makeAutoObservable<this, 'isGuard' | 'wrongHere' | 'wrongEntries'>(
      this,
      { isGuard: false, wrongHere: false, wrongEntries: false },
      { autoBind: true },
    );
  }

  private get wrongEntries() {
    return this.isGuard ? (appState.getNumber('wrongPins') ?? 0) : this.wrongHere;
  }

  private set wrongEntries(count) {
    if (this.isGuard) appState.set('wrongPins', count);
    else this.wrongHere = count;
  }

  /** Tells what the fourth digit led to; "exhausted" at the fifth wrong PIN. */
  press(digit: number): 'right' | 'wrong' | 'exhausted' | undefined {
    this.hasError = false;
    const digits = `${this.digits}${digit}`;
    this.digits = digits.length < pinLength ? digits : '';
    if (this.digits) return undefined;
    if (digits === appState.appPin) {
      this.wrongEntries = 0;
      return 'right';
    }
    this.wrongEntries += 1;
    if (this.wrongEntries >= lastWrongEntry) return 'exhausted';
    this.hasError = true;
    setTimeout(this.clearError, errorFlashMs);
    return 'wrong';
  }

  clear() {
    this.digits = '';
    this.hasError = false;
  }

  private clearError() {
    this.hasError = false;
  }
}
