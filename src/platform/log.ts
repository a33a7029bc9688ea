type Listener = (level: 'log' | 'warning', parts: unknown[]) => void;

let listener: Listener | undefined;

/** Tells each line to one listener, which takes the place of the last. */
export function hearLog(next: Listener | undefined) {
  listener = next;
}

/**
 * Writes a line to the device log. Error reporting keeps the latest lines as breadcrumbs, so what
 * stands here may leave the device: keys and ids, and nothing else of a customer.
 */
export function log(...parts: unknown[]) {
  listener?.('log', parts);
  // biome-ignore lint/suspicious/noConsole: the one place that writes the device log
  console.log(...parts);
}

export function warn(...parts: unknown[]) {
  listener?.('warning', parts);
  // biome-ignore lint/suspicious/noConsole: as above
  console.warn(...parts);
}
