import { convertColorSchemeSetting } from '~/state/stores/theme/convertColorSchemeSetting';
import type { ColorSchemeSetting } from '~/state/stores/theme/useThemeStore';

/**
 * Converts the setting "system" to light or dark, because the bank's sign-in window cannot follow
 * the device.
 */
export const mapColorSchemeSetting = (setting: ColorSchemeSetting): 'light' | 'dark' =>
  convertColorSchemeSetting(setting);
