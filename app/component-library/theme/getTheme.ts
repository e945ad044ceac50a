import { logger } from '~/utilities/logger/logger';
import { darkModeTheme } from './darkModeTheme';
import { getDefaultTheme } from './getDefaultTheme';
import { lightModeTheme } from './lightModeTheme';
import type { Theme, ThemeConfig } from './Theme';

/** Returns the theme of a color scheme. It is the same object on every call. */
export function getTheme({ colorScheme }: ThemeConfig): Theme {
  if (colorScheme === 'light') return lightModeTheme;
  if (colorScheme === 'dark') return darkModeTheme;
  logger.warn('getTheme called with unexpected config', {
    error: new Error(`Unsupported color scheme: ${String(colorScheme)}`),
  });
  return getDefaultTheme();
}
