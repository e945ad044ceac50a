import { createContext, use } from 'react';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

export const ShownTimePeriod = createContext<TimePeriod | null>(null);

/**
 * Returns the period whose amounts the tab shows. While a newly selected period loads, this is
 * still the old one. Otherwise the old amounts would appear under the new heading.
 */
export function useShownTimePeriod(): TimePeriod {
  const timePeriod = use(ShownTimePeriod);
  if (!timePeriod) throw new Error('Only the cards of the spending tab have a shown period');
  return timePeriod;
}
