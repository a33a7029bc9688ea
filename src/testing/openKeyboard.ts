import { vi } from 'vitest';

/** Covers the lower part of the page, as an on-screen keyboard does, and tells where it begins. */
export function openKeyboard(covered: number) {
  const top = innerHeight - covered;
  vi.spyOn(VisualViewport.prototype, 'height', 'get').mockReturnValue(top);
  visualViewport?.dispatchEvent(new Event('resize'));
  return top;
}
