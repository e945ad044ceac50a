import { AddBudgetBottomSheet } from './AddBudgetBottomSheet';
import { CreditScoreOverview } from './CreditScoreOverview';
import { DebtPaydownPlanMyPlan } from './DebtPaydownPlanMyPlan';
import { DebtPaydownPlanProgressMonth } from './DebtPaydownPlanProgressMonth';
import { DebtPaydownPlanProgressRings } from './DebtPaydownPlanProgressRings';
import { ManageBudget } from './ManageBudget';
import { NetWorthAssets } from './NetWorthAssets';
import { NetWorthDebt } from './NetWorthDebt';
import { NetWorthSummary } from './NetWorthSummary';
import { RecurringAll } from './RecurringAll';
import { RecurringAllSubManagementV2 } from './RecurringAllSubManagementV2';
import { RecurringUpcoming } from './RecurringUpcoming';
import { SettingsCategoryList } from './SettingsCategoryList';
import { SpendingWithExposedTimePickerWeek } from './SpendingWithExposedTimePickerWeek';
import { Transactions } from './Transactions';
import { WatchListItemGrid } from './WatchListItemGrid';
import { WatchListSearch } from './WatchListSearch';

/** What stands in for a screen until its data is there, by screen. */
export const SkeletonScreen = {
  AddBudgetBottomSheet,
  CreditScoreOverview,
  DebtPaydownPlanMyPlan,
  DebtPaydownPlanProgressMonth,
  DebtPaydownPlanProgressRings,
  ManageBudget,
  NetWorthAssets,
  NetWorthDebt,
  NetWorthSummary,
  RecurringAll,
  RecurringAllSubManagementV2,
  RecurringUpcoming,
  SettingsCategoryList,
  SpendingWithExposedTimePickerWeek,
  Transactions,
  WatchListItemGrid,
  WatchListSearch,
};
