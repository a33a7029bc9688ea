import type { ErrorReporting, ReportingOptions } from './errorReporting.types';
import { firstScreen } from './firstScreen';
import { hearLog } from './log';

export type { ErrorEvent, EventHint } from './errorReporting.types';

type Kit = Omit<ErrorReporting, 'wrap'>;

let options: ReportingOptions | undefined;
let kit: Kit | undefined;
let isFetching = false;
/** What happened before the kit was there, in its order. */
let kept: ((kit: Kit) => void)[] = [];

function tell(report: (kit: Kit) => void) {
  if (kit) report(kit);
  else kept.push(report);
}

// The kit listens to uncaught errors by these two handlers of the window.
function keepError({ message, filename, lineno, colno, error }: ErrorEvent) {
  tell(() => window.onerror?.(message, filename, lineno, colno, error));
  fetchKit();
}

function keepRejection(event: PromiseRejectionEvent) {
  tell(() => window.onunhandledrejection?.(event));
  fetchKit();
}

async function fetchKit() {
  if (!options || isFetching) return;
  isFetching = true;
  try {
    const { errorReportingKit } = await import('./errorReportingKit');
    // A press gets in between.
    await new Promise((resolve) => setTimeout(resolve, 0));
    errorReportingKit.init(options);
    kit = errorReportingKit;
    removeEventListener('error', keepError);
    removeEventListener('unhandledrejection', keepRejection);
    hearLog(undefined);
    for (const report of kept) report(kit);
    kept = [];
  } catch {
    // The next error asks for it again.
    isFetching = false;
  }
}

/** The kit is a seventh of the app's code, so it comes after the first screen or the first error. */
export const errorReporting: ErrorReporting = {
  init(given) {
    options = given;
    addEventListener('error', keepError);
    addEventListener('unhandledrejection', keepRejection);
    hearLog((level, parts) => {
      const message = parts.filter((part) => typeof part !== 'object').join(' ');
      const data = { arguments: parts, logger: 'console' };
      errorReporting.addBreadcrumb({ category: 'console', level, message, data });
    });
    firstScreen.after(fetchKit);
  },
  setTag: (name, value) => tell((to) => to.setTag(name, value)),
  setContext: (name, context) => tell((to) => to.setContext(name, context)),
  addBreadcrumb(breadcrumb) {
    const timed = { timestamp: Date.now() / 1000, ...breadcrumb };
    tell((to) => to.addBreadcrumb(timed));
  },
  captureException(error) {
    tell((to) => to.captureException(error));
    fetchKit();
  },
  // What the kit's wrapper would note of presses, its listener on the page notes as well.
  wrap: (root) => root,
};
