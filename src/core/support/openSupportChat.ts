import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { waitInternet } from '@/core/api/network';
import { logEvent } from '@/core/reporting/analytics';
import { showError } from '@/core/reporting/errors';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { whileSignedIn } from '@/core/session/signOut';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { log } from '@/platform/log';
import { isProduction, settings } from '@/settings';

const tag = '🍓[HomeHeaderRightButtons.openSupportChat]';

/** Opens the support chat from anywhere, signed in or not. */
export async function openSupportChat() {
  logEvent('support_chat');
  log(tag);
  await waitInternet();
  // Without a session the call would only end one: its 401 starts a recovery that must fail.
  const call = appState.isLoggedIn ? api.fetchZendeskJwtToken() : undefined;
  const answer = call && (await whileSignedIn(call));
  // The chat of somebody who has signed out is nobody else's.
  if (call && !answer) return;
  const error = await AppModuleManager.startChat({
    name: currentUserStore.fullName,
    email: currentUserStore.currentUser?.email,
    jwtToken: !answer || isResponseError(answer) ? undefined : answer.data.jwtToken,
    messagingOptions: { botName: settings.chat.botName },
  });
  log(tag, error);
  if (error && !isProduction()) showError(error);
}
