import type { DebtPaydownPlanViewMonthQuery } from './DebtPaydownPlanViewMonth.generated';

export type MonthDetails = NonNullable<
  NonNullable<DebtPaydownPlanViewMonthQuery['viewer']>['debtPaydownMonthlyDetails']
>;
export type PlanAccount = NonNullable<MonthDetails['accounts']>[number];
export type CardAccount = Omit<NonNullable<PlanAccount['account']>, 'liabilityDetails'>;

/** A card while the plan is being set up. Amounts are cents. */
export interface DebtPaydownOnboardingAccount {
  account: CardAccount;
  isPriority: boolean;
  payoffOrder: number;
  monthlyPayment?: number | undefined;
  minimumPayment?: number | undefined;
  /** The minimum payment is still on its way. */
  fetching?: boolean;
}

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

/** The ticked cards. Those that were in the list keep goal and place; new ones come after them. */
export const chooseCards = (
  ticked: readonly CardAccount[],
  before: readonly DebtPaydownOnboardingAccount[],
): DebtPaydownOnboardingAccount[] =>
  ticked
    .map((account, index) => {
      const known = before.find((record) => record.account.id === account.id);
      return {
        account,
        monthlyPayment: known?.monthlyPayment,
        isPriority: ticked.length === 1 || Boolean(known?.isPriority),
        payoffOrder: known?.payoffOrder ?? before.length + index,
      };
    })
    .sort((a, b) => a.payoffOrder - b.payoffOrder);
