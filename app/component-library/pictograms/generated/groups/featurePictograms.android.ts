/*
 * Registers pictograms for product features on Android, each as a loader handed to `drawOnDemand`
 * instead of a ready component. The loader calls `require` synchronously, so importing this group
 * evaluates none of the drawing modules by itself.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * The keys become part of `PictogramName` once `pictograms.ts` spreads this group, so renaming one
 * changes what `getPictogramByName` accepts. Keep the same keys as the web variant.
 */
export const featurePictograms = {
  budgetPlan: drawOnDemand(() => require('../drawings/BudgetPlan').BudgetPlan),
  closerLook: drawOnDemand(() => require('../drawings/CloserLook').CloserLook),
  missingBills: drawOnDemand(() => require('../drawings/MissingBills').MissingBills),
  monthlyEarnings: drawOnDemand(() => require('../drawings/MonthlyEarnings').MonthlyEarnings),
  budgeting: drawOnDemand(() => require('../drawings/Budgeting').Budgeting),
  cancelForMe: drawOnDemand(() => require('../drawings/CancelForMe').CancelForMe),
  duplicateSubscription: drawOnDemand(
    () => require('../drawings/DuplicateSubscription').DuplicateSubscription,
  ),
  earnRewards: drawOnDemand(() => require('../drawings/EarnRewards').EarnRewards),
  eliminateDebt: drawOnDemand(() => require('../drawings/EliminateDebt').EliminateDebt),
  lowerBills: drawOnDemand(() => require('../drawings/LowerBills').LowerBills),
  negotiation: drawOnDemand(() => require('../drawings/Negotiation').Negotiation),
  netWorth: drawOnDemand(() => require('../drawings/NetWorth').NetWorth),
  protectWithHoldfast: drawOnDemand(
    () => require('../drawings/ProtectWithHoldfast').ProtectWithHoldfast,
  ),
  recurring: drawOnDemand(() => require('../drawings/Recurring').Recurring),
};
