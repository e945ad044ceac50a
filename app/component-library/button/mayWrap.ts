import { mediaQueries } from '../screen/mediaQueries';
import { getTextScale } from '../text/getTextScale';

/** In characters of the usual size: what fits a button on a narrow phone, and on the narrowest. */
const LINE_LENGTH = 30;
const NARROWEST_LINE_LENGTH = 22;

/** Whether a label could be cut off on one line, so that its button has to be able to grow. */
export function mayWrap(label: string): boolean {
  const isNarrowest = mediaQueries().mediaWidth === 'small';
  const room = isNarrowest ? NARROWEST_LINE_LENGTH : LINE_LENGTH;
  return label.length * getTextScale() > room;
}
