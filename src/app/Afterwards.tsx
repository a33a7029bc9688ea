import { type PropsWithChildren, useEffect, useState } from 'react';

/** Draws what shows nothing yet right after the rest, which so stands earlier. */
export function Afterwards({ children }: PropsWithChildren) {
  const [isTime, setTime] = useState(false);
  useEffect(() => setTime(true), []);
  return isTime && children;
}
