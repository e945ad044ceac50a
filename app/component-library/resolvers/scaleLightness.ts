import { hslToRgb, type Rgba } from './parseColor';
import { toHsl } from './toHsl';

/** Multiplies the color's lightness. Its hue and saturation stay the same. */
export function scaleLightness(color: Rgba, factor: number): Rgba {
  const { hue, saturation, lightness } = toHsl(color);
  const scaled = Math.min(Math.max(lightness * factor, 0), 1);
  return { ...hslToRgb(hue, saturation, scaled), a: color.a };
}
