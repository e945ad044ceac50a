import { getTextScale } from '~/component-library';
import { measureWidth } from '~/component-library/text/measureWidth';

const FONT_SIZE = 12;
const FONT = { fontFamily: 'ZUDO Text', fontWeight: '400' };
const AROUND_TEXT = 6 + 8 + 12;

const widths = new Map<string, number>();

/** Returns the width of a chip, in px. Measures each text only once. */
export function getChipWidth(text: string): number {
  let width = widths.get(text);
  if (width === undefined) {
    width = measureWidth(text, { ...FONT, fontSize: FONT_SIZE * getTextScale() }) + AROUND_TEXT;
    widths.set(text, width);
  }
  return width;
}
