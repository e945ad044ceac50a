/*
 * Resolves a color without an explicit theme, then swaps its alpha: `#FF0000` with 0.5 gives
 * `rgba(255, 0, 0, 0.5)`. An unparsable color comes back as resolved.
 */
import type { AnyColor, RawColor } from '../tokens/ColorName';
import { formatColor } from './formatColor';
import { parseColor } from './parseColor';
import { renderColor } from './renderColor';

/** Replaces the color's own opacity with `opacity`. */
export function convertToRgba(color: AnyColor, opacity: number): RawColor {
  const resolved = renderColor(color);
  const parsed = parseColor(resolved);
  return parsed ? formatColor({ ...parsed, a: opacity }) : resolved;
}
