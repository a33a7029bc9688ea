import { worldState } from '../world.ts';

interface ErrorReport {
  type: string;
  payload: unknown;
}

/** What the error-reporting kit delivered, newest last. */
export const errorReportsOf = worldState((): ErrorReport[] => []);

/** Reads an envelope: a header line, then a header and a payload for each item. */
export function readEnvelope(text: string): ErrorReport[] {
  const [, ...lines] = text.split('\n').filter(Boolean);
  const reports: ErrorReport[] = [];
  for (let index = 0; index + 1 < lines.length; index += 2) {
    const { type = '' } = JSON.parse(lines[index] ?? '{}') as { type?: string };
    reports.push({ type, payload: JSON.parse(lines[index + 1] ?? 'null') });
  }
  return reports;
}
