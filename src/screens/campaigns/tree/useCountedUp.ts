import { useEffect, useRef, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

const countingMs = 800;

/** A number that runs to its new value. */
export function useCountedUp(value: number) {
  const isStill = useReducedMotion();
  const [shown, setShown] = useState(value);
  const from = useRef(value);

  useEffect(() => {
    const first = from.current;
    if (first === value) return;
    const startedAt = performance.now();
    let frame = requestAnimationFrame(function count(now) {
      const part = Math.min(Math.max(now - startedAt, 0) / countingMs, 1);
      from.current = Math.round(value + (first - value) * (1 - part) ** 3);
      setShown(from.current);
      if (part < 1) frame = requestAnimationFrame(count);
    });
    return () => cancelAnimationFrame(frame);
  }, [value]);

  return isStill ? value : shown;
}
