import type { ColorSchemeName } from 'react-native';
import { systemBars } from '~/platform/systemBars/systemBars';

import type { ColorSchemeSetting } from './useThemeStore';

/** Only "system" follows the device; nobody who has not chosen gets the dark scheme. */
export const convertColorSchemeSetting = (
  setting: ColorSchemeSetting,
  deviceScheme: ColorSchemeName | null | undefined = systemBars.getDeviceScheme(),
): 'light' | 'dark' =>
  setting === 'dark-mode' || (setting === 'system' && deviceScheme === 'dark') ? 'dark' : 'light';
