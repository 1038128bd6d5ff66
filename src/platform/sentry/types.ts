export type SentryLevel = 'fatal' | 'error' | 'warning' | 'info' | 'debug' | 'log';

export interface SentryBreadcrumb {
  category?: string;
  message?: string;
  level?: SentryLevel;
  type?: string;
  /** Seconds since the epoch, with fractions. */
  timestamp?: number;
  data?: Record<string, unknown>;
}

interface ExceptionValue {
  type?: string;
  value?: string;
  mechanism?: { synthetic?: boolean };
}

/** What the before-send step reads and changes of a report. */
export interface SentryReport {
  breadcrumbs?: SentryBreadcrumb[];
  exception?: { values?: ExceptionValue[] };
  extra?: Record<string, unknown>;
}

export interface SentryOptions {
  dsn: string;
  environment: string;
  beforeSend(report: SentryReport, originalException: unknown): void;
}

export interface ErrorReportScope {
  level: SentryLevel;
  tags: Record<string, string>;
  /** Kept both as a context of this name and as the report's extras. */
  context: { name: string; fields: Record<string, unknown> };
}

export interface Sentry {
  /** Session tracking and tracing on, automatic console, fetch and XHR breadcrumbs off. */
  initialize(options: SentryOptions): void;
  addBreadcrumb(breadcrumb: SentryBreadcrumb): void;
  captureError(error: Error, scope: ErrorReportScope): void;
  captureMessage(message: string, level: SentryLevel): void;
  setUser(user: { id: string; email: string; username: string } | null): void;
  setContext(name: string, fields: Record<string, unknown>): void;
  setTag(key: string, value: string): void;
}
