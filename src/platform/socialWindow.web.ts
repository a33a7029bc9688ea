import { settings } from '@/settings';
import type { SocialAnswer, SocialQuestion } from './socialWindow.types';

const returnUrl = () => `${new URL(settings.socialSignIn).href.replace(/\/$/, '')}/return`;

function addressFor({ provider, clientId, isSilent }: SocialQuestion, state: string) {
  const query = new URLSearchParams({
    provider,
    client_id: clientId,
    redirect_uri: returnUrl(),
    state,
    ...(isSilent && { prompt: 'none' }),
  });
  return `${settings.socialSignIn}/authorize?${query}`;
}

/** Opens the provider's page: to the customer in a window, silently in a hidden frame. */
function open(address: string, isSilent = false) {
  if (isSilent) {
    const frame = document.createElement('iframe');
    frame.hidden = true;
    frame.src = address;
    document.body.append(frame);
    return { isClosed: () => false, close: () => frame.remove() };
  }
  const page = window.open(address, '_blank', 'popup,width=420,height=640');
  if (!page) throw new Error('The browser let no sign-in window open');
  return { isClosed: () => page.closed, close: () => page.close() };
}

/** Resolves with the provider's answer; with nothing when the customer closed its page. */
export function askProvider(question: SocialQuestion): Promise<SocialAnswer | undefined> {
  const state = crypto.randomUUID();
  const page = open(addressFor(question, state), question.isSilent);
  return new Promise((resolve) => {
    const finish = (answer?: SocialAnswer) => {
      window.removeEventListener('message', hear);
      clearInterval(watch);
      page.close();
      resolve(answer);
    };
    const hear = ({ origin, data }: MessageEvent) => {
      if (origin !== new URL(returnUrl()).origin || typeof data !== 'string') return;
      const answer = Object.fromEntries(new URLSearchParams(data.split('#')[1]));
      if (answer.state === state) finish(answer);
    };
    window.addEventListener('message', hear);
    const watch = setInterval(() => {
      // The answer may still be on its way when the window closes itself.
      if (page.isClosed()) setTimeout(finish, 300);
    }, 300);
  });
}
