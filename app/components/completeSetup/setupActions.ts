/*
 * Handles taps on setup tasks: each handler records its analytics first and then starts the
 * matching flow. Promises from navigation are discarded with void, so the handlers return at once
 * and can serve as press callbacks.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { navigateToGoalsRoot } from '~/navigation/helpers/goals/goalNavigation';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

/**
 * The funnel events for credit score, savings and debt share this value, so a change here alters
 * all three.
 */
const entryPoint = 'Dashboard_ActivationCard';
const extraData = { source: 'Direct' };

/**
 * Opening the flow does not complete the task here. The checklist reads that from a separate
 * dismissed value.
 */
export function handleReviewSubscriptions(): void {
  trackFunnelStart({ entryPoint: 'CompleteSetup', feature: 'ReviewSubscriptions' });
  void openModal(Route.AppModal_ReviewSubscriptionsOnboarding, {
    isOnboarding: false,
    // Finishing the review brings the user back to the dashboard.
    onComplete: () => void jumpToHomeScreen(Route.Home_Dashboard),
  });
}

/**
 * No funnel start is tracked here; the entry point and extra data go along with the navigation
 * instead.
 */
export function handleActivateBudgeting(): void {
  trackEvent('Dashboard_ActivationCard Budget Tapped');
  navigateToManageBudget({
    isBudgetSetUp: false,
    entryPoint: BudgetEntryPoint.dashboardActivationCard,
    extraData,
  });
}

/**
 * The phone number is passed on as it is, so the modal must accept null and undefined.
 */
export function handleActivateCreditScores(supportPhoneNumber: string | null | undefined): void {
  trackFunnelStart({ entryPoint, feature: 'CreditScore', extraData });
  trackEvent('Dashboard_ActivationCard Credit Score Tapped');
  void openModal(Route.AppModal_CreditScoreEnroll, {
    isEnrolled: false,
    supportPhoneNumber,
    enrollmentPath: 'Dashboard',
  });
}

export function handleActivateSavings(): void {
  trackFunnelStart({ entryPoint, feature: 'FinancialGoals', extraData });
  trackEvent('Dashboard_ActivationCard Financial Goals Tapped');
  void navigateToGoalsRoot('CompleteSetup');
}

export function handleActivateGrow(): void {
  trackEvent('Dashboard_ActivationCard Dizo Tapped');
  void jumpToHomeScreen(Route.Home_NetWorth);
}

/**
 * Records the tap without opening anything. handleStartDebtPaydown already calls this, so calling
 * both for one tap would count it twice.
 */
export function trackActivationCardTapped(): void {
  trackFunnelStart({ entryPoint, feature: 'Debt Paydown' });
  trackEvent('Dashboard_ActivationCard Debt Paydown Tapped', { screenName: 'dashboard' });
}

export function handleStartDebtPaydown(): void {
  trackActivationCardTapped();
  void openModal(Route.AppModal_DebtPaydownPlan_Onboarding, { entryPoint: 'Complete Setup Guide' });
}
