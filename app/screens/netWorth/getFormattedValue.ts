/*
 * Formats an amount, including zero; a missing one gives undefined.
 */
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

export const getFormattedValue = (amount: number | null | undefined): string | undefined =>
  typeof amount === 'number' ? formatWholeAmount(amount) : undefined;
