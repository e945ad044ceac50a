import { onDemand } from '~/component-library/icons/onDemand';

export const featurePictograms = {
  budgetPlan: onDemand(() => require('../drawings/BudgetPlan').BudgetPlan),
  closerLook: onDemand(() => require('../drawings/CloserLook').CloserLook),
  missingBills: onDemand(() => require('../drawings/MissingBills').MissingBills),
  monthlyEarnings: onDemand(() => require('../drawings/MonthlyEarnings').MonthlyEarnings),
  budgeting: onDemand(() => require('../drawings/Budgeting').Budgeting),
  cancelForMe: onDemand(() => require('../drawings/CancelForMe').CancelForMe),
  duplicateSubscription: onDemand(
    () => require('../drawings/DuplicateSubscription').DuplicateSubscription,
  ),
  earnRewards: onDemand(() => require('../drawings/EarnRewards').EarnRewards),
  eliminateDebt: onDemand(() => require('../drawings/EliminateDebt').EliminateDebt),
  lowerBills: onDemand(() => require('../drawings/LowerBills').LowerBills),
  negotiation: onDemand(() => require('../drawings/Negotiation').Negotiation),
  netWorth: onDemand(() => require('../drawings/NetWorth').NetWorth),
  protectWithHoldfast: onDemand(
    () => require('../drawings/ProtectWithHoldfast').ProtectWithHoldfast,
  ),
  recurring: onDemand(() => require('../drawings/Recurring').Recurring),
};
