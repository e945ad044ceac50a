import type { RawColor } from '../tokens/ColorName';
import type { Rgba } from './parseColor';

/** Returns the color as `#RRGGBB`, without its opacity. */
export function toHexColor({ r, g, b }: Rgba): RawColor {
  const digits = [r, g, b].map((value) => Math.round(value).toString(16).padStart(2, '0'));
  return `#${digits.join('').toUpperCase()}`;
}
