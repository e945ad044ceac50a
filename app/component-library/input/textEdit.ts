function countCommonStart(one: string, other: string): number {
  const limit = Math.min(one.length, other.length);
  let count = 0;
  while (count < limit && one[count] === other[count]) count += 1;
  return count;
}

function countCommonEnd(one: string, other: string, limit: number): number {
  let count = 0;
  while (count < limit && one.at(-1 - count) === other.at(-1 - count)) count += 1;
  return count;
}

export interface TextEdit {
  /** Characters were taken away and none put in their place. */
  isDeletion: boolean;
  /** Where the caret stands after it. */
  caret: number;
}

/** Reads an edit from the texts before and after: platforms report it in different ways. */
export function readTextEdit(previous: string, next: string): TextEdit {
  const start = countCommonStart(previous, next);
  const end = countCommonEnd(previous, next, Math.min(previous.length, next.length) - start);
  return {
    isDeletion: next.length < previous.length && start + end === next.length,
    caret: next.length - end,
  };
}

/**
 * Many phones offer no point beside their digits. Only a comma that is typed at the end can be one:
 * elsewhere, and in what is pasted, commas part thousands.
 */
export function readTypedPoint(previous: string, next: string): string {
  const start = next.slice(0, -1);
  const isTyped = next.endsWith(',') && countCommonStart(previous, next) === start.length;
  return isTyped ? `${start}.` : next;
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
