import type { Theme } from '../theme/Theme';
import type { AnyColor } from '../tokens/ColorName';
import { getLuminance } from './getContrastRatio';
import { parseColor } from './parseColor';
import { renderColor } from './renderColor';

// Where white and black text contrast equally.
const MIDDLE = 0.179;

/** Whether light text stands out better on the colour than dark text does. */
export function getIsDark(color: AnyColor, theme?: Theme): boolean {
  const parsed = parseColor(renderColor(color, theme));
  return parsed !== null && getLuminance(parsed) < MIDDLE;
}
