import { convertColorSchemeSetting } from '~/state/stores/theme/convertColorSchemeSetting';
import type { ColorSchemeSetting } from '~/state/stores/theme/useThemeStore';

/** The bank window knows two looks and can't ask the device for its own. */
export const mapColorSchemeSetting = (setting: ColorSchemeSetting): 'light' | 'dark' =>
  convertColorSchemeSetting(setting);
