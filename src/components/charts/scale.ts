const digitsOf = (step: number) => Math.max(0, -Math.floor(Math.log10(step) + 1e-9));

/** From where to where the value axis goes. It always holds zero. */
export function valueRange(min: number, max: number): [bottom: number, top: number] {
  if (min === max) {
    if (min === 0) return [-10, 10];
    return min > 0 ? [0, 1.2 * min] : [1.2 * min, 0];
  }
  const room = 0.1 * (min < 0 && max > 0 ? max - min : Math.max(Math.abs(min), Math.abs(max)));
  const bottom = min < 0 ? min - room : 0;
  const top = max > 0 ? max + room : 0;
  const step = 10 ** Math.floor(Math.log10(top - bottom)) / 2;
  return [Math.floor(bottom / step) * step, Math.ceil(top / step) * step];
}

/** About five round values within the range, and the digits that tell them apart. */
export function valueTicks([bottom, top]: [number, number]) {
  const raw = (top - bottom) / 5;
  const power = 10 ** Math.floor(Math.log10(raw));
  const error = raw / power;
  const factor =
    error >= Math.sqrt(50) ? 10 : error >= Math.sqrt(10) ? 5 : error >= Math.SQRT2 ? 2 : 1;
  const step = factor * power;
  const first = Math.ceil(bottom / step - 1e-9);
  const last = Math.floor(top / step + 1e-9);
  const digits = digitsOf(step);
  const ticks = Array.from(
    { length: last - first + 1 },
    (_, index) =>
      // "+ 0" makes a zero of a negative zero.
      Number(((first + index) * step).toFixed(digits + 2)) + 0,
  );
  return { ticks, digits };
}
