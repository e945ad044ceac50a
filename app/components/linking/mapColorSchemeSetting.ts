import { convertColorSchemeSetting } from '~/state/stores/theme/convertColorSchemeSetting';
import type { ColorSchemeSetting } from '~/state/stores/theme/useThemeStore';

/**
 * Returns the color scheme for the bank's sign-in window, which cannot follow the device's setting.
 */
export const mapColorSchemeSetting = (setting: ColorSchemeSetting): 'light' | 'dark' =>
  convertColorSchemeSetting(setting);
