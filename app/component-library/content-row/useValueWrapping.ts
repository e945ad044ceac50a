import { useTextScale } from '../form/useTextScale';
import { hasShortLines } from '../text/hasShortLines';

// The minimum width of a row's label for users with large text, in px. At twice the normal text
// size, this minimum doubles.
const MIN_NAME_WIDTH = 96;
const LETTER_WIDTH = 9;
/**
 * The minimum width of a label with only short words, in px. `LETTER_WIDTH` is too small for them,
 * because all letters of a short word can be wide.
 */
const SHORT_WORD_WIDTH = 64;

const getLongestWord = (texts: readonly (string | undefined)[]): number =>
  Math.max(0, ...texts.flatMap((text = '') => text.split(' ').map(({ length }) => length)));

/**
 * Returns a style with a minimum width for a row's label, so that a long value moves to the next
 * line. Returns undefined if the value never needs to move.
 */
export function useValueWrapping(hasValue: boolean, ...texts: (string | undefined)[]) {
  const { textScale, isLarge } = useTextScale();
  if (!hasValue || !(isLarge || hasShortLines())) return undefined;
  const minWidth = isLarge
    ? MIN_NAME_WIDTH
    : Math.max(SHORT_WORD_WIDTH, getLongestWord(texts) * LETTER_WIDTH);
  return { flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth: minWidth * textScale };
}
