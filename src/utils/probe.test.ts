import { expect, it } from 'vitest';
import { cdp } from 'vitest/browser';
it('zone', async () => {
  console.log(Intl.DateTimeFormat().resolvedOptions().timeZone, new Date(0).getHours());
  for (const timezoneId of ['Asia/Jakarta', 'America/Sao_Paulo', 'UTC']) {
    await (cdp() as any).send('Emulation.setTimezoneOverride', { timezoneId });
    console.log(timezoneId, Intl.DateTimeFormat().resolvedOptions().timeZone, new Date(0).getHours());
  }
  expect(1).toBe(1);
});
