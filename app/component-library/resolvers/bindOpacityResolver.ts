import { extractInternalThemeData } from '../theme/internalThemeData';
import type { Theme } from '../theme/Theme';
import type { colorsOpacityLight } from '../tokens/colorsOpacityLight';
import { lookUpToken } from './lookUpToken';

export type OpacityName = keyof typeof colorsOpacityLight | number;

export const bindOpacityResolver =
  (theme: Theme) =>
  (token: OpacityName): number =>
    typeof token === 'number'
      ? token
      : lookUpToken(extractInternalThemeData(theme)?.utilities, token, 1);
