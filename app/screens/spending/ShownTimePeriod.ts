import { createContext, use } from 'react';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';

export const ShownTimePeriod = createContext<TimePeriod | null>(null);

/**
 * The period to which the tab's figures belong. While another one loads it is still the old one, so
 * that no amount ever stands under the wrong heading.
 */
export function useShownTimePeriod(): TimePeriod {
  const timePeriod = use(ShownTimePeriod);
  if (!timePeriod) throw new Error('Only the cards of the spending tab have a shown period');
  return timePeriod;
}
