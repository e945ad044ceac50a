import type { OpacityName } from '../tokens/TokenName';
import { parseColor } from '../resolvers/parseColor';
import { toHexColor } from '../resolvers/toHexColor';
import type { Theme } from '../theme/Theme';
import type { AnyColor, RawColor } from '../tokens/ColorName';

interface Options {
  baseColor: AnyColor;
  opacity: OpacityName;
  backgroundColor: AnyColor;
  theme: Theme;
}

/**
 * Returns how `baseColor` looks on the background at this opacity, as an opaque color. A
 * translucent color would let content under the container show through.
 */
export function createLightenedContainerColor({
  baseColor,
  opacity,
  backgroundColor,
  theme,
}: Options): RawColor {
  const background = theme.color(backgroundColor);
  const over = parseColor(theme.color(baseColor));
  const under = parseColor(background);
  // Logs no error, because `theme.color` has already logged a color that cannot be read.
  if (!over || !under) return background;

  const share = theme.opacity(opacity);
  const mix = (name: 'r' | 'g' | 'b') => over[name] * share + under[name] * (1 - share);
  return toHexColor({ r: mix('r'), g: mix('g'), b: mix('b'), a: 1 });
}
