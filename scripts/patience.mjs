// How long a test waits for what should happen: longer while others keep the machine busy.
import { availableParallelism, loadavg } from 'node:os';

const busyness = loadavg()[0] / availableParallelism();

export const patienceMs = 10_000 * Math.min(Math.max(busyness, 1), 3);
