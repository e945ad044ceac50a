import type { Rgba } from './parseColor';

/**
 * Returns the hue in degrees (from 0 to below 360), and the saturation and lightness from 0 to 1.
 */
export function toHsl(color: Rgba): { hue: number; saturation: number; lightness: number } {
  const [r, g, b] = [color.r / 255, color.g / 255, color.b / 255];
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const range = max - min;
  const lightness = (max + min) / 2;
  if (range === 0) return { hue: 0, saturation: 0, lightness };

  let sixths = (r - g) / range + 4;
  if (max === r) sixths = (g - b) / range;
  else if (max === g) sixths = (b - r) / range + 2;
  return {
    hue: (sixths * 60 + 360) % 360,
    saturation: range / (1 - Math.abs(2 * lightness - 1)),
    lightness,
  };
}
