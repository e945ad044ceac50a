import { mediaQueries } from '../screen/mediaQueries';
import { getTextScale } from './getTextScale';

/** With large text, a phone of this width fits as few letters on a line as the narrowest phones. */
const NARROW_WITH_LARGE_TEXT = 360;

/** Returns whether a name next to an amount has little room. */
export function hasShortLines(): boolean {
  const { mediaWidth, screenWidth } = mediaQueries();
  return mediaWidth === 'small' || (getTextScale() > 1 && screenWidth <= NARROW_WITH_LARGE_TEXT);
}
