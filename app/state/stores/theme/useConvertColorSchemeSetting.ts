import { useColorScheme } from 'react-native';

import { convertColorSchemeSetting } from './convertColorSchemeSetting';
import type { ColorSchemeSetting } from './useThemeStore';

export function useConvertColorSchemeSetting(setting: ColorSchemeSetting): 'light' | 'dark' {
  // Draws anew what follows the device.
  useColorScheme();
  return convertColorSchemeSetting(setting);
}
