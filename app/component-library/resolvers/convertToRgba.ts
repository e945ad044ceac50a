import type { AnyColor, RawColor } from '../tokens/ColorName';
import { formatColor } from './formatColor';
import { parseColor } from './parseColor';
import { renderColor } from './renderColor';

/** The colour at the given opacity, whatever opacity it has itself. */
export function convertToRgba(color: AnyColor, opacity: number): RawColor {
  const resolved = renderColor(color);
  const parsed = parseColor(resolved);
  return parsed ? formatColor({ ...parsed, a: opacity }) : resolved;
}
