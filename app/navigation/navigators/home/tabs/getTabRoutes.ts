import { Route } from '~/navigation/helpers/Route';

interface Flags {
  isEligibleForCreditScore: boolean;
  showBudgetTab: boolean;
  showLearningTab: boolean;
  showDebtPaydownTab: boolean;
}

export interface TabRoutes {
  bottomTabRoutes: Route[];
  moreMenuRoutes: Route[];
}

/**
 * Returns the pages that the tab bar and the more menu offer. Links can open all tabs, even those
 * that are not offered.
 */
export const getTabRoutes = (flags: Flags): TabRoutes => ({
  bottomTabRoutes: [
    Route.Home_Dashboard,
    Route.Home_Recurring,
    Route.Home_Spending,
    Route.Home_Transactions,
  ],
  moreMenuRoutes: [
    Route.Home_Goals,
    Route.Home_NetWorth,
    ...(flags.isEligibleForCreditScore ? [Route.Home_CreditReport] : []),
    ...(flags.showBudgetTab ? [Route.AppModal_Budget] : []),
    ...(flags.showLearningTab ? [Route.Home_Learning] : []),
    ...(flags.showDebtPaydownTab ? [Route.HomeStack_DebtManagerPaydownPlan] : []),
  ],
});
