import { getCurrentTheme } from '../theme/getCurrentTheme';
import type { Theme } from '../theme/Theme';
import type { AnyColor, RawColor } from '../tokens/ColorName';
import { resolveColor } from './resolveColor';

/**
 * Returns the value of a named color, and leaves a color value such as `#FFFFFF` unchanged. Without
 * a `theme`, uses the user's current color scheme.
 */
export function renderColor(color: AnyColor, theme?: Theme | null): RawColor {
  return resolveColor(color, () => theme ?? getCurrentTheme());
}
