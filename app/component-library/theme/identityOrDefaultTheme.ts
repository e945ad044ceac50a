/*
 * Passes a valid theme through unchanged and replaces anything else by the default.
 */
import { getDefaultTheme } from './getDefaultTheme';
import { isThemeValid } from './isThemeValid';
import type { Theme } from './Theme';

export const identityOrDefaultTheme = (theme: unknown): Theme =>
  isThemeValid(theme) ? theme : getDefaultTheme();
