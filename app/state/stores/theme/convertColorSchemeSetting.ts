import type { ColorSchemeName } from 'react-native';
import { systemBars } from '~/platform/systemBars/systemBars';

import type { ColorSchemeSetting } from './useThemeStore';

/**
 * Returns the color scheme for a setting. Only "system" follows the device, and "unset" is light.
 */
export const convertColorSchemeSetting = (
  setting: ColorSchemeSetting,
  deviceScheme: ColorSchemeName | null | undefined = systemBars.getDeviceScheme(),
): 'light' | 'dark' =>
  setting === 'dark-mode' || (setting === 'system' && deviceScheme === 'dark') ? 'dark' : 'light';
