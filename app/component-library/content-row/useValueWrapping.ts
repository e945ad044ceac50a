import { useTextScale } from '../form/useTextScale';
import { useMediaQueries } from '../screen/useMediaQueries';

// The minimum width of the column with a row's label, if the user's text is large. The width is in
// px at the default text size, where it fits a short name.
const MIN_NAME_WIDTH = 96;
const LETTER_WIDTH = 9;
/**
 * Minimum width for the longest word, in px. A short word may consist of letters that are wider
 * than `LETTER_WIDTH`.
 */
const SHORT_WORD_WIDTH = 64;

const getLongestWord = (texts: readonly (string | undefined)[]): number =>
  Math.max(0, ...texts.flatMap((text = '') => text.split(' ').map(({ length }) => length)));

/**
 * Returns a style for the column with a row's label and description. If the column would become too
 * narrow, the value moves to the next line. Unless the user's text is large, the column fits the
 * longest word of `texts`.
 */
export function useValueWrapping(hasValue: boolean, ...texts: (string | undefined)[]) {
  const { textScale, isLarge } = useTextScale();
  const isNarrow = useMediaQueries().mediaWidth === 'small';
  if (!hasValue || !(isLarge || isNarrow)) return undefined;
  const minWidth = isLarge
    ? MIN_NAME_WIDTH * textScale
    : Math.max(SHORT_WORD_WIDTH, getLongestWord(texts) * LETTER_WIDTH);
  return { flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth };
}
