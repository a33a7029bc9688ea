import { backendMessage, type HttpError } from '@/core/api/apiErrors';
import { toLogText } from '@/core/api/secrets';
import { noteChange } from '@/core/loading/changes';
import { emitter } from '@/core/navigation/emitter';
import { rootNavigation } from '@/core/navigation/navigation';
import { checkTransaction } from '@/core/payments/checkTransaction';
import { localAuthStore } from '@/core/session/localAuthStore';
import { translate } from '@/localization/i18n';
import { alert, openAlerts } from '@/platform/alert';
import { errorReporting } from '@/platform/errorReporting';
import { log } from '@/platform/log';
import { isProduction } from '@/settings';
import { copyToClipboard } from '@/utils/copyToClipboard';

/** `trouble` is how the alert ends when the same has happened to another call: one tells of both. */
async function present(
  message: string,
  title: string,
  logged: string,
  record = message,
  trouble?: string,
) {
  // The maintenance screen says it already.
  if (localAuthStore.loginState === 'maintenance') return;
  log('[Loaders.showError]', logged);
  // Over an order whose outcome is unknown no list has to tell that it failed too.
  const isTold = (text = '') =>
    text === message || text === translate('outcomeUnknown') || (trouble && text.endsWith(trouble));
  if (openAlerts.list.some((open) => open.kind !== 'sheet' && isTold(open.message))) return;
  const pressed = await alert.alert({
    title,
    message,
    buttons: [
      { text: 'Ok', style: 'cancel', id: 'cancel' },
      { text: 'Copy', style: 'default', id: 'copy' },
    ],
  });
  if (pressed === 'copy') await copyToClipboard(record);
}

/** The alert for errors that nobody expected. */
export const showError = (message: string, title = 'Error') => present(message, title, message);

/** For an order that may have been done, though nobody has said so and no trace shows it yet. */
export async function tellUnknownOutcome({ unknownOutcome }: HttpError) {
  if (localAuthStore.loginState === 'maintenance') return;
  const ok = { text: translate('sharedOkay'), style: 'cancel', id: 'cancel' } as const;
  const look = { text: translate('checkTransaction'), id: 'look' };
  const pressed = await alert.alert({
    title: unknownOutcome?.title,
    message: translate('outcomeUnknown'),
    buttons: unknownOutcome?.isPayment ? [ok, look] : [ok],
  });
  noteChange();
  emitter.emit('unknownOutcomeRead');
  if (pressed === 'look') checkTransaction(rootNavigation);
}

/**
 * Shows the backend's message, or else the failed call as JSON; "Copy" takes that in any case. Gives
 * false, which callers hand back as their own result.
 */
export function httpError(failure: HttpError, silent = false): false {
  if (failure.unknownOutcome) {
    if (!silent) tellUnknownOutcome(failure);
    return false;
  }
  const { config, response, message } = failure;
  if (!config) {
    log('[Bugsnag.httpError]', message);
    return false;
  }
  const trouble = {
    code: response?.status ?? -1,
    statusText: response?.statusText,
    message,
    body: response?.data,
  };
  const record = { url: config.url, ...trouble };
  if (!silent || !isProduction()) {
    const text = JSON.stringify(record);
    const ending = JSON.stringify(trouble).slice(1);
    present(backendMessage(failure) || text, 'Error', toLogText(record, config), text, ending);
  }
  return false;
}

/** Reporting must never break its caller. */
function safely(report: () => void) {
  try {
    report();
  } catch {}
}

/** One navigation trace. Route parameters hold PINs, passwords and tokens: only their names count. */
export function breadcrumb(name: string, data?: unknown) {
  const metadataKeys = data && typeof data === 'object' ? Object.keys(data) : undefined;
  if (!isProduction()) {
    log('BREADCRUMB: ', name, metadataKeys ?? '');
    return;
  }
  safely(() =>
    errorReporting.addBreadcrumb({
      category: 'app.navigation',
      message: name,
      data: { metadataKeys },
    }),
  );
}

export function addSentryDiagnosticBreadcrumb(
  category: string,
  message: string,
  data?: Record<string, unknown>,
) {
  safely(() => errorReporting.addBreadcrumb({ category, message, data, level: 'info' }));
}

export function setSentryDiagnosticContext(name: string, context: Record<string, unknown>) {
  safely(() => errorReporting.setContext(name, context));
}

export function setSentryDiagnosticTag(name: string, value: string) {
  safely(() => errorReporting.setTag(name, value));
}
