const hour = 3600;

/** The midnight of the trading servers that comes next, in Unix seconds. */
const nextMidnight = (now: number) =>
  (Math.floor((now + 3 * hour) / (24 * hour)) + 1) * 24 * hour - 3 * hour;

/** When the next daily bonus comes, as far as the backend tells. */
export function newBonusTime(text?: string | number, now = Math.floor(Date.now() / 1000)) {
  const told = Number(text);
  return told > 0 ? told : nextMidnight(now);
}
