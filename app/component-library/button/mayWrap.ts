import { mediaQueries } from '../screen/mediaQueries';
import { getTextScale } from '../text/getTextScale';

/**
 * The number of characters that fit on one line of a button at the default text size. The narrowest
 * phones have their own limit.
 */
const LINE_LENGTH = 30;
const NARROWEST_LINE_LENGTH = 22;

/** Returns whether a label may be too long for one line. If so, its button must be able to grow. */
export function mayWrap(label: string): boolean {
  const isNarrowest = mediaQueries().mediaWidth === 'small';
  const room = isNarrowest ? NARROWEST_LINE_LENGTH : LINE_LENGTH;
  return label.length * getTextScale() > room;
}
