/*
 * Stores when a banner was dismissed and compares that month with the current one on every render.
 */
import { DateTime } from 'luxon';
import { useCallback } from 'react';
import { setDismissableValue } from './setDismissableValue';
import { useDismissedValue } from './useDismissedValue';

type MonthlyKey = 'refundBannerDismissedAt' | 'refundBannerCategoryDismissedAt';

/** Hides a dismissed banner until the next calendar month. */
export function useMonthlyDismissable(key: MonthlyKey) {
  const seconds = useDismissedValue(key);
  const dismiss = useCallback(() => setDismissableValue(key, Math.round(Date.now() / 1000)), [key]);
  // Null means never dismissed. `hasSame` also compares the year. A dismissal on 31 January lasts
  // one day, one on 1 January the whole month.
  const shouldShow =
    seconds == null || !DateTime.fromSeconds(seconds).hasSame(DateTime.now(), 'month');
  return { shouldShow, dismiss };
}
