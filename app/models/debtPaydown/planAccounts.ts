/*
 * Derives the plan's account types from the month query and converts between three shapes:
 * accounts as the query returns them, onboarding records that the user edits, and the input that
 * sends goals and order back. Taking the types from the query makes a changed selection show up as
 * a type error here.
 */
import type { DebtPaydownPlanViewMonthQuery } from './DebtPaydownPlanViewMonth.generated';

export type MonthDetails = NonNullable<
  NonNullable<DebtPaydownPlanViewMonthQuery['viewer']>['debtPaydownMonthlyDetails']
>;
export type PlanAccount = NonNullable<MonthDetails['accounts']>[number];
export type CardAccount = Omit<NonNullable<PlanAccount['account']>, 'liabilityDetails'>;

/** A credit card during the setup of the plan. Amounts are in cents. */
export interface DebtPaydownOnboardingAccount {
  account: CardAccount;
  isPriority: boolean;
  payoffOrder: number;
  monthlyPayment?: number | undefined;
  minimumPayment?: number | undefined;
  /** Whether the minimum payment is still loading. */
  fetching?: boolean;
}

/**
 * Skips entries whose account is null and turns the numeric priority into a boolean, where only 1
 * means true.
 */
export const convertDebtPaydownPlanAccountsToOnboardingAccounts = (
  planAccounts: readonly PlanAccount[],
): DebtPaydownOnboardingAccount[] =>
  planAccounts.flatMap(({ account, isPriority, payoffOrder, originalCommitmentCents }) =>
    account
      ? [
          {
            account,
            isPriority: isPriority === 1,
            payoffOrder,
            monthlyPayment: originalCommitmentCents ?? 0,
          },
        ]
      : [],
  );

/**
 * A goal not entered yet is sent as 0. The priority flag is not sent, only the order.
 */
export const convertDebtPaydownPlanOnboardingAccountsToInput = (
  records: readonly DebtPaydownOnboardingAccount[],
) =>
  records.map(({ account, monthlyPayment = 0, payoffOrder }) => ({
    accountNodeId: account.id,
    monthlyAmount: monthlyPayment,
    priorityOrder: payoffOrder,
  }));

export const convertDebtPaydownPlanAccountsToInput = (planAccounts: readonly PlanAccount[]) =>
  convertDebtPaydownPlanOnboardingAccountsToInput(
    convertDebtPaydownPlanAccountsToOnboardingAccounts(planAccounts),
  );

/**
 * Returns the selected cards. Cards that were in the list before keep their goal and place, and new
 * ones follow.
 */
export const chooseCards = (
  ticked: readonly CardAccount[],
  before: readonly DebtPaydownOnboardingAccount[],
): DebtPaydownOnboardingAccount[] =>
  ticked
    .map((account, index) => {
      // New cards are numbered from the length of the earlier list. With three earlier cards, a
      // new one at index 1 gets order 4, behind earlier orders of 0 to 2. A single selected card
      // is the priority even if it was not before.
      const known = before.find((record) => record.account.id === account.id);
      return {
        account,
        monthlyPayment: known?.monthlyPayment,
        isPriority: ticked.length === 1 || Boolean(known?.isPriority),
        payoffOrder: known?.payoffOrder ?? before.length + index,
      };
    })
    .sort((a, b) => a.payoffOrder - b.payoffOrder);
