/*
 * Turns a radius into a number for one theme. Numbers pass through unchanged; an unknown name logs
 * an error and gives 0.
 */
import { extractInternalThemeData } from '../theme/internalThemeData';
import type { Theme } from '../theme/Theme';
import type { RadiusName } from '../tokens/TokenName';
import { lookUpToken } from './lookUpToken';

export const bindBorderRadiusResolver =
  (theme: Theme) =>
  (token: RadiusName): number =>
    typeof token === 'number'
      ? token
      : lookUpToken(extractInternalThemeData(theme)?.dimensions, token, 0);
