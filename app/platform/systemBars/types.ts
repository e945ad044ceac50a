import type { ComponentType } from 'react';
import type { ColorSchemeName } from 'react-native';

export interface NavigationBarProps {
  /** The colour of the system's buttons. */
  style: 'light' | 'dark';
}

/** What the system draws around the app's own screens. */
export interface SystemBars {
  /** Holds as long as it is drawn; of several, the one drawn last. */
  NavigationBar: ComponentType<NavigationBarProps>;
  /** The scheme of native dialogs and web pages. "auto" follows the device. */
  setColorScheme: (scheme: 'light' | 'dark' | 'auto') => void;
  /** The device's own scheme, whatever the app's is. */
  getDeviceScheme: () => ColorSchemeName | null;
  /** The same, drawn anew when it changes. */
  useDeviceScheme: () => ColorSchemeName | null;
}
