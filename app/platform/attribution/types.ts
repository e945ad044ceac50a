export interface AttributionConfiguration {
  apiKey: string;
  secret: string;
  skAdNetworkEnabled: boolean;
  limitDataSharing: boolean;
  onDeviceMeasurement: { enabled: boolean; timeoutInterval: number };
  facebookAppId: string;
}

/** Tells which campaign brought a user. */
export interface Attribution {
  start: (configuration: AttributionConfiguration) => void;
  eventWithArgs: (name: string, args: Record<string, unknown>) => void;
  customRevenue: (name: string, currency: string, amount: number) => void;
  setCustomUserId: (userId: string) => void;
  unsetCustomUserId: () => void;
  setDeviceCustomUserId: (userId: string) => void;
  /** The device's push token, by which the kit learns of an uninstallation. */
  setUninstallToken: (token: string) => void;
  limitDataSharing: (isLimited: boolean) => void;
  /** Nothing is sent any more, also after a restart. */
  stopAllTracking: () => void;
}
