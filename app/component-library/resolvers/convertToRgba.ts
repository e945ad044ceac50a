import type { AnyColor, RawColor } from '../tokens/ColorName';
import { formatColor } from './formatColor';
import { parseColor } from './parseColor';
import { renderColor } from './renderColor';

/** Returns the color with this opacity, which replaces the color's own. */
export function convertToRgba(color: AnyColor, opacity: number): RawColor {
  const resolved = renderColor(color);
  const parsed = parseColor(resolved);
  return parsed ? formatColor({ ...parsed, a: opacity }) : resolved;
}
