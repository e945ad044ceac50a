import { getTextScale } from '../text/getTextScale';
import { measureWidth } from '../text/measureWidth';

const FONT = { fontFamily: 'ZUDO Text', fontWeight: '500' };
/** The room for the caret after the last digit, in px. */
const CARET_WIDTH = 4;

interface Options {
  /** The font size to use if the text fits. */
  fontSize: number;
  /** The width of the field in px, or 0 before it is measured. */
  width: number;
  maxScale: number;
}

/**
 * Returns a font size at which the whole text fits its field. Text fields do not shrink a long
 * amount themselves, but cut off its end.
 */
export function fitFontSize(text: string, { fontSize, width, maxScale }: Options): number {
  const drawn = fontSize * getTextScale(maxScale);
  // All digits are as wide as a 0, because the field uses tabular figures.
  const needed = measureWidth(text.replace(/\d/g, '0'), { ...FONT, fontSize: drawn });
  const room = width - CARET_WIDTH;
  return room <= 0 || needed <= room ? fontSize : Math.floor((fontSize * room) / needed);
}
