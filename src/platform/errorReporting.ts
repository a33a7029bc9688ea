import { wrap } from '@sentry/react-native';
import type { ErrorReporting } from './errorReporting.types';
import { errorReportingKit } from './errorReportingKit';

export type { ErrorEvent, EventHint } from './errorReporting.types';

export const errorReporting: ErrorReporting = { ...errorReportingKit, wrap };
