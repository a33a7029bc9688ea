import { settings } from '@/settings';
import { alert } from './alert';
import { taps } from './taps';

const size = { width: 480, height: 720 };

/** Resolves with the return address that a window of ours reports; `isGone` ends the wait. */
function waitForReturn(source: Window | null, isGone: () => boolean) {
  const { origin } = new URL(settings.social.returnPage);
  return new Promise<string | undefined>((resolve) => {
    const end = (address?: string) => {
      clearInterval(timer);
      window.removeEventListener('message', receive);
      resolve(address);
    };
    const receive = (event: MessageEvent) => {
      if (event.source !== source || event.origin !== origin) return;
      if (typeof event.data === 'string') end(event.data);
    };
    let wasGone = false;
    // A window that reports closes at once, so its report gets one more turn to arrive.
    const timer = setInterval(() => {
      if (wasGone) end();
      wasGone = isGone();
    }, 250);
    window.addEventListener('message', receive);
  });
}

/**
 * Shows a sign-in page in a window of its own. Resolves with the address it returned to, or with
 * nothing when the customer closed it. Call it while a press is being handled: else the browser blocks
 * it, and the customer presses once more, unless nobody has pressed for it.
 */
export async function openAuthWindow(url: Promise<string>, isUnasked = false) {
  taps.turn();
  const left = window.screenX + (window.outerWidth - size.width) / 2;
  const top = window.screenY + (window.outerHeight - size.height) / 2;
  const place = `popup,width=${size.width},height=${size.height},left=${left},top=${top}`;
  const open = () => window.open('', 'sign-in', place);
  let opened = open();
  if (!opened && !isUnasked) {
    if (!(await alert.alert({ title: new URL(await url).host }))) return undefined;
    opened = open();
  }
  if (!opened) throw new Error('The browser blocked the sign-in window');
  try {
    opened.location.href = await url;
  } catch (failure) {
    opened.close();
    throw failure;
  }
  return waitForReturn(opened, () => opened.closed);
}

/** For a page that asks nothing: it stays out of sight. */
export async function openAuthFrame(url: Promise<string>) {
  const frame = document.createElement('iframe');
  frame.hidden = true;
  frame.src = await url;
  document.body.append(frame);
  const end = performance.now() + 10_000;
  try {
    return await waitForReturn(frame.contentWindow, () => performance.now() > end);
  } finally {
    frame.remove();
  }
}
