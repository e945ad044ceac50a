import { attachProperties } from '../../form/attachProperties';
import { SkeletonScreen as Frame } from '../SkeletonScreen';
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

/**
 * Contains the placeholders of a whole screen. Some screens have ready-made placeholders, such as
 * `<SkeletonScreen.Transactions />`.
 */
export const SkeletonScreen = /* @__PURE__ */ attachProperties(Frame, {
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
});
