import { makeAutoObservable, runInAction } from 'mobx';
import {
  type ApiResult,
  asUnknown,
  type HttpError,
  isResponseError,
  isUnanswered,
} from '../api/apiErrors';
import { type OrderHeaders, OrderKey } from '../api/OrderKey';
import { isStepUpDemand, withStepUp } from '../api/stepUp';
import { httpError } from '../reporting/errors';
import { signInEra, whileSignedIn } from '../session/signOut';
import { soon } from './soon';

/** So long a lost answer is looked for in the state. */
const patienceMs = 8000;

interface Steps<Answer, Input extends unknown[]> {
  /**
   * Pressed once more after a lost answer, the same order goes out under the same key. Nothing comes
   * of several calls that a sign-out has ended between them.
   */
  send: (headers: OrderHeaders, ...input: Input) => Promise<ApiResult<Answer> | undefined>;
  /** Loads what it changes. There is no answer when only the state can tell what has become of it. */
  refresh: (answer?: Answer) => Promise<unknown>;
  /** Whether the refreshed state shows that it was done. */
  isDone: (...input: NoInfer<Input>) => boolean;
  /** Shows a refusal. */
  refuse?: (refusal: HttpError) => false;
}

/** Something that may be done once only, as far as the customer sees it. */
export class Operation<Answer = unknown, Input extends unknown[] = []> {
  isRunning = false;
  private readonly orderKey = new OrderKey();

  constructor(private readonly steps: Steps<Answer, Input>) {
    makeAutoObservable<this, 'steps'>(this, { steps: false }, { autoBind: true });
  }

  /** For `withStepUp`. True once it is done; what is pressed while it runs is dropped. */
  async run(...input: Input): Promise<boolean | '2fa'> {
    if (this.isRunning) return false;
    this.isRunning = true;
    try {
      return await this.carryOut(input);
    } finally {
      runInAction(() => {
        this.isRunning = false;
      });
    }
  }

  /**
   * Runs it, after a code where the backend wants a second factor, and goes on once it is done. True
   * when that needed no code.
   */
  async perform(goOn = () => {}, ...input: Input) {
    const outcome = await withStepUp(async () => {
      const isDone = await this.run(...input);
      if (isDone === true) goOn();
      return isDone;
    });
    return outcome === true;
  }

  private async carryOut(input: Input) {
    const { send, refresh, isDone, refuse = httpError } = this.steps;
    const era = signInEra();
    // The outcome is for the customer who asked, and for nobody who comes after.
    const isHeard = () => signInEra() === era;
    // The next customer's order is another one, even if it asks for the same.
    const headers = this.orderKey.headersFor([era, ...input]);
    const answer = await whileSignedIn(send(headers, ...input));
    if (!answer) return false;
    if (!isResponseError(answer)) {
      this.orderKey.forget();
      await whileSignedIn(refresh(answer.data));
      return isHeard();
    }
    this.orderKey.hearRefusal(answer);
    if (!isUnanswered(answer)) {
      if (isStepUpDemand(answer)) return '2fa';
      refuse(answer);
      // Perhaps it was done elsewhere: what is shown must not ask for it again.
      await whileSignedIn(refresh());
      return false;
    }
    await soon(whileSignedIn(refresh()), patienceMs);
    if (!isHeard()) return false;
    if (!isDone(...input)) return refuse(asUnknown(answer));
    this.orderKey.forget();
    return true;
  }
}
