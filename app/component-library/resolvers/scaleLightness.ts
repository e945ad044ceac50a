import { hslToRgb, type Rgba } from './parseColor';

/** Multiplies the colour's lightness, keeping its hue and saturation. */
export function scaleLightness(color: Rgba, factor: number): Rgba {
  const [r, g, b] = [color.r / 255, color.g / 255, color.b / 255];
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const range = max - min;
  const lightness = (max + min) / 2;

  let hue = 0;
  if (range > 0) {
    if (max === r) hue = ((g - b) / range) * 60;
    else if (max === g) hue = ((b - r) / range + 2) * 60;
    else hue = ((r - g) / range + 4) * 60;
  }
  const saturation = range === 0 ? 0 : range / (1 - Math.abs(2 * lightness - 1));

  const scaled = Math.min(Math.max(lightness * factor, 0), 1);
  return { ...hslToRgb(hue, saturation, scaled), a: color.a };
}
