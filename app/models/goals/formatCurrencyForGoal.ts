import { formatCurrency, type Shorten } from '~/utilities/money/formatCurrency';
import { roundToNearestDollars } from '~/utilities/money/roundToNearestDollars';

/** Goals are told in whole dollars, also below one. */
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
