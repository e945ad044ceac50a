import { getCurrentTheme } from '../theme/getCurrentTheme';
import type { Theme } from '../theme/Theme';
import type { AnyColor, RawColor } from '../tokens/ColorName';
import { resolveColor } from './resolveColor';

/**
 * Resolves a token, a palette name or a color value to a color value. Without a theme, it uses the
 * color scheme that the user has currently set.
 */
export function renderColor(color: AnyColor, theme?: Theme | null): RawColor {
  return resolveColor(color, () => theme ?? getCurrentTheme());
}
