import { makeAutoObservable, observableRef } from 'mobx';
import type { AppEvents } from '@/core/emitter';

export type StepUpRequest = AppEvents['showTwoFAVerifySheet'][0];

/** Which operation waits for a second factor. A newer one takes the place of the older. */
export class StepUpHost {
  request?: StepUpRequest = undefined;
  private isClosing = false;
  private next?: StepUpRequest = undefined;
  private afterwards?: () => void = undefined;

  constructor() {
    makeAutoObservable<this, 'isClosing' | 'next' | 'afterwards'>(
      this,
      { request: observableRef, isClosing: false, next: false, afterwards: false, waiting: false },
      { autoBind: true },
    );
  }

  /** The request that may still run: none once the sheet is closing. */
  get waiting() {
    return this.isClosing ? undefined : this.request;
  }

  receive(request: StepUpRequest) {
    if (this.isClosing) this.next = request;
    else this.request = request;
  }

  /** Runs the action when the sheet has closed, which the customer may have done already. */
  whenClosed(action: () => void) {
    if (this.request) this.afterwards = action;
    else action();
  }

  beginClosing() {
    this.isClosing = true;
  }

  endClosing() {
    const { next, afterwards } = this;
    this.isClosing = false;
    this.request = next;
    this.next = undefined;
    this.afterwards = undefined;
    afterwards?.();
  }
}
