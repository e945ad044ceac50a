/*
 * Loads the budget screen's data for the selected month and derives the first month that has a
 * budget plan. Cached data is shown at once and then refreshed from the network.
 */
import { DateTime } from 'luxon';
import { useQuery } from '~/graphql/useQuery';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { SavingsBudgetExperienceContainerDocument } from './SavingsBudgetExperienceContainer.generated';

export function useBudgetExperienceQuery({ interval }: TimePeriod) {
  // The variables use only the date part of this time, so renders on the same day produce equal
  // variables and do not start a new request.
  const now = DateTime.now();
  const selectedMonth = interval.start.toISODate();
  const [{ data, previousData }] = useQuery({
    query: SavingsBudgetExperienceContainerDocument,
    variables: {
      selectedMonth,
      endOfSelectedMonth: interval.end.toISODate(),
      today: now.toISODate(),
      thirtyDaysAgo: now.minus({ days: 30 }).toISODate(),
    },
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  // Falls back to the previous result so that the start date survives while another month loads.
  // `viewer` has no such fallback, because it would show the old month's amounts under the new
  // month.
  const firstMonth = (data ?? previousData)?.viewer?.firstBudgetPlan?.month;
  return {
    viewer: data?.viewer,
    startDate: firstMonth ? DateTime.fromISO(firstMonth) : undefined,
  };
}
