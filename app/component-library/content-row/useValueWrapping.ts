import { useTextScale } from '../form/useTextScale';
import { useMediaQueries } from '../screen/useMediaQueries';

// About the width of a short name, in px at the ordinary text size.
const MIN_NAME_WIDTH = 96;
const LETTER_WIDTH = 9;
/** Short words may be all wide letters. */
const SHORT_WORD_WIDTH = 64;

const getLongestWord = (texts: readonly (string | undefined)[]): number =>
  Math.max(0, ...texts.flatMap((text = '') => text.split(' ').map(({ length }) => length)));

/**
 * With large text a name and an amount don't fit beside each other on a phone: what the text
 * column has to be, so that the value moves to a line of its own instead of cutting the name off.
 * On the narrowest phones that happens only where a word or an amount of `texts` would break.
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
