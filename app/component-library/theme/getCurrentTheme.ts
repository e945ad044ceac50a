import { convertColorSchemeSetting } from '~/state/stores/theme/convertColorSchemeSetting';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { getTheme } from './getTheme';

/**
 * The theme of the stored appearance setting, for code outside components. Not reactive: later
 * changes of the setting affect only later calls.
 */
export const getCurrentTheme = () =>
  getTheme({ colorScheme: convertColorSchemeSetting(useThemeStore.getState().colorScheme) });
