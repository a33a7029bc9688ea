import type {} from '@vitest/browser-playwright';
import { beforeAll, describe, expect, it } from 'vitest';
import { cdp } from 'vitest/browser';

const setTimeZone = (timezoneId: string) =>
  cdp().send('Emulation.setTimezoneOverride', { timezoneId });

/**
 * Runs tests in UTC, east and west of it, or in the given zones. Make dates inside the tests: what
 * stands beside them runs before the zone is set.
 */
export function inTimeZones(
  tests: (timeZone: string) => void,
  timeZones = ['UTC', 'Asia/Jakarta', 'America/Sao_Paulo'],
) {
  describe.each(timeZones)('%s', (timeZone) => {
    beforeAll(async () => {
      if (Intl.DateTimeFormat().resolvedOptions().timeZone === timeZone) return;
      await setTimeZone(timeZone);
      return () => setTimeZone('');
    });
    tests(timeZone);
  });
}

type Case = [call: (...input: never[]) => unknown, input: unknown[], output: unknown];

/** A table of calls with what they give. */
export function testCalls(cases: Case[]) {
  for (const [call, input, output] of cases) {
    it(`${call.name}(${JSON.stringify(input).slice(1, -1)})`, () => {
      expect(call(...(input as never[]))).toEqual(output);
    });
  }
}
