/*
 * Holds the state shared by the steps of setting up a debt paydown plan, and one write-only atom
 * that puts it all back to its initial values.
 */
import { atom } from 'jotai';
import { RESET } from 'jotai/utils';
import type { DebtPaydownOnboardingAccount } from '~/models/debtPaydown/planAccounts';
import type { DebtPaydownPlanOnboardingStep } from '~/models/debtPaydown/setUpNames';
import { atomForSession } from '~/state/atoms/atomForSession';

/**
 * Stands apart from the object below because the total, defined inside that object, reads it.
 */
const userAccountList = atomForSession<DebtPaydownOnboardingAccount[]>([]);

/** What the screens of the set-up share. */
export const debtPaydownPlanOnboarding = {
  /** A new plan is under way, so leaving asks first. */
  onboardingActive: atomForSession(false),
  currentStep: atomForSession<DebtPaydownPlanOnboardingStep | null>(null),
  currentAccountIndex: atomForSession(0),
  userAccountList,
  totalMonthlyPayment: atom((get) =>
    get(userAccountList).reduce((total, { monthlyPayment = 0 }) => total + monthlyPayment, 0),
  ),
};

/**
 * The monthly total needs no reset of its own: it is derived from the list, and an empty list adds
 * up to 0.
 */
export const resetSetUp = atom(null, (_, set) => {
  set(debtPaydownPlanOnboarding.onboardingActive, RESET);
  set(debtPaydownPlanOnboarding.currentStep, RESET);
  set(debtPaydownPlanOnboarding.currentAccountIndex, RESET);
  set(userAccountList, RESET);
});
