import { expect, onTestFinished, test, vi } from 'vitest';
import { emitter } from '@/core/navigation/emitter';
import { links } from '@/platform/links';
import { settings } from '@/settings';
import { openAppLink } from './openAppLink';

const cabinet = settings.endpoints.prod.webView;

test.each([
  { what: 'opens', url: `${cabinet}/user/profile`, answer: true, isOpened: true, goesOut: false },
  { what: 'opens', url: 'VLTRADE://User', answer: true, isOpened: true, goesOut: false },
  { what: 'does not know', url: `${cabinet}/news`, answer: false, isOpened: true, goesOut: true },
  { what: 'fails to open', url: cabinet, answer: 'error', isOpened: false, goesOut: false },
  {
    what: 'is not asked about',
    url: 'vltrade://users',
    answer: true,
    isOpened: true,
    goesOut: true,
  },
  { what: 'is not asked about', url: '', answer: true, isOpened: false, goesOut: false },
])('$url, which the app $what', async ({ url, answer, isOpened, goesOut }) => {
  const open = vi.spyOn(links, 'open').mockResolvedValue();
  onTestFinished(
    emitter.on('openAppLink', ({ onHandling }) =>
      onHandling(
        answer === 'error' ? Promise.reject(new Error()) : Promise.resolve(answer === true),
      ),
    ),
  );
  expect(await openAppLink(url)).toBe(isOpened);
  expect(open).toHaveBeenCalledTimes(goesOut ? 1 : 0);
});

test('without a router the system opens the link', async () => {
  const open = vi.spyOn(links, 'open').mockResolvedValue();
  expect(await openAppLink(`${cabinet}/user/profile`)).toBe(true);
  expect(open).toHaveBeenCalledOnce();
});
