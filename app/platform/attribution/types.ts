export interface AttributionConfiguration {
  apiKey: string;
  secret: string;
  skAdNetworkEnabled: boolean;
  limitDataSharing: boolean;
  onDeviceMeasurement: { enabled: boolean; timeoutInterval: number };
  facebookAppId: string;
}

/** Reports events to the SDK that finds out which ad campaign a user came from. */
export interface Attribution {
  start: (configuration: AttributionConfiguration) => void;
  eventWithArgs: (name: string, args: Record<string, unknown>) => void;
  customRevenue: (name: string, currency: string, amount: number) => void;
  setCustomUserId: (userId: string) => void;
  unsetCustomUserId: () => void;
  setDeviceCustomUserId: (userId: string) => void;
  /** The device's push token, with which the SDK detects that the app was uninstalled. */
  setUninstallToken: (token: string) => void;
  limitDataSharing: (isLimited: boolean) => void;
  /** Stops sending events for good, even after a restart. */
  stopAllTracking: () => void;
}
