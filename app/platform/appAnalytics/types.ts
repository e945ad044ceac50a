export interface AppAnalytics {
  logEvent: (name: string, parameters: Record<string, unknown>) => Promise<void>;
  setUserId: (userId: string | null) => Promise<void>;
  /** Matches the address with ad clicks on the device itself: it is never sent. */
  initiateOnDeviceConversionMeasurement: (email: string) => Promise<void>;
}
