import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { type ApiResult, type HttpError, isResponseError } from '../api/apiErrors';
import { httpError } from '../reporting/errors';
import { signInEra } from '../session/signOut';
import { Age } from './changes';

interface Options {
  /** A failure shows where the answer would stand, or nowhere, but in no alert. */
  isQuiet?: boolean;
}

/**
 * The answer of one backend call, and how far it is. The newest request counts; none does whose
 * customer has signed out. `LoadView` draws the states.
 */
export class Load<Data, Input extends unknown[] = []> {
  /** The last answer. A failure leaves it. */
  data?: Data = undefined;
  /** Why the newest request brought nothing. */
  failure?: HttpError = undefined;
  isLoading = false;
  private newest?: Promise<boolean> = undefined;
  /** Counts what `set` has changed. */
  private changes = 0;
  private readonly age = new Age();

  constructor(
    private readonly call: (...input: Input) => Promise<ApiResult<Data> | undefined>,
    private readonly options: Options = {},
  ) {
    makeAutoObservable<this, 'newest' | 'changes' | 'age' | 'call' | 'options'>(
      this,
      {
        data: observableRef,
        failure: observableRef,
        newest: false,
        changes: false,
        age: false,
        isOld: false,
        call: false,
        options: false,
      },
      { autoBind: true },
    );
  }

  /** Neither an answer nor a failure to show: so it is again while a first failure is tried again. */
  get isInitialLoading() {
    return this.data === undefined && !this.failure;
  }

  /** True after an answer. An overtaken request has the outcome of the newest. */
  load(...input: Input): Promise<boolean> {
    const era = signInEra();
    const run = async (): Promise<boolean> => {
      const { changes } = this;
      const answer = await this.call(...input);
      if (!answer || signInEra() !== era) return false;
      if (this.newest !== running) return this.newest ?? false;
      const isFailed = isResponseError(answer);
      // The answer may be older than what has been changed since it was asked for.
      if (!isFailed && this.changes !== changes) return run();
      runInAction(() => {
        this.isLoading = false;
        this.failure = isFailed ? answer : undefined;
        if (!isFailed) this.data = answer.data;
      });
      if (isFailed && !this.options.isQuiet) httpError(answer);
      return !isFailed;
    };
    this.isLoading = true;
    this.age.begin();
    // "Try again" shows the loading state.
    if (this.data === undefined) this.failure = undefined;
    const running = run();
    this.newest = running;
    return running;
  }

  /** Whether asking once more may bring something else. */
  isOld() {
    return this.age.isOld() || this.failure !== undefined;
  }

  /** For each time that it comes on screen: asks the first time, and again only where it may be old. */
  async lookAgain(...input: Input) {
    if (this.isOld()) await this.load(...input);
  }

  /** For what another call has changed of it. A load under way asks once more, and won't undo that. */
  set(data: Data) {
    this.data = data;
    this.changes += 1;
  }

  clear() {
    this.data = undefined;
    this.failure = undefined;
    this.isLoading = false;
    this.newest = undefined;
    this.age.clear();
  }
}
