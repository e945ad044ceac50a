export interface AppAnalytics {
  logEvent: (name: string, parameters: Record<string, unknown>) => Promise<void>;
  setUserId: (userId: string | null) => Promise<void>;
  /**
   * Matches the email address with ad clicks on the device itself, so the address is never sent.
   */
  initiateOnDeviceConversionMeasurement: (email: string) => Promise<void>;
}
