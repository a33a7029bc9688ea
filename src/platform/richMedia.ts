import { makeAutoObservable, observableRef } from 'mobx';
import { onPushedPage } from './pushedPages';

export interface PushedPage {
  key: number;
  html: string;
}

/** Pages that push notifications bring. The first one is on screen unless they are locked. */
class RichMediaPages {
  pending: PushedPage[] = [];
  locked = false;
  private lastKey = 0;
  private handlers = new Set<(event: { message: string }) => void>();
  private answer: ((requestId: string, response: string) => void) | undefined = undefined;

  constructor() {
    makeAutoObservable<this, 'handlers' | 'answer' | 'lastKey'>(this, {
      pending: observableRef,
      handlers: false,
      answer: false,
      lastKey: false,
      module: false,
    });
  }

  get shown() {
    return this.locked ? undefined : this.pending[0];
  }

  show(html: string) {
    this.lastKey += 1;
    this.pending = [...this.pending, { key: this.lastKey, html }];
  }

  close({ key }: PushedPage) {
    this.pending = this.pending.filter((page) => page.key !== key);
  }

  clear() {
    this.pending = [];
  }

  setLocked(locked: boolean) {
    this.locked = locked;
  }

  /** `answer` hands a response to the page on screen. */
  connect(answer: RichMediaPages['answer']) {
    this.answer = answer;
  }

  onMessage(handler: (event: { message: string }) => void) {
    this.handlers.add(handler);
    return { remove: () => this.handlers.delete(handler) };
  }

  /** A page passed a text to the app. */
  receive(message: string) {
    for (const handler of this.handlers) handler({ message });
  }

  /** The calls of the native module that concern these pages. */
  module = {
    lockRichMedia: () => this.setLocked(true),
    showPendingRichMedia: () => this.setLocked(false),
    resolvePushwooshRichMediaRequest: (requestId: string, response: string) =>
      this.answer?.(requestId, response),
    showDebugPushwooshRichMedia: async (html: string) => this.show(html),
  };
}

export const richMedia = new RichMediaPages();

onPushedPage((html) => richMedia.show(html));
