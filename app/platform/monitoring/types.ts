export type Tags = Record<string, unknown>;

export interface MonitoringConfiguration {
  clientToken: string;
  environment: string;
  applicationId: string;
  trackInteractions: boolean;
  trackResources: boolean;
  trackErrors: boolean;
  site: string;
  nativeCrashReportEnabled: boolean;
  /** The percentage of the app's runs that are recorded. */
  sessionSamplingRate: number;
  resourceTracingSamplingRate: number;
  /**
   * The hosts of the app's own services. Currently unused, because requests carry no trace headers.
   */
  firstPartyHosts: string[];
}

/** The part of a navigation container that view tracking needs. */
export interface TrackedNavigation {
  addListener: (event: 'state', listener: () => void) => unknown;
  getCurrentRoute: () => { key: string; name: string } | undefined;
}

/**
 * Records, for example, which screens open and how long requests take. The call of `start` also
 * sends the events that were recorded earlier.
 */
export interface Monitoring {
  start: (configuration: MonitoringConfiguration) => void;
  setUser: (id: string | null) => void;
  addAction: (name: string, context?: Tags) => void;
  startResource: (key: string, method: string, url: string) => void;
  stopResource: (key: string, statusCode: number, kind?: string) => void;
  addFeatureFlagEvaluation: (name: string, value: unknown) => void;
  /**
   * Starts to measure a duration, and returns the id of the measurement. Times are milliseconds
   * since the epoch and default to now.
   */
  startSpan: (name: string, tags?: Tags, startTime?: number) => Promise<string>;
  finishSpan: (id: string, tags?: Tags, endTime?: number) => Promise<void>;
  /** Records each screen that the navigation shows. */
  startViewTracking: (navigation: TrackedNavigation | null) => void;
  getGraphQLHeaders: (operation: {
    operationName: string;
    operationType: string;
  }) => Record<string, string>;
}
