import type { ComponentType } from 'react';
import type { ColorSchemeName } from 'react-native';

export interface NavigationBarProps {
  /** The color of the system's buttons. */
  style: 'light' | 'dark';
}

/** Controls the colors of what the system shows, such as its buttons and native dialogs. */
export interface SystemBars {
  /**
   * Sets the color of the buttons in Android's navigation bar while this component is rendered. If
   * several `NavigationBar` components are rendered, the last one applies.
   */
  NavigationBar: ComponentType<NavigationBarProps>;
  /** Sets the color scheme of native dialogs and web pages. "auto" follows the device. */
  setColorScheme: (scheme: 'light' | 'dark' | 'auto') => void;
  /** Returns the color scheme of the device, not that of the app. */
  getDeviceScheme: () => ColorSchemeName | null;
  /**
   * Returns the same as `getDeviceScheme`, and renders the component again when the scheme changes.
   */
  useDeviceScheme: () => ColorSchemeName | null;
}
