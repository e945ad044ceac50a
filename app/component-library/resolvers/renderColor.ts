import { getCurrentTheme } from '../theme/getCurrentTheme';
import type { Theme } from '../theme/Theme';
import type { AnyColor, RawColor } from '../tokens/ColorName';
import { resolveColor } from './resolveColor';

/**
 * Turns a token, palette name or colour value into the value to draw with. Without a theme it
 * follows the stored appearance setting at the time of the call.
 */
export function renderColor(color: AnyColor, theme?: Theme | null): RawColor {
  return resolveColor(color, () => theme ?? getCurrentTheme());
}
