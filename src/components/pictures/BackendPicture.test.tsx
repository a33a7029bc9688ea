import { expect, test, vi } from 'vitest';
import { appState } from '@/core/session/appState';
import { render } from '@/testing/render';
import { BackendPicture } from './BackendPicture';

const { origin } = location;

test.each([
  [`${origin}/api/pictures/1`, 'Bearer secret'],
  ['https://pictures.test/1.png', null],
  [`${origin}.pictures.test/1.png`, null],
  [`${origin}@pictures.test/1.png`, null],
])('%s hears of the session: %s', async (address, authorization) => {
  appState.set('token', 'secret');
  const fetch = vi.spyOn(window, 'fetch').mockResolvedValue(new Response());
  render(<BackendPicture address={address} />);
  await vi.waitFor(() => {
    const [request] = fetch.mock.calls;
    // A picture without headers is left to the browser.
    expect(request ?? document.querySelector(`img[src="${address}"]`)).toBeTruthy();
    expect(new Headers(request?.[1]?.headers).get('Authorization')).toBe(authorization);
  });
});
