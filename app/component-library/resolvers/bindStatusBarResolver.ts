/*
 * Looks up the status bar style in the theme's `utilities`. An unknown token logs an error and
 * gives 'dark'.
 */
import { extractInternalThemeData } from '../theme/internalThemeData';
import type { Theme } from '../theme/Theme';
import type { StatusBarToken } from '../tokens/TokenName';
import { lookUpToken } from './lookUpToken';

export const bindStatusBarResolver =
  (theme: Theme) =>
  (token: StatusBarToken): 'light' | 'dark' =>
    lookUpToken(extractInternalThemeData(theme)?.utilities, token, 'dark');
