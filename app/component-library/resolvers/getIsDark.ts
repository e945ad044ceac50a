import type { Theme } from '../theme/Theme';
import type { AnyColor } from '../tokens/ColorName';
import { getLuminance } from './getContrastRatio';
import { parseColor } from './parseColor';
import { renderColor } from './renderColor';

// On a background with this luminance, white and black text have the same contrast.
const MIDDLE = 0.179;

/** Whether light text is more legible on the color than dark text. */
export function getIsDark(color: AnyColor, theme?: Theme): boolean {
  const parsed = parseColor(renderColor(color, theme));
  return parsed !== null && getLuminance(parsed) < MIDDLE;
}
