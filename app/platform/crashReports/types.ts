import type { ComponentType } from 'react';

export type Severity = 'debug' | 'info' | 'warning' | 'error' | 'fatal';

export interface Breadcrumb {
  category: string;
  message: string;
  data?: Record<string, unknown>;
  level?: Severity;
  /** Milliseconds since the epoch. Default: now. */
  timestamp?: number;
}

export interface ReportDetails {
  level?: Severity;
  /** Reports with the same one are grouped, whatever they say. */
  fingerprint?: string[];
  tags?: Record<string, string>;
  extras?: Record<string, unknown>;
}

export interface CrashReports {
  start: () => void;
  setUser: (id: string | null) => void;
  /** Stays on every later report. */
  setTag: (key: string, value: string) => void;
  addBreadcrumb: (breadcrumb: Breadcrumb) => void;
  captureException: (error: unknown, details?: ReportDetails) => void;
  captureMessage: (message: string, details?: ReportDetails) => void;
  /** Reports a crash and ends the app, to try the way of such reports. A browser runs on. */
  nativeCrash: () => void;
  /** Goes around the app's root component. */
  wrap: <Props extends object>(Root: ComponentType<Props>) => ComponentType<Props>;
}
