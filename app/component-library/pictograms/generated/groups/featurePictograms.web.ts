import { onDemand } from '~/component-library/icons/onDemand';

export const featurePictograms = {
  budgetPlan: onDemand(async () => (await import('../drawings/BudgetPlan')).BudgetPlan),
  closerLook: onDemand(async () => (await import('../drawings/CloserLook')).CloserLook),
  missingBills: onDemand(async () => (await import('../drawings/MissingBills')).MissingBills),
  monthlyEarnings: onDemand(
    async () => (await import('../drawings/MonthlyEarnings')).MonthlyEarnings,
  ),
  budgeting: onDemand(async () => (await import('../drawings/Budgeting')).Budgeting),
  cancelForMe: onDemand(async () => (await import('../drawings/CancelForMe')).CancelForMe),
  duplicateSubscription: onDemand(
    async () => (await import('../drawings/DuplicateSubscription')).DuplicateSubscription,
  ),
  earnRewards: onDemand(async () => (await import('../drawings/EarnRewards')).EarnRewards),
  eliminateDebt: onDemand(async () => (await import('../drawings/EliminateDebt')).EliminateDebt),
  lowerBills: onDemand(async () => (await import('../drawings/LowerBills')).LowerBills),
  negotiation: onDemand(async () => (await import('../drawings/Negotiation')).Negotiation),
  netWorth: onDemand(async () => (await import('../drawings/NetWorth')).NetWorth),
  protectWithHoldfast: onDemand(
    async () => (await import('../drawings/ProtectWithHoldfast')).ProtectWithHoldfast,
  ),
  recurring: onDemand(async () => (await import('../drawings/Recurring')).Recurring),
};
