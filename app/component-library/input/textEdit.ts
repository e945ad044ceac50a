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
  return next === last.typed.slice(0, -1) ? last.masked.slice(0, -1) : next;
}

export interface PointEdit {
  text: string;
  /** The point in it was typed as a comma. */
  isComma: boolean;
}

/** Not behind a mere 0, which has no thousands. */
const THIRD_CENT = /[1-9].*\.\d{3}$/;

/**
 * Many phones offer no point beside their digits. Only a comma that is typed at the end can be one:
 * elsewhere, and in what is pasted, commas part thousands. So did the typed one if a third digit is
 * typed behind it where amounts have cents.
 */
export function readTypedPoint(
  previous: PointEdit,
  next: string,
  { caret, hasCents }: { caret: number; hasCents: boolean },
): PointEdit {
  const start = countCommonStart(previous.text, next);
  const isLastTyped = start === next.length - 1;
  if (isLastTyped && next.endsWith(',')) return { text: `${next.slice(0, -1)}.`, isComma: true };
  if (!previous.isComma) return { text: next, isComma: false };

  const isAppended = isLastTyped && start === previous.text.length;
  if (hasCents && isAppended && THIRD_CENT.test(next))
    return { text: next.replace('.', ''), isComma: false };
  const point = previous.text.indexOf('.');
  const end = previous.text.length - (next.length - caret);
  return { text: next, isComma: point < start || point >= end };
}

const COUNTED = /[\d.]/;

/** Where the caret belongs once a mask has moved the typed digits. */
export function placeCaret(typed: string, caret: number, masked: string): number {
  if (caret >= typed.length) return masked.length;
  let left = typed.slice(0, caret).replace(/[^\d.]/g, '').length;
  let place = 0;
  while (place < masked.length && left > 0) {
    if (COUNTED.test(masked[place] ?? '')) left -= 1;
    place += 1;
  }
  return place;
}
