import { formatColor } from './formatColor';
import { hslToRgb } from './parseColor';
import { renderColor } from './renderColor';

const SATURATION = 0.55;
const LIGHTNESS = 0.45;

/** Colours for places without a component: module-level styles, navigation themes, drawings. */
export const CVColor = {
  render: renderColor,
  /** The colour of a hue in degrees. White text and icons stay legible on each of them. */
  createFromHue: (hue: number) => formatColor({ ...hslToRgb(hue, SATURATION, LIGHTNESS), a: 1 }),
};
