/*
 * Turns an opacity into a number for one theme. Numbers pass through unchanged; an unknown name
 * gives 1, fully opaque.
 */
import { extractInternalThemeData } from '../theme/internalThemeData';
import type { Theme } from '../theme/Theme';
import type { OpacityName } from '../tokens/TokenName';
import { lookUpToken } from './lookUpToken';

export const bindOpacityResolver =
  (theme: Theme) =>
  (token: OpacityName): number =>
    typeof token === 'number'
      ? token
      : lookUpToken(extractInternalThemeData(theme)?.utilities, token, 1);
