function countCommonStart(one: string, other: string): number {
  const limit = Math.min(one.length, other.length);
  let count = 0;
  while (count < limit && one[count] === other[count]) count += 1;
  return count;
}

export interface Edit {
  text: string;
  /** The position of the caret after the edit. */
  caret: number;
}

/**
 * Finds the characters that an edit removed and inserted. Returns null if `before` is not the text
 * that was edited.
 */
function findReplacement(before: string, { text, caret }: Edit) {
  const behind = text.slice(caret);
  if (!before.endsWith(behind)) return null;
  const front = before.slice(0, before.length - behind.length);
  const start = countCommonStart(front, text.slice(0, caret));
  return { start, removed: front.slice(start), inserted: text.slice(start, caret) };
}

export function isDeletion(before: string, edit: Edit): boolean {
  const replacement = findReplacement(before, edit);
  return replacement !== null && replacement.inserted === '' && replacement.removed !== '';
}

const countReplaced = (before: string, edit: Edit): number => {
  const replacement = findReplacement(before, edit);
  return replacement ? replacement.removed.length + replacement.inserted.length : Infinity;
};

/**
 * Replaces a typed character that the field rejects. The field still shows the character for a
 * moment, so the positions of the others must not change.
 */
const DROPPED = '\0';

export const removeDropped = (text: string): string => text.replaceAll(DROPPED, '');

/**
 * Replaces the typed character in front of the caret with `DROPPED`, because the field rejects it.
 */
export const dropKey = ({ text, caret }: Edit): string =>
  text.slice(0, caret - 1) + DROPPED + text.slice(caret);

export interface LastEdit {
  typed: Edit;
  /**
   * The typed text, but with a decimal point instead of a comma, and with `DROPPED` instead of
   * rejected characters.
   */
  read: string;
  /** Whether the decimal point was typed as a comma. */
  isComma: boolean;
  /** The masked text, which the field shows once React has rendered. */
  masked: string;
}

/**
 * Returns the state of a field before its first edit. `shown` differs from `text` if the field
 * shows dots instead of digits.
 */
export const startEditing = (text: string, shown = text): LastEdit => ({
  typed: { text: shown, caret: text.length },
  read: text,
  isComma: false,
  masked: text,
});

/**
 * Finds the text that the user edited, which is usually the masked text. On a busy phone, the user
 * may type the next key while the field still shows the unmasked text.
 */
export function findEdited(edit: Edit, last: LastEdit): { before: string; edit: Edit } {
  const { typed, read, masked } = last;
  const ofMasked = countReplaced(masked, edit);
  const ofTyped = countReplaced(typed.text, edit);
  // Assumes that the caret is at the end, because Android's autofill may wrongly report it at the
  // start.
  if (edit.caret === 0 && Math.min(ofMasked, ofTyped) === Infinity) {
    return { before: masked, edit: { text: edit.text, caret: edit.text.length } };
  }
  const replacement = findReplacement(typed.text, edit);
  if (!replacement || ofMasked <= ofTyped) return { before: masked, edit };
  const { start, removed, inserted } = replacement;
  const typedEnd = start + removed.length;
  const end = typedEnd < typed.caret ? typedEnd : typedEnd + read.length - typed.text.length;
  const front = read.slice(0, Math.max(0, end - removed.length)) + inserted;
  return { before: read, edit: { text: front + read.slice(end), caret: front.length } };
}

interface PointEdit {
  text: string;
  isComma: boolean;
}

/**
 * Matches three digits after a decimal point, as in `5.000`. If the user typed a comma there, it
 * separates thousands. Does not match `0.125`, because an amount below 1 has no thousands.
 */
const THIRD_CENT = /[1-9].*\.\d{3}$/;

/** Matches digits that are not one plain amount, such as "1e5", "50-60" or "3k". */
const NO_AMOUNT = /\d\s*([^\d\s.,'’]+\s*\d|[km]\b)/i;

/**
 * Reads a pasted amount, even with a decimal comma: `1.234,56` becomes `1234.56`. In a money field,
 * a comma before the last three digits separates thousands: `5,000` becomes `5000`. Returns null if
 * the text is no amount.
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
 * Matches three or more digits. The user cannot type a decimal point in front of them, because
 * cents have only two digits.
 */
const MORE_THAN_CENTS = /\d\D*\d\D*\d/;

/**
 * Reads a typed comma as a decimal point, because many number keyboards have no point. In a money
 * field, a comma before three digits separates thousands: `12,5` becomes `$12.5`, but `5,000`
 * becomes `$5,000`.
 */
export function readTypedPoint(previous: PointEdit, edit: Edit, hasCents: boolean): PointEdit {
  const { text: next, caret } = edit;
  const { start, inserted } = findReplacement(previous.text, edit) ?? { start: 0, inserted: next };
  const behind = next.slice(caret);
  const isTooEarly = hasCents && MORE_THAN_CENTS.test(behind);
  if (inserted === '.' || (inserted === ',' && !isTooEarly)) {
    return isTooEarly || previous.text.includes('.')
      ? { text: dropKey(edit), isComma: previous.isComma }
      : {
          text: `${next.slice(0, caret - 1)}.${behind}`,
          isComma: inserted === ',' && behind === '',
        };
  }
  if (inserted.length > 1) {
    const written = readPasted(inserted, hasCents);
    return {
      text: written === null ? previous.text : next.slice(0, start) + written + behind,
      isComma: false,
    };
  }
  const isComma = previous.isComma && behind === '' && start > previous.text.indexOf('.');
  if (isComma && hasCents && start === previous.text.length && THIRD_CENT.test(next)) {
    return { text: next.replace('.', ''), isComma: false };
  }
  return { text: next, isComma };
}

const COUNTED = /[\d.]/;

const pickCounted = (text: string): string => text.replace(/[^\d.]/g, '');

/**
 * Counts the digits that the mask added at the front: 1 if "$.50" became "$0.50". If the mask
 * removed a digit, returns -1, for example after "$01.50" became "$1.50".
 */
function countGained(typed: string, masked: string): number {
  const [before, after] = [pickCounted(typed), pickCounted(masked)];
  return before.endsWith(after) || after.endsWith(before) ? after.length - before.length : 0;
}

/** Returns the caret's position in the masked text. The caret stays after the same digit. */
export function placeCaret(typed: string, caret: number, masked: string): number {
  const start = masked === '' ? -1 : typed.indexOf(masked);
  if (start >= 0) return Math.min(Math.max(0, caret - start), masked.length);
  let left = pickCounted(typed.slice(0, caret)).length + countGained(typed, masked);
  // Keeps the caret after the "$", which the mask restores if the user deletes it.
  let place = Math.max(0, masked.search(COUNTED));
  while (place < masked.length && left > 0) {
    if (COUNTED.test(masked[place] ?? '')) left -= 1;
    place += 1;
  }
  return place;
}
