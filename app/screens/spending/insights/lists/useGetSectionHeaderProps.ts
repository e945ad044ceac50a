/*
 * Derives the label and the total line of a list section from its period and transactions. The
 * label is computed again only when the period object changes, while the total is summed on each
 * render and is 0 for an empty list.
 */
import { useMemo } from 'react';
import { getSectionHeaderLabel } from '~/models/spending/getSectionHeaderLabel';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

interface List {
  timePeriod: TimePeriod;
  transactions: readonly { amount: number }[];
}

export function useGetSectionHeaderProps({ timePeriod, transactions }: List) {
  const label = useMemo(() => getSectionHeaderLabel({ timePeriod }), [timePeriod]);
  const total = transactions.reduce((sum, { amount }) => sum + amount, 0);
  return { label, description: `${formatWholeAmount(total)} total spend` };
}
