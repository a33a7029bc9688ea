import { makeAutoObservable, observableRef } from 'mobx';
import type { AppEvents } from '@/core/navigation/emitter';

export type StepUpRequest = AppEvents['showTwoFAVerifySheet'][0];

/** Which operation waits for a second factor. A newer one takes the place of the older. */
export class StepUpHost {
  request?: StepUpRequest = undefined;
  private sheetNumber = 0;
  private isClosing = false;
  private next?: StepUpRequest = undefined;
  private afterwards?: () => void = undefined;

  constructor() {
    makeAutoObservable<this, 'sheetNumber' | 'isClosing' | 'next' | 'afterwards'>(
      this,
      {
        request: observableRef,
        sheetNumber: false,
        isClosing: false,
        next: false,
        afterwards: false,
      },
      { autoBind: true },
    );
  }

  /** For a code that is sent now. Gives the request that it lets run: none once its sheet closes. */
  beginCheck() {
    const { sheetNumber } = this;
    return () => (this.isClosing || this.sheetNumber !== sheetNumber ? undefined : this.request);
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
    this.sheetNumber += 1;
    this.request = next;
    this.next = undefined;
    this.afterwards = undefined;
    afterwards?.();
  }
}
