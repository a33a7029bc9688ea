import { makeAutoObservable, runInAction } from 'mobx';
import { signInEra } from '../session/signOut';

/**
 * What a press turns on and off. It shows at once; the backend hears of one change after the other,
 * since two at once might overtake each other.
 */
export class Toggles<Name extends string, Outcome> {
  private readonly wishes = new Map<Name, boolean>();

  constructor(private readonly send: (name: Name, isOn: boolean) => Promise<Outcome>) {
    makeAutoObservable<this, 'send'>(this, { send: false });
  }

  /** As it was turned last; nothing once the backend has answered that. */
  of(name: Name) {
    return this.wishes.get(name);
  }

  /**
   * Gives the last outcome to the press that began, and nothing to those that came meanwhile, nor after
   * a sign-out.
   */
  async turn(name: Name, isOn: boolean) {
    const era = signInEra();
    const isUnderWay = this.wishes.has(name);
    this.wishes.set(name, isOn);
    if (isUnderWay) return undefined;
    for (let sent = isOn; ; ) {
      const outcome = await this.send(name, sent);
      if (signInEra() !== era) return undefined;
      const wish = this.wishes.get(name) === true;
      if (wish === sent) {
        runInAction(() => this.wishes.delete(name));
        return outcome;
      }
      sent = wish;
    }
  }
}
