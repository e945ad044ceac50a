/** A word for how strong the device is. Motion and experiments depend on it. */
export type DeviceClass = 'low' | 'medium' | 'high';

export interface DeviceInfo {
  platform: 'android';
  isIPad: false;
  isIPhone: false;
  isEmulator: boolean;
  /** Stays the same between launches; "unknown" for a device without one. */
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
  /** How the user goes back and home. Raises where nothing tells. */
  getNavigationMode: () => Promise<'gesture' | 'buttons'>;
  /** Milliseconds since the process started. */
  getTimeSinceStartup: () => Promise<number>;
}
