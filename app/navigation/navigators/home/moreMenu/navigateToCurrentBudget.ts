/*
 * Records the start of the budget funnel, then opens the budget of the month that contains today's
 * local date, without waiting for the navigation to finish.
 */
import { DateTime } from 'luxon';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';

export function navigateToCurrentBudget(): void {
  trackFunnelStart({ entryPoint: 'MoreTab', feature: 'Budget' });
  void navigateHomeStack(Route.HomeStack_BudgetExperienceL2, {
    forDate: DateTime.local().toISO(),
    forPeriod: 'month',
  });
}
