import { getTextScale } from '../text/getTextScale';
import { measureWidth } from '../text/measureWidth';

const FONT = { fontFamily: 'ZUDO Text', fontWeight: '500' };
/** The caret stands behind the last digit. */
const CARET_WIDTH = 4;

interface Options {
  /** Where there is room. */
  fontSize: number;
  /** In px; 0 before it is known. */
  width: number;
  maxScale: number;
}

/** No platform draws the text of a field smaller by itself: it would lose the end of its amount. */
export function fitFontSize(text: string, { fontSize, width, maxScale }: Options): number {
  const drawn = fontSize * getTextScale(maxScale);
  // Figures are set in equal widths.
  const needed = measureWidth(text.replace(/\d/g, '0'), { ...FONT, fontSize: drawn });
  const room = width - CARET_WIDTH;
  return room <= 0 || needed <= room ? fontSize : Math.floor((fontSize * room) / needed);
}
