import { NavigationBar } from 'expo-navigation-bar';
import { Appearance } from 'react-native';
import type { SystemBars } from './types';

// While the app has a scheme of its own, the system tells that one for the device's.
let isOwn = false;
let deviceScheme = Appearance.getColorScheme();
Appearance.addChangeListener(({ colorScheme }) => {
  if (!isOwn) deviceScheme = colorScheme;
});

export const systemBars: SystemBars = {
  NavigationBar,
  setColorScheme(scheme) {
    isOwn = scheme !== 'auto';
    Appearance.setColorScheme(scheme);
  },
  getDeviceScheme: () => deviceScheme,
};
