/*
 * Maps the links about savings goals, budgets and debt paydown to their screens. Some handlers ask
 * the service first and choose the screen by the answer, while the others navigate at once with
 * what the link contains.
 */
import { DateTime } from 'luxon';
import {
  navigateToCreateNewGoal,
  navigateToGoalsActivation,
  navigateToGoalsRoot,
} from '~/navigation/helpers/goals/goalNavigation';
import { navigateHomeStack, navigateRoot } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { getIsBudgetPlanSetUp } from './getIsBudgetPlanSetUp';
import { getDebtPaydownPlanInfo } from './getDebtPaydownPlanInfo';
import { fetchSavingsPlan } from './fetchSavingsPlan';
import { getFinancialGoalsDeeplinkInfo } from './getFinancialGoalsDeeplinkInfo';
import type { DeepLinkAction, DeepLinkActions } from '../DeepLinkAction';
import { readNodeId } from '../readQuery';

const openSavingsPlan: DeepLinkAction = async ({ params }) => {
  const plan = await fetchSavingsPlan(readNodeId(params, 'globalSavingsPlanId'));
  const account = plan?.destinationAccount;
  // The modal needs both an account and its goal, so a plan that isn't found or whose account has
  // no goal opens nothing.
  if (!account?.financialGoal) return;
  await openModal(Route.AppModal_FinancialGoalDetails, {
    mode: 'details',
    accountId: account.id,
    goalId: account.financialGoal.id,
  });
};

const openSuggestedGoals: DeepLinkAction = async () => {
  const entryPoint = 'SuggestedGoalsDeepLink';
  const viewer = await getFinancialGoalsDeeplinkInfo();
  // A missing viewer, a missing feature and an empty list all lead to the creation of a goal.
  if (viewer?.financialGoalFeature?.goals.length)
    await navigateRoot(Route.Home_Goals, { entryPoint });
  else await navigateToCreateNewGoal(entryPoint);
};

/**
 * Builds a handler for one prompt category, so both prompt links share a modal and differ only in
 * `promptCategory`.
 */
const promptDeposit =
  (promptCategory: 'paycheck' | 'tax_refund'): DeepLinkAction =>
  ({ params }) =>
    openModal(Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction, {
      transactionId: readNodeId(params, 'globalTransactionId'),
      promptCategory,
    });

const openDebtPaydown: DeepLinkAction = async () => {
  const { hasPlan } = await getDebtPaydownPlanInfo();
  const params = { entryPoint: 'deeplink' };
  // The same `params` go to either screen; only the existence of a plan decides between the page
  // and the onboarding modal.
  if (hasPlan) await navigateHomeStack(Route.HomeStack_DebtManagerPaydownPlan, params);
  else await openModal(Route.AppModal_DebtPaydownPlan_Onboarding, params);
};

/**
 * In '/link/budget', a `budgetIntro` value such as 1 counts as a budget that is set up and saves
 * the request to the service.
 */
export const goalActions: DeepLinkActions = {
  '/dashboard/smartsavings/:globalSavingsPlanId': openSavingsPlan,
  '/link/smartsavings': () => navigateToGoalsRoot('SmartSavingsDeepLink'),
  '/link/smartsavings/suggestedGoals': openSuggestedGoals,
  '/link/new-financial-goal': () =>
    navigateToGoalsActivation({ entryPoint: 'NewFinancialGoalDeepLink' }),
  '/link/financial-goals/prompt-deposit-based-on-transaction/:globalTransactionId':
    promptDeposit('tax_refund'),
  '/link/financial-goals/prompt-paycheck-deposited/:globalTransactionId': promptDeposit('paycheck'),
  '/link/budget': async ({ query }) =>
    openModal(Route.AppModal_Budget, {
      isBudgetSetUp: query.budgetIntro ? true : await getIsBudgetPlanSetUp(),
    }),
  '/link/budgets': () =>
    navigateHomeStack(Route.HomeStack_BudgetExperienceL2, {
      forDate: DateTime.local().toISO(),
      forPeriod: 'month',
    }),
  '/link/debtpaydown': openDebtPaydown,
};
