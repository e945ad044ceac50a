import { mutateInput } from './mutateInput';
import {
  dropKey,
  type Edit,
  findEdited,
  isDeletion,
  type LastEdit,
  placeCaret,
  readTypedPoint,
  removeDropped,
} from './textEdit';
import type { TextInputType } from './TextInputType';

const WITH_DECIMALS = new Set<TextInputType>([
  'currency',
  'currencyAlwaysCents',
  'currencyDollars',
  'decimal',
]);

interface Field {
  type: TextInputType;
  maxLength: number | undefined;
  /** Whether the field contains dollars and cents. */
  hasCents: boolean;
}

/**
 * Masks an edited text. The returned `caret` is the position to move the caret to, or null if it is
 * already in the right place.
 */
export function maskEdit(
  typed: Edit,
  last: LastEdit,
  { type, maxLength, hasCents }: Field,
): LastEdit & { caret: number | null } {
  const { before, edit } = findEdited(typed, last);
  const rest = edit.text.length - edit.caret;
  const point = WITH_DECIMALS.has(type)
    ? readTypedPoint({ text: before, isComma: last.isComma }, edit, hasCents)
    : { text: edit.text, isComma: false };
  const mask = (text: string) =>
    text === removeDropped(before)
      ? last.masked
      : mutateInput(text, isDeletion(before, edit), { type, maxLength, isInside: rest > 0 });

  let read = point.text;
  let masked = mask(removeDropped(read));
  // Drops a typed character that would exceed the maximum length. A pasted text stays whole, and
  // validation reports that it is too long.
  const isOneKey = edit.text.slice(0, edit.caret - 1) + edit.text.slice(edit.caret) === before;
  if (isOneKey && masked.length > (maxLength ?? Infinity)) {
    read = dropKey(edit);
    masked = last.masked;
  }
  const kept = removeDropped(read);
  const caret = removeDropped(read.slice(0, read.length - rest)).length;
  return {
    typed,
    read,
    isComma: masked === last.masked ? last.isComma : point.isComma,
    masked,
    // Does not move a caret at the end of the text, because it stays at the end by itself.
    caret: masked !== typed.text && rest > 0 ? placeCaret(kept, caret, masked) : null,
  };
}
