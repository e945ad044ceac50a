/** How powerful the device is. Animations and experiments depend on it. */
export type DeviceClass = 'low' | 'medium' | 'high';

export interface DeviceInfo {
  platform: 'android';
  isIPad: false;
  isIPhone: false;
  isEmulator: boolean;
  /** Stays the same between launches. "unknown" if the device has no id. */
  uniqueId: string;
  manufacturer: string;
  modelName: string;
  systemVersion: string;
  apiLevel: number;
  /** The date of the installed security patches, or "unknown". */
  securityPatch: string;
  deviceClass: DeviceClass;
  appVersion: string;
  buildNumber: string;
  /** Returns how the user navigates back and home. Rejects if the device does not reveal it. */
  getNavigationMode: () => Promise<'gesture' | 'buttons'>;
  /** Milliseconds since the process started. */
  getTimeSinceStartup: () => Promise<number>;
}
