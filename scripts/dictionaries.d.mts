/**
 * Types the listing and reading of dictionaries for TypeScript callers.
 */
export const fileNames: string[];
export function readDictionary(file: string): Record<string, string>;
