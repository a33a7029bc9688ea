import { makeAutoObservable, observableRef } from 'mobx';

export interface ToastOptions {
  props: { title: string; message?: string; type?: 'success' | 'warning' | 'error' };
  icon?: string;
  onPress?: () => void;
  duration?: { visible?: number };
}

export interface ShownToast extends ToastOptions {
  key: number;
}

/** The toast on screen; a new one takes the place of the old. */
class ToastHostState {
  shown: ShownToast | undefined = undefined;
  private lastKey = 0;

  constructor() {
    makeAutoObservable(this, { shown: observableRef });
  }

  show(options: ToastOptions) {
    this.lastKey += 1;
    this.shown = { ...options, key: this.lastKey };
  }

  hide(key: number) {
    if (this.shown?.key === key) this.shown = undefined;
  }

  clear() {
    this.shown = undefined;
  }
}

export const toastHost = new ToastHostState();

export function toastPresenter(options: ToastOptions) {
  toastHost.show(options);
}
