/**
 * Types what the browser search returns: a path to launch and an optional environment.
 */
export function findBrowser(): { executablePath: string; env?: Record<string, string> };
