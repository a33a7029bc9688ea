import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { waitInternet } from '@/core/api/network';
import { createNewest } from '@/core/loading/newest';
import { logEvent } from '@/core/reporting/analytics';
import { showError } from '@/core/reporting/errors';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { log } from '@/platform/log';
import { isProduction, settings } from '@/settings';

const tag = '🍓[HomeHeaderRightButtons.openSupportChat]';

const newest = createNewest();

/** Opens the support chat from anywhere, signed in or not. */
export async function openSupportChat() {
  logEvent('support_chat');
  log(tag);
  const isNewest = newest.begin();
  await waitInternet();
  // Without a session the call would only end one: its 401 starts a recovery that must fail.
  const answer = appState.isLoggedIn ? await api.fetchZendeskJwtToken() : undefined;
  // Several presses open one chat, and that of somebody who has signed out is nobody else's.
  if (!isNewest()) return;
  const error = await AppModuleManager.startChat({
    name: currentUserStore.fullName,
    email: currentUserStore.currentUser?.email,
    jwtToken: !answer || isResponseError(answer) ? undefined : answer.data.jwtToken,
    messagingOptions: { botName: settings.chat.botName },
  });
  log(tag, error);
  if (error && !isProduction()) showError(error);
}
