import { formattedCurrencyToCents } from '~/utilities/money/formattedCurrencyToCents';
import { autocompleteDollarAmount } from './autocompleteDollarAmount';

/** In cents. Someone who leaves "$250,000.5" has finished an amount. */
export const readAmount = (text: string | null): number | null =>
  text && /\d/.test(text) ? formattedCurrencyToCents(autocompleteDollarAmount(text, true)) : null;
