import { mediaQueries } from '../screen/mediaQueries';
import { getTextScale } from './getTextScale';

/** The app's usual limit enlarges a text too little to cost it a line. */
const SLIGHT = 0.2;

/** From here on lines hold so few words that each wastes a good part of its width. */
const LARGE = 1.5;

/** The lines that a text may take, from those that it gets in the usual size on a usual phone. */
export function toLineLimit(lines: number): number {
  const scale = getTextScale();
  // The narrowest phones have as little room for a name beside an amount.
  const isTight = scale >= LARGE || mediaQueries().mediaWidth === 'small';
  return Math.ceil(lines * (scale - SLIGHT)) + (isTight ? 1 : 0);
}
