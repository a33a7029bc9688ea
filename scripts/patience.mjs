// How long a test waits for what should happen: longer while the machine is busy.
import { availableParallelism, loadavg } from 'node:os';

const busyness = loadavg()[0] / availableParallelism();

// All tests together keep it busy by themselves.
const least = process.env.VELMORA_ALL_TESTS ? 2 : 1;

export const patienceMs = 10_000 * Math.min(Math.max(busyness, least), 3);
