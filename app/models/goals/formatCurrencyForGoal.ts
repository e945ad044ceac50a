import { formatCurrency, type Shorten } from '~/utilities/money/formatCurrency';
import { roundToNearestDollars } from '~/utilities/money/roundToNearestDollars';

/** Shows whole dollars by default, even for amounts below $1. */
export const formatCurrencyForGoal = (
  amountCents: number,
  { shorten = 'dollars' }: { shorten?: Shorten | null } = {},
): string =>
  formatCurrency({
    amount:
      shorten === 'dollars'
        ? roundToNearestDollars({ amountCents, roundToDollars: 1 })
        : amountCents,
    shorten,
  });
