import { settings } from '@/settings';
import type { Dice } from './dice';

/** Lets everything run that waits for nothing but its turn. */
function breathe() {
  return new Promise<void>((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(undefined);
  });
}

/**
 * Stands between the app and the backend. What is sent over it waits, arrives in any order, twice or
 * never, and so do the answers.
 */
export class BadLine {
  private waiting: (() => Promise<void> | void)[] = [];
  private cuts: (() => void)[] = [];
  private lossRate = 0.05;
  /** Runs while an outcome is awaited and nothing is under way. */
  whenQuiet = () => {};

  constructor(
    private readonly dice: Dice,
    private readonly backend: (request: Request) => Response | Promise<Response>,
  ) {}

  /** Takes the place of the browser's. */
  readonly fetch = async (input: RequestInfo | URL, init?: RequestInit): Promise<Response> => {
    const request = new Request(input, init);
    // The internet as such works.
    if (request.url.startsWith(settings.referencePage)) return new Response('Success');
    return new Promise((resolve, reject) => {
      const lose = () => reject(new TypeError('Failed to fetch'));
      this.cuts.push(lose);
      // Now and then hardly anything gets through for a while.
      if (this.dice.happens(0.1)) this.lossRate = this.dice.pick([0.05, 0.05, 0.4]) ?? 0;
      if (this.dice.happens(this.lossRate)) {
        this.waiting.push(lose);
        return;
      }
      this.arrive(request, this.dice.happens(this.lossRate) ? lose : resolve);
      if (this.dice.happens(0.05)) this.arrive(request, () => {});
    });
  };

  private arrive(request: Request, answer: (response: Response) => void) {
    const copy = request.clone();
    this.waiting.push(async () => {
      const response = await this.backend(copy);
      const text = await response.text();
      const { status, headers } = response;
      this.waiting.push(() => answer(new Response(text, { status, headers })));
    });
  }

  /** One thing that is under way gets there. */
  private async move() {
    const [next] = this.waiting.splice(this.dice.below(this.waiting.length), 1);
    await next?.();
    await breathe();
  }

  /** Some of what is under way gets there. */
  async moveSome() {
    for (let count = this.dice.below(4); count > 0 && this.waiting.length > 0; count--) {
      await this.move();
    }
  }

  /** Everything gets there, and whatever follows from it. */
  async rest() {
    let moves = 0;
    for (let quiet = 0; quiet < 3; quiet++) {
      while (this.waiting.length > 0) {
        moves += 1;
        if (moves > 5000) throw new Error('The app never comes to rest');
        await this.move();
        quiet = 0;
      }
      await breathe();
    }
  }

  /** Waits for an outcome of the app, which has to come once everything got there. */
  async outcomeOf<Outcome>(what: string, call: Promise<Outcome>): Promise<Outcome> {
    let isOver = false;
    call.finally(() => {
      isOver = true;
    });
    for (let patience = 0; !isOver; patience++) {
      if (this.waiting.length > 0) {
        await this.move();
        patience = 0;
        continue;
      }
      this.whenQuiet();
      if (patience < 20) await breathe();
      // Some steps of the app take their time, and a session is renewed by one tab after the other.
      else if (patience < 1500) await new Promise((resolve) => setTimeout(resolve, 20));
      else throw new Error(`${what} never ends`);
    }
    return call;
  }

  /** The app is closed: nobody hears the answers any more. */
  hangUp() {
    for (const cut of this.cuts) cut();
    this.cuts = [];
  }
}
