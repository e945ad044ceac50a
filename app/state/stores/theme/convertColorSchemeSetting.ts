import { Appearance, type ColorSchemeName } from 'react-native';

import type { ColorSchemeSetting } from './useThemeStore';

/** Only "system" follows the device; nobody who has not chosen gets the dark scheme. */
export const convertColorSchemeSetting = (
  setting: ColorSchemeSetting,
  deviceScheme: ColorSchemeName | null | undefined = Appearance.getColorScheme(),
): 'light' | 'dark' =>
  setting === 'dark-mode' || (setting === 'system' && deviceScheme === 'dark') ? 'dark' : 'light';
