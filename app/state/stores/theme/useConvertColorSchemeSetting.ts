import { useColorScheme } from 'react-native';

import { convertColorSchemeSetting } from './convertColorSchemeSetting';
import type { ColorSchemeSetting } from './useThemeStore';

export function useConvertColorSchemeSetting(setting: ColorSchemeSetting): 'light' | 'dark' {
  const deviceScheme = useColorScheme();
  return convertColorSchemeSetting(setting, deviceScheme ?? null);
}
