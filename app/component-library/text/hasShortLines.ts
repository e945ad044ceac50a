import { mediaQueries } from '../screen/mediaQueries';
import { getTextScale } from './getTextScale';

/**
 * The phone width in px at which a line of large text has as few letters as a line of normal text
 * on the narrowest phones.
 */
const NARROW_WITH_LARGE_TEXT = 360;

/** Returns whether a name next to an amount has little room. */
export function hasShortLines(): boolean {
  const { mediaWidth, screenWidth } = mediaQueries();
  return mediaWidth === 'small' || (getTextScale() > 1 && screenWidth <= NARROW_WITH_LARGE_TEXT);
}
