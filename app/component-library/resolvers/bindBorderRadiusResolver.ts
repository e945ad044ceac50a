import { extractInternalThemeData } from '../theme/internalThemeData';
import type { Theme } from '../theme/Theme';
import type { dimensionsDefault } from '../tokens/dimensionsDefault';
import { lookUpToken } from './lookUpToken';

export type RadiusName = keyof typeof dimensionsDefault | number;

export const bindBorderRadiusResolver =
  (theme: Theme) =>
  (token: RadiusName): number =>
    typeof token === 'number'
      ? token
      : lookUpToken(extractInternalThemeData(theme)?.dimensions, token, 0);
