import { removeNonNumericCharacters as pickDigits } from '~/utilities/text/removeNonNumericCharacters';

function countCommonStart(one: string, other: string): number {
  const limit = Math.min(one.length, other.length);
  let count = 0;
  while (count < limit && one[count] === other[count]) count += 1;
  return count;
}

/** Whether characters were taken away and none put in their place: the caret tells it from typing over them. */
export const isDeletion = (previous: string, next: string, caret: number): boolean =>
  next.length < previous.length &&
  previous.startsWith(next.slice(0, caret)) &&
  previous.endsWith(next.slice(caret));

/**
 * Keys may come faster than the masked text is shown. Android then reports them behind what was typed,
 * where a comma hasn't become a point yet.
 */
export function followMask(next: string, last: { typed: string; masked: string }): string {
  if (next.slice(0, -1) === last.typed) return last.masked + next.slice(-1);
  const shorter = last.masked.slice(0, -1);
  const isShorter = next === last.typed.slice(0, -1) && pickDigits(next) === pickDigits(shorter);
  return isShorter ? shorter : next;
}

export interface PointEdit {
  text: string;
  /** The point in it was typed as a comma. */
  isComma: boolean;
}

/** Not behind a mere 0, which has no thousands. */
const THIRD_CENT = /[1-9].*\.\d{3}$/;

/** Digits that something parts which no amount has, or a scaled amount: "1e5", "50-60", "3k". */
const NO_AMOUNT = /\d\s*([^\d\s.,'’]+\s*\d|[km]\b)/i;

/**
 * A pasted amount may be written as it is elsewhere. Its last mark is the point, unless there are more
 * of the kind, or it parts the thousands of an amount.
 */
function readPasted(pasted: string, hasCents: boolean): string | null {
  if (NO_AMOUNT.test(pasted)) return null;
  const text = pasted.replace(/[.,]\D*$/, '');
  const point = Math.max(text.lastIndexOf('.'), text.lastIndexOf(','));
  const mark = text[point];
  if (!mark) return text;
  const isThousand = mark === ',' && hasCents && /,\d{3}\D*$/.test(text);
  if (text.indexOf(mark) !== point || isThousand) return text.replaceAll(mark, '');
  return `${text.slice(0, point).replace(/[.,]/g, '')}.${text.slice(point + 1)}`;
}

/**
 * Many phones offer no point beside their digits. Of typed commas only one at the end can be it:
 * elsewhere they part thousands. So did that one if a third digit is typed behind it where amounts
 * have cents.
 */
export function readTypedPoint(
  previous: PointEdit,
  next: string,
  { caret, hasCents }: { caret: number; hasCents: boolean },
): PointEdit {
  const start = countCommonStart(previous.text, next);
  const inserted = next.slice(start, caret);
  const isAtEnd = caret === next.length;
  if (isAtEnd && inserted === ',') return { text: `${next.slice(0, -1)}.`, isComma: true };
  if (inserted.length > 1) {
    const written = readPasted(inserted, hasCents);
    const text =
      written === null ? previous.text : next.slice(0, start) + written + next.slice(caret);
    return { text, isComma: false };
  }
  const isComma = previous.isComma && isAtEnd && start > previous.text.indexOf('.');
  if (isComma && hasCents && start === previous.text.length && THIRD_CENT.test(next)) {
    return { text: next.replace('.', ''), isComma: false };
  }
  return { text: next, isComma };
}

const COUNTED = /[\d.]/;

const pickCounted = (text: string): string => text.replace(/[^\d.]/g, '');
const countZeros = (text: string): number => pickCounted(text).search(/[^0]|$/);

/** Where the caret belongs once a mask has moved the typed digits. */
export function placeCaret(typed: string, caret: number, masked: string): number {
  // An amount loses and gains zeros at its front: "$01.50" is "$1.50", and "$.50" is "$0.50".
  const gained = countZeros(masked) - countZeros(typed);
  let left = pickCounted(typed.slice(0, caret)).length + gained;
  // Not before the "$" that has just been rubbed out and is there again: the next key would do the same.
  let place = Math.max(0, masked.search(COUNTED));
  while (place < masked.length && left > 0) {
    if (COUNTED.test(masked[place] ?? '')) left -= 1;
    place += 1;
  }
  return place;
}
