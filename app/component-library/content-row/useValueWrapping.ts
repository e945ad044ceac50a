import { useTextScale } from '../form/useTextScale';
import { useMediaQueries } from '../screen/useMediaQueries';

// About the width of a short name at the default text size, in px.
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
 * Returns a style for a row's text column that moves the value to the next line if necessary.
 * Otherwise the value could cut off the name, mostly with large text. On the narrowest phones, the
 * column is at least as wide as the longest word of `texts`.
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
