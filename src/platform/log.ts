/**
 * Writes a line to the device log. Error reporting keeps the latest lines as breadcrumbs, so what
 * stands here may leave the device: never a password, PIN, token or code.
 */
export function log(...parts: unknown[]) {
  // biome-ignore lint/suspicious/noConsole: the one place that writes the device log
  console.log(...parts);
}

export function warn(...parts: unknown[]) {
  // biome-ignore lint/suspicious/noConsole: as above
  console.warn(...parts);
}
