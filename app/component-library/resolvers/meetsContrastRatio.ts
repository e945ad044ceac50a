import type { Theme } from '../theme/Theme';
import type { AnyColor } from '../tokens/ColorName';
import { getContrastRatio } from './getContrastRatio';
import { renderColor } from './renderColor';

/** The required contrast of large text, icons and the borders of controls. */
const GRAPHICS_RATIO = 3;

export const meetsContrastRatio = (
  foreground: AnyColor,
  background: AnyColor,
  theme?: Theme,
  ratio = GRAPHICS_RATIO,
): boolean =>
  getContrastRatio(renderColor(foreground, theme), renderColor(background, theme)) >= ratio;
