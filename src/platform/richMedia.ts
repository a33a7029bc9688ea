import { makeAutoObservable, observableRef } from 'mobx';

type MessageHandler = (event: { message: string }) => void;

/** Pages that push notifications bring. `RichMediaHost` draws the first one unless they are locked. */
class RichMediaPages {
  pending: string[] = [];
  locked = false;
  private handlers = new Set<MessageHandler>();
  /** Hands an answer to the page on screen; set by the host that draws it. */
  answer: ((requestId: string, response: string) => void) | undefined = undefined;

  constructor() {
    makeAutoObservable<this, 'handlers'>(this, {
      handlers: false,
      answer: observableRef,
      module: false,
    });
  }

  get shown() {
    return this.locked ? undefined : this.pending[0];
  }

  show(html: string) {
    this.pending.push(html);
  }

  close() {
    this.pending.shift();
  }

  setLocked(locked: boolean) {
    this.locked = locked;
  }

  setAnswer(answer: RichMediaPages['answer']) {
    this.answer = answer;
  }

  onMessage(handler: MessageHandler) {
    this.handlers.add(handler);
    return { remove: () => this.handlers.delete(handler) };
  }

  /** A page passed a text to the app. */
  receive(message: string) {
    for (const handler of this.handlers) handler({ message });
  }

  /** The calls of the native module that concern rich-media pages. */
  module = {
    lockRichMedia: () => this.setLocked(true),
    showPendingRichMedia: () => this.setLocked(false),
    resolvePushwooshRichMediaRequest: (requestId: string, response: string) =>
      this.answer?.(requestId, response),
    showDebugPushwooshRichMedia: async (html: string) => this.show(html),
  };
}

export const richMedia = new RichMediaPages();

// In a browser the sandbox's page plays the push service.
if (typeof BroadcastChannel !== 'undefined') {
  new BroadcastChannel('velmora-push').onmessage = ({ data }) => richMedia.show(String(data));
}
