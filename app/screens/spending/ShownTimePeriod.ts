import { createContext, use } from 'react';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

export const ShownTimePeriod = createContext<TimePeriod | null>(null);

/**
 * Returns the period whose amounts the tab shows. While a new period loads, this is still the
 * previous period, so that the heading matches the amounts.
 */
export function useShownTimePeriod(): TimePeriod {
  const timePeriod = use(ShownTimePeriod);
  if (!timePeriod) throw new Error('Only the cards of the spending tab have a shown period');
  return timePeriod;
}
