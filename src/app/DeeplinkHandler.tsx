import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { emitter } from '@/core/navigation/emitter';
import { processAdjustDeeplink } from '@/core/reporting/analytics';
import { localAuthStore } from '@/core/session/localAuthStore';
import { links } from '@/platform/links';
import { handleUrl, openHeldLink, passRecoveryOn } from './linkRouter';

let hasNavigator = false;
/** The newest link of an advertisement that came before there was anything to open it in. */
let earlyLink: string | undefined;

emitter.on('adjustDeferredDeeplink', ({ url }) => {
  if (hasNavigator) handleUrl(url);
  else earlyLink = url;
});

async function openInitialLinks() {
  const initialLink = await links.getInitial();
  if (initialLink) {
    processAdjustDeeplink(initialLink);
    handleUrl(initialLink);
    passRecoveryOn(initialLink);
  }
  if (earlyLink) handleUrl(earlyLink);
  earlyLink = undefined;
}

/** Turns links into screens. Draws nothing. */
export const DeeplinkHandler = observer(function DeeplinkHandler() {
  const isAuthorized = localAuthStore.loginState === 'authorized';

  useEffect(() => {
    hasNavigator = true;
    openInitialLinks();
    const ends = [
      links.onLink((url) => {
        processAdjustDeeplink(url);
        handleUrl(url);
      }),
      emitter.on('openAppLink', ({ url, onHandling }) => {
        processAdjustDeeplink(url);
        onHandling(handleUrl(url, 'internal'));
      }),
    ];
    return () => {
      hasNavigator = false;
      for (const end of ends) end();
    };
  }, []);

  // The signed-in screens have to be there first.
  useEffect(() => {
    if (!isAuthorized) return;
    const timer = setTimeout(openHeldLink, 1);
    return () => clearTimeout(timer);
  }, [isAuthorized]);

  return null;
});
