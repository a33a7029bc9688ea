import { customerStore } from '@/core/session/signOut';

export type CounterKind = 'likes' | 'favorites';

interface Counter {
  isOn: boolean;
  count: number;
}

const freshFor = 60_000;

/**
 * The backend counts likes and favourites with some delay. For a minute the customer keeps seeing
 * what their own press has changed.
 */
export class PendingStrategyCounters {
  private counters = new Map<string, Counter & { at: number }>();

  private key(strategyID: string, kind: CounterKind) {
    return `${kind}:${strategyID}`;
  }

  remember(strategyID: string, kind: CounterKind, counter: Counter) {
    this.counters.set(this.key(strategyID, kind), { ...counter, at: Date.now() });
  }

  /** The count to show for what the backend has just answered. */
  resolve(strategyID: string, kind: CounterKind, { isOn, count }: Counter) {
    const key = this.key(strategyID, kind);
    const pending = this.counters.get(key);
    if (!pending) return count;
    const isFresh = Date.now() - pending.at <= freshFor;
    if (isFresh && pending.isOn === isOn && pending.count !== count) return pending.count;
    this.counters.delete(key);
    return count;
  }

  clear() {
    this.counters.clear();
  }
}

export const pendingStrategyCounters = customerStore(new PendingStrategyCounters());
