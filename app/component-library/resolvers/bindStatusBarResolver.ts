import { extractInternalThemeData } from '../theme/internalThemeData';
import type { Theme } from '../theme/Theme';
import type { colorsStatusBarLight } from '../tokens/colorsStatusBarLight';
import { lookUpToken } from './lookUpToken';

export type StatusBarToken = keyof typeof colorsStatusBarLight;

export const bindStatusBarResolver =
  (theme: Theme) =>
  (token: StatusBarToken): 'light' | 'dark' =>
    lookUpToken(extractInternalThemeData(theme)?.utilities, token, 'dark');
