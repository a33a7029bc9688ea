import { delay } from '@/utils/delay';
import { connection } from '../api/network';

/**
 * Waits for a call, but no longer than this; then it gives nothing. While the customer reads that they
 * are offline the time stands still, so that nothing goes on behind that alert.
 */
export async function soon<Answer>(call: Promise<Answer>, ms: number): Promise<Answer | undefined> {
  const losePatience = async () => {
    do await delay(ms);
    while (connection.isRetryAwaited);
    return undefined;
  };
  return Promise.race([call, losePatience()]);
}
