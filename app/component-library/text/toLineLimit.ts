import { getTextScale } from './getTextScale';
import { hasShortLines } from './hasShortLines';

/** Subtracted from the text scale, because a slightly larger text needs no further line. */
const SLIGHT = 0.2;

/**
 * From this text scale on, a text may have an extra line, because only a few words fit on each
 * line.
 */
const LARGE = 1.5;

/**
 * Returns the maximum number of lines for the current text size. `lines` is the maximum for the
 * normal text size on a normal phone.
 */
export function toLineLimit(lines: number): number {
  const scale = getTextScale();
  // Adds a line for very large texts, and on narrow phones, where a name next to an amount has little
  // room.
  const isTight = scale >= LARGE || hasShortLines();
  return Math.ceil(lines * (scale - SLIGHT)) + (isTight ? 1 : 0);
}
