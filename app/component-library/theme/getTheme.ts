import { logger } from '~/utilities/logger/logger';
import { darkModeTheme } from './darkModeTheme';
import { getDefaultTheme } from './getDefaultTheme';
import { lightModeTheme } from './lightModeTheme';
import type { Theme, ThemeConfig } from './Theme';

/**
 * Returns one of two constant themes. A new object on each call would make all components that use
 * the theme render again.
 */
export function getTheme({ colorScheme }: ThemeConfig): Theme {
  if (colorScheme === 'light') return lightModeTheme;
  if (colorScheme === 'dark') return darkModeTheme;
  logger.warn('getTheme called with unexpected config', {
    error: new Error(`Unsupported color scheme: ${String(colorScheme)}`),
  });
  return getDefaultTheme();
}
