import { errorReporting } from '@/platform/errorReporting';

/** Error reports tell which sheets were open before. */
export function sheetBreadcrumb(message: string, data?: Record<string, unknown>) {
  errorReporting.addBreadcrumb({
    category: 'ui.bottom_sheet',
    type: 'default',
    level: 'info',
    message,
    data,
  });
}
