import type { ComponentType } from 'react';

export type Severity = 'debug' | 'info' | 'warning' | 'error' | 'fatal';

export interface Breadcrumb {
  category: string;
  message: string;
  data?: Record<string, unknown>;
  level?: Severity;
  /** Milliseconds since the epoch. Defaults to now. */
  timestamp?: number;
}

export interface ReportDetails {
  level?: Severity;
  /** Reports with the same fingerprint are grouped, even if their messages differ. */
  fingerprint?: string[];
  tags?: Record<string, string>;
  extras?: Record<string, unknown>;
}

export interface CrashReports {
  start: () => void;
  setUser: (id: string | null) => void;
  /** Adds a tag to every later report. */
  setTag: (key: string, value: string) => void;
  addBreadcrumb: (breadcrumb: Breadcrumb) => void;
  captureException: (error: unknown, details?: ReportDetails) => void;
  captureMessage: (message: string, details?: ReportDetails) => void;
  /**
   * Reports a simulated crash and ends the app, to test the crash reports. In a browser, the app
   * keeps running.
   */
  nativeCrash: () => void;
  wrap: <Props extends object>(Root: ComponentType<Props>) => ComponentType<Props>;
}
