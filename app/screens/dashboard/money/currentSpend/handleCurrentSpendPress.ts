/*
 * Reacts to a press on the spending card or its footer with haptic feedback and a tracking event,
 * then opens one of three screens. Outside the experiment that is the spending tab; within it, the
 * budget flag chooses between the budget screen and the comparison with income.
 */
import { DateTime } from 'luxon';
import { hapticFeedback } from '~/component-library';
import { trackDashboard_ChartCardInteracted } from '~/components/dashboard/chartCard/trackDashboard_ChartCardInteracted';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';

/**
 * hasBudgetPlan has an effect only together with showIncomeLimitExperiment. The default `{}` lets
 * callers omit the whole argument.
 */
export function handleCurrentSpendPress({
  showIncomeLimitExperiment = false,
  hasBudgetPlan = false,
} = {}): void {
  hapticFeedback.impact();
  trackDashboard_ChartCardInteracted({
    interaction: 'Tapped',
    feature: 'current_spend',
    active: true,
  });
  if (!showIncomeLimitExperiment) {
    // A new timestamp makes the tab select the current month again, in case the user has selected
    // another month there.
    void jumpToHomeScreen(Route.Home_Spending, {
      mode: 'summary',
      forTimeRange: 'thisMonth',
      timestamp: Date.now(),
    });
  } else if (hasBudgetPlan) {
    void navigateHomeStack(Route.HomeStack_BudgetExperienceL2, {
      forDate: DateTime.local().toISO(),
      forPeriod: 'month',
    });
  } else {
    void navigateHomeStack(Route.HomeStack_SpendToIncomeL2);
  }
}
