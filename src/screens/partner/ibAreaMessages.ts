import { api } from '@/core/api/Api';
import type { DownloadRequest } from '@/core/files/fileDownload';
import { shareLinkToFacebook } from '@/core/links/shareLinkToFacebook';
import { appState } from '@/core/session/appState';
import { errorReporting } from '@/platform/errorReporting';
import { log } from '@/platform/log';
import { openLink } from '@/utils/urls';
import { buildApplicationHeaders } from './buildApplicationHeaders';

/** What the page asks of the app. It comes from the web: any field may be missing. */
interface PageMessage {
  type?: string;
  requestId?: string;
  payload?: DownloadRequest & { link?: string };
  link?: string;
  page?: string;
}

interface Actions {
  reply: (answer: { type: string; requestId?: string; payload?: object }) => void;
  download: (file: DownloadRequest) => void;
  openPage: (page: string) => boolean;
  leave: () => void;
}

/** Web addresses only: whatever else a page names could start something on the phone. */
export function openExternal(link?: string) {
  if (link && /^https?:\/\//i.test(link)) openLink(link);
  else log('[IbAreaScreen] not a web address');
}

/** Does what a message of the partner area asks for. */
export async function answerIbArea(message: PageMessage, actions: Actions) {
  const { type, requestId, payload } = message;
  switch (type) {
    case 'SESSION_EXPIRED':
      actions.leave();
      break;
    case 'REQUEST_SESSION_TOKENS':
      // Renews a session that has run out while the app was quiet.
      await api.fetchUserDetails();
      actions.reply({
        type: 'SESSION_TOKENS_RESPONSE',
        requestId,
        payload: {
          accessToken: appState.getString('token') ?? '',
          refreshToken: appState.getString('refreshToken') ?? '',
        },
      });
      break;
    case 'REQUEST_APPLICATION_HEADERS':
      actions.reply({
        type: 'APPLICATION_HEADERS_RESPONSE',
        requestId,
        payload: { headers: await buildApplicationHeaders() },
      });
      break;
    case 'DOWNLOAD_FILE':
      actions.download(payload ?? {});
      break;
    case 'REQUEST_FACEBOOK_SHARE':
      actions.reply({ type: 'FACEBOOK_SHARE_RESPONSE', requestId });
      if (payload?.link) await shareLinkToFacebook(payload.link);
      break;
    case 'open_external':
      openExternal(message.link);
      break;
    case 'open_page':
      if (!actions.openPage(message.page ?? '')) log('[IbAreaScreen] unknown page', message.page);
      break;
  }
}

export function parseIbAreaMessage(text: string) {
  try {
    return JSON.parse(text) as PageMessage;
  } catch (error) {
    log('[IbAreaScreen] not a message');
    errorReporting.captureException(error);
    return undefined;
  }
}
