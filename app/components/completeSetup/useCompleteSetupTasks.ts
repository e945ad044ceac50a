/*
 * Builds the setup checklist from the viewer's data and a few hooks, and gives each task its
 * handler from setupActions. Tasks that do not concern the user are dropped before counting, so
 * they affect neither the total nor the progress. The result holds the open and finished tasks
 * separately, together with the totals that a progress display needs.
 */
import type { IconName } from '~/component-library';
import { useVelmorCreditScoreEligibility } from '~/components/credit/useVelmorCreditScoreEligibility';
import { useDebtPaydownPlanEntrypoint } from '~/components/debtPaydown/useDebtPaydownPlanEntrypoint';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { isDebtPaydownPlanEntrypointEnabled } from '~/models/debtPaydown/isDebtPaydownPlanEntrypointEnabled';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import * as actions from './setupActions';
import { UseCompleteSetup_ViewerFragmentDoc as ViewerDocument } from './UseCompleteSetup.generated';

export interface SetupTask {
  /**
   * Identifies the task. CompleteSetupRows uses it as a React key, so two tasks must not share a
   * value.
   */
  feature: string;
  icon: IconName;
  label: string;
  description: string;
  cta: string;
  onPress: () => void;
  /** Whether the task is still incomplete. */
  applicable: boolean;
}

/**
 * Splits the tasks without changing their order and computes the progress in percent. With two of
 * five tasks complete, the progress is 2 / 5 × 100 = 40.
 */
function count(tasks: readonly SetupTask[]) {
  const completeTasks = tasks.filter(({ applicable }) => !applicable);
  // An empty list counts as one task. This makes the progress 0 instead of NaN, and setupComplete
  // false because 0 is not 1.
  const totalTasks = tasks.length || 1;
  return {
    incompleteTasks: tasks.filter(({ applicable }) => applicable),
    completeTasks,
    totalTasks,
    totalComplete: completeTasks.length,
    progress: (completeTasks.length / totalTasks) * 100,
    setupComplete: completeTasks.length === totalTasks,
  };
}

/**
 * Derived from count, so the type follows when a field is added there.
 */
export type SetupTasks = ReturnType<typeof count>;

/**
 * Returns a setup task for each main feature. A task is complete once the user has started to use
 * the feature.
 */
export function useCompleteSetupTasks(
  fragment: FragmentType<typeof ViewerDocument> | null | undefined,
): SetupTasks {
  const viewer = getFragment(ViewerDocument, fragment);
  const { isEligibleForCreditScore } = useVelmorCreditScoreEligibility();
  // Completion of the subscription review rests on this dismissed value, not on a field of the
  // viewer.
  const hasReviewed = useDismissedValue('completeSetupReviewSubscriptions');
  const debt = useDebtPaydownPlanEntrypoint(viewer);
  // This return must stay below the hooks, because React needs the same hooks in the same order on
  // each render. Until there is a viewer, the setup counts as incomplete with no tasks.
  if (!viewer) return count([]);

  // Five tasks are unconditional, and the credit score and debt entries become false when they do
  // not apply, so the total lies between five and seven. Credit score needs an eligibility of
  // exactly true, which keeps the task out while the answer is undefined.
  const tasks: (SetupTask | false)[] = [
    {
      feature: 'LinkAccount',
      icon: 'accountBalance',
      label: 'Link an account',
      description: '',
      cta: '',
      // This task is complete from the start and needs no action. It also keeps the progress above
      // zero: with five tasks it begins at 20.
      onPress: () => {},
      applicable: false,
    },
    {
      feature: 'ReviewSubscriptions',
      icon: 'moneyCut',
      label: 'Review your Subscriptions',
      description: 'Save an average of $378/year by canceling unwanted subscriptions',
      cta: 'Review Subscriptions',
      onPress: actions.handleReviewSubscriptions,
      applicable: !hasReviewed,
    },
    {
      feature: 'Budget',
      icon: 'budget',
      label: 'Set up Budgeting',
      description: 'Take control of your spending',
      cta: 'Start your Budget',
      onPress: actions.handleActivateBudgeting,
      applicable: !isBudgetSetUp(viewer.budgetPlan),
    },
    isEligibleForCreditScore === true && {
      feature: 'CreditScore',
      icon: 'creditCard',
      label: 'Track your Credit Score',
      description: 'Activate your free credit score',
      cta: 'Track your score',
      // The wrapper supplies the phone number, since onPress is called without arguments.
      onPress: () =>
        actions.handleActivateCreditScores(viewer.experianSubscription?.supportPhoneNumber),
      applicable: !viewer.experianSubscription?.isVerifiedWithExperian,
    },
    {
      feature: 'FinancialGoals',
      icon: 'savings',
      label: 'Start saving with Goals',
      description: 'Start a new goal',
      cta: 'Create a Goal',
      onPress: actions.handleActivateSavings,
      applicable: !viewer.savingsPlanAccounts?.edges[0],
    },
    {
      feature: 'Dizo',
      icon: 'chartUp',
      label: 'Activate Net Worth',
      description: 'Track & grow your net worth',
      cta: 'Track your Net Worth',
      onPress: actions.handleActivateGrow,
      applicable: !viewer.attributes.growActivated,
    },
    debt.hasDebtSignal &&
      isDebtPaydownPlanEntrypointEnabled(debt.debtPaydownCohort, 'cta') && {
        feature: 'Debt Paydown',
        icon: 'creditCardLoan',
        label: 'Start Debt Pay Down Plan',
        description: 'Pay Off Your Credit Cards',
        cta: 'Create your Plan',
        onPress: actions.handleStartDebtPaydown,
        applicable: !debt.hasCreatedAtLeastOnePlan,
      },
  ];
  // The false entries have to go before counting, because count reads applicable from each entry
  // and uses the list length as the total.
  return count(tasks.filter((task) => task !== false));
}
