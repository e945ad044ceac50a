import type { RawColor } from '../tokens/ColorName';
import type { Rgba } from './parseColor';

const rounded = (value: number, digits: number) => Number(value.toFixed(digits));

/** Writes a color as `rgb()`, or as `rgba()` if it is translucent. */
export function formatColor({ r, g, b, a }: Rgba): RawColor {
  const channels = [r, g, b].map((value) => rounded(value, 0)).join(', ');
  return a < 1 ? `rgba(${channels}, ${rounded(a, 4)})` : `rgb(${channels})`;
}
