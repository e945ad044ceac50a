import { formatColor } from './formatColor';
import { hslToRgb } from './parseColor';
import { renderColor } from './renderColor';

const SATURATION = 0.55;
const LIGHTNESS = 0.45;

/**
 * Resolves colors outside of components, such as for module-level styles, navigation themes and
 * drawings.
 */
export const CVColor = {
  render: renderColor,
  /** Returns a color with this hue, in degrees. White text and icons are legible on it. */
  createFromHue: (hue: number) => formatColor({ ...hslToRgb(hue, SATURATION, LIGHTNESS), a: 1 }),
};
