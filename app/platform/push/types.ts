/** "blocked" means that the user refused for good. Only the system's settings can change that. */
export type PushPermission = 'granted' | 'denied' | 'blocked';

/** How the system shows a notification that arrives while the app is open. */
export interface PushPresentation {
  shouldShowBanner: boolean;
  shouldShowList: boolean;
  shouldPlaySound: boolean;
  shouldSetBadge: boolean;
}

export interface Push {
  checkPermission: () => Promise<PushPermission>;
  requestPermission: () => Promise<PushPermission>;
  getDevicePushToken: () => Promise<string>;
  setPresentation: (presentation: PushPresentation, onError: (error: unknown) => void) => void;
  openNotificationSettings: () => Promise<void>;
  setBadgeCount: (count: number) => Promise<void>;
}
