import { formattedCurrencyToCents } from '~/utilities/money/formattedCurrencyToCents';
import { autocompleteDollarAmount } from './autocompleteDollarAmount';

/** Returns a typed amount in cents, even if its cents are incomplete, as in `$250,000.5`. */
export const readAmount = (text: string | null): number | null =>
  text && /\d/.test(text) ? formattedCurrencyToCents(autocompleteDollarAmount(text, true)) : null;
