import { toFixedDecimal } from '~/utilities/money/roundDecimal';

export type DeclaredRate = number | 'unknown';

const LOWEST = 0.01;
const HIGHEST = 20.99;

/**
 * Reads the mortgage rate that the user typed, in percent. Text that is not a number, such as
 * `6.4.3`, is `unknown` instead of `invalid`, so the user can continue.
 */
export function declareRate(text: string): DeclaredRate | 'invalid' {
  if (text === '') return 'invalid';
  const rate = Number(text);
  if (Number.isNaN(rate)) return 'unknown';
  return rate >= LOWEST && rate <= HIGHEST ? Number(toFixedDecimal(String(rate), 3)) : 'invalid';
}

export const isAboveMarket = (rate: DeclaredRate, market: number | null | undefined): boolean =>
  typeof rate === 'number' && Boolean(market) && rate > market!;
