import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/** The balance of an account in a list, where it is known. */
export const formatBalance = (cents: number | null | undefined): string =>
  cents == null ? '-' : formatWholeAmount(cents);
