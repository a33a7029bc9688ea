import { vi } from 'vitest';

/** Everything that the app writes to the device log from now on, as one text. */
export function readDeviceLog() {
  const lines: unknown[][] = [];
  for (const method of ['log', 'warn', 'error', 'info', 'debug'] as const) {
    vi.spyOn(console, method).mockImplementation((...parts) => void lines.push(parts));
  }
  const toText = (part: unknown) => (typeof part === 'string' ? part : JSON.stringify(part));
  return () => lines.map((parts) => parts.map(toText).join(' ')).join('\n');
}
