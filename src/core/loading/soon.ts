import { delay } from '@/utils/delay';
import { connection } from '../api/network';

/**
 * What comes of a call within this time; nothing of one that takes longer. The time in which the
 * customer reads that they are offline doesn't count: nothing goes on behind that word.
 */
export async function soon<Answer>(call: Promise<Answer>, ms: number): Promise<Answer | undefined> {
  const losePatience = async () => {
    do await delay(ms);
    while (connection.isRetryAwaited);
    return undefined;
  };
  return Promise.race([call, losePatience()]);
}
