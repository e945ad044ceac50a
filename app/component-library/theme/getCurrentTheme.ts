import { convertColorSchemeSetting } from '~/state/stores/theme/convertColorSchemeSetting';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { getTheme } from './getTheme';

/**
 * Returns the theme for the color scheme that the user has set, for code outside of components. If
 * the user changes the setting, only later calls return the new theme.
 */
export const getCurrentTheme = () =>
  getTheme({ colorScheme: convertColorSchemeSetting(useThemeStore.getState().colorScheme) });
