import type { Breadcrumb, ErrorEvent, ReactNativeOptions } from '@sentry/react-native';
import type { ComponentType } from 'react';

export type { ErrorEvent };
export type EventHint = Parameters<NonNullable<ReactNativeOptions['beforeSend']>>[1];

export interface ReportingOptions {
  dsn: string;
  /** Answers null for an event that is not worth a report. */
  beforeSend: (event: ErrorEvent, hint: EventHint) => ErrorEvent | null;
}

export interface ErrorReporting {
  init(options: ReportingOptions): void;
  setTag(name: string, value: string): void;
  setContext(name: string, context: Record<string, unknown>): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  captureException(error: unknown): void;
  /** Takes the root component and gives the one to register. */
  wrap(root: ComponentType): ComponentType;
}
