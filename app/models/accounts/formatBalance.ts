/*
 * Formats a balance in cents, with a dash for an unknown one; 0 is known and still gets formatted.
 */
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

export const formatBalance = (cents: number | null | undefined): string =>
  cents == null ? '-' : formatWholeAmount(cents);
