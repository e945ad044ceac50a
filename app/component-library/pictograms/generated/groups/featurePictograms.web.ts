/*
 * Browser counterpart of the feature group, with the same keys. Here a loader returns a promise,
 * because `import()` is asynchronous, and it resolves to the component itself and not to the
 * module around it. A failed download rejects that promise.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * `import()` with a literal path lets a bundler put each drawing in its own chunk. A path built at
 * run time would take that away, so every entry spells its path out.
 */
export const featurePictograms = {
  budgetPlan: drawOnDemand(async () => (await import('../drawings/BudgetPlan')).BudgetPlan),
  closerLook: drawOnDemand(async () => (await import('../drawings/CloserLook')).CloserLook),
  missingBills: drawOnDemand(async () => (await import('../drawings/MissingBills')).MissingBills),
  monthlyEarnings: drawOnDemand(
    async () => (await import('../drawings/MonthlyEarnings')).MonthlyEarnings,
  ),
  budgeting: drawOnDemand(async () => (await import('../drawings/Budgeting')).Budgeting),
  cancelForMe: drawOnDemand(async () => (await import('../drawings/CancelForMe')).CancelForMe),
  duplicateSubscription: drawOnDemand(
    async () => (await import('../drawings/DuplicateSubscription')).DuplicateSubscription,
  ),
  earnRewards: drawOnDemand(async () => (await import('../drawings/EarnRewards')).EarnRewards),
  eliminateDebt: drawOnDemand(
    async () => (await import('../drawings/EliminateDebt')).EliminateDebt,
  ),
  lowerBills: drawOnDemand(async () => (await import('../drawings/LowerBills')).LowerBills),
  negotiation: drawOnDemand(async () => (await import('../drawings/Negotiation')).Negotiation),
  netWorth: drawOnDemand(async () => (await import('../drawings/NetWorth')).NetWorth),
  protectWithHoldfast: drawOnDemand(
    async () => (await import('../drawings/ProtectWithHoldfast')).ProtectWithHoldfast,
  ),
  recurring: drawOnDemand(async () => (await import('../drawings/Recurring')).Recurring),
};
