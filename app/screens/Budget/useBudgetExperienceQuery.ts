/*
 * Loads the budget of the month in which the given period starts and returns its viewer, along
 * with the month of the first plan as a date. The query also takes today and the day thirty days
 * earlier, whichever month is selected.
 */
import { DateTime } from 'luxon';
import { useQuery } from '~/graphql/useQuery';
import type { TimePeriod } from '~/utilities/timePeriods/TimePeriod';
import { SavingsBudgetExperienceContainerDocument } from './SavingsBudgetExperienceContainer.generated';

export function useBudgetExperienceQuery({ interval }: TimePeriod) {
  const now = DateTime.now();
  const selectedMonth = interval.start.toISODate();
  const [{ data, operation }] = useQuery({
    query: SavingsBudgetExperienceContainerDocument,
    variables: {
      selectedMonth,
      endOfSelectedMonth: interval.end.toISODate(),
      today: now.toISODate(),
      thirtyDaysAgo: now.minus({ days: 30 }).toISODate(),
    },
    requestPolicy: 'cache-and-network',
  });
  // Read without the month check below, so `startDate` can stay known while `viewer` is undefined
  // during a change of month.
  const firstMonth = data?.viewer?.firstBudgetPlan?.month;
  return {
    // While another month loads, the one before must not stand under its name.
    viewer: operation?.variables.selectedMonth === selectedMonth ? data?.viewer : undefined,
    startDate: firstMonth ? DateTime.fromISO(firstMonth) : undefined,
  };
}
