import { atom } from 'jotai';
import { RESET } from 'jotai/utils';
import type { DebtPaydownOnboardingAccount } from '~/models/debtPaydown/planAccounts';
import type { DebtPaydownPlanOnboardingStep } from '~/models/debtPaydown/setUpNames';
import { atomForFlow } from '~/state/atoms/atomForFlow';
import type { EditedPlan } from './useEditedPlan';

const userAccountList = atomForFlow<DebtPaydownOnboardingAccount[]>([]);

/** State shared by the screens that create or edit a debt paydown plan. */
export const debtPaydownPlanOnboarding = {
  /** Whether the user is creating a new plan. If so, leaving needs a confirmation. */
  onboardingActive: atomForFlow(false),
  currentStep: atomForFlow<DebtPaydownPlanOnboardingStep | null>(null),
  currentAccountIndex: atomForFlow(0),
  userAccountList,
  /** The plan that the user is editing, as it was when the first screen opened. */
  editedPlan: atomForFlow<EditedPlan | null>(null),
  totalMonthlyPayment: atom((get) =>
    get(userAccountList).reduce((total, { monthlyPayment = 0 }) => total + monthlyPayment, 0),
  ),
};

export const resetSetUp = atom(null, (_, set) => {
  set(debtPaydownPlanOnboarding.onboardingActive, RESET);
  set(debtPaydownPlanOnboarding.currentStep, RESET);
  set(debtPaydownPlanOnboarding.currentAccountIndex, RESET);
  set(userAccountList, RESET);
  set(debtPaydownPlanOnboarding.editedPlan, RESET);
});
