/*
 * Resolves a setting with the device scheme from a hook, instead of the getter that
 * `convertColorSchemeSetting` uses by default.
 */
import { systemBars } from '~/platform/systemBars/systemBars';

import { convertColorSchemeSetting } from './convertColorSchemeSetting';
import type { ColorSchemeSetting } from './useThemeStore';

export const useConvertColorSchemeSetting = (setting: ColorSchemeSetting): 'light' | 'dark' =>
  convertColorSchemeSetting(setting, systemBars.useDeviceScheme());
