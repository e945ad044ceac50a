/*
 * Turns detected incomes into the input of the mutation that saves them. An aperiodic income is
 * reduced to its name, monthly average and deposit ids. A recurring one also carries its
 * prediction, group key and payroll schedule, with the id, amount and posting date of each
 * deposit.
 */
import { getFragment } from '~/graphql/getFragment';
import type { SubmitManualIncomeRulesInput } from '~/graphql/schema.generated';
import {
  IncomeTransactionFragmentDoc,
  type SubmitIncomeTransactions_AperiodicIncomesFragment as AperiodicIncome,
  type SubmitIncomeTransactions_RecurringIncomesFragment as RecurringIncome,
} from '~/mutations/manualIncome/SubmitIncomeTransactions.generated';

/**
 * Keeps the two kinds in separate lists, as the mutation input does. Detection, display and saving
 * all share this shape.
 */
export interface Incomes {
  recurringIncomes: readonly RecurringIncome[];
  aperiodicIncomes: readonly AperiodicIncome[];
}

/**
 * The deposits sit in an income as a reference to a fragment, and `getFragment` makes their fields
 * readable. Accepts both kinds of income, because both use the same deposit fragment.
 */
export const transactionsOf = (income: RecurringIncome | AperiodicIncome) =>
  getFragment(IncomeTransactionFragmentDoc, income.transactions);

/**
 * Copies each field, because the response also contains type names, which an input must not have.
 */
export const createSubmitRuleMutationInput = (incomes: Incomes): SubmitManualIncomeRulesInput => ({
  aperiodicIncomes: incomes.aperiodicIncomes.map((income) => ({
    name: income.name,
    amount: income.averageMonthlyAmountCents,
    transactionIds: transactionsOf(income).map(({ id }) => id),
  })),
  recurringIncomes: incomes.recurringIncomes.map((income) => ({
    name: income.name,
    predictedNextAmountCents: income.predictedNextAmountCents,
    predictedNextPayDate: income.predictedNextPayDate,
    groupKey: { type: income.groupKey.type, value: income.groupKey.value },
    proportionOfGroupKeyAssigned: income.proportionOfGroupKeyAssigned,
    payrollSchedule: income.payrollSchedule,
    payrollType: income.payrollType,
    meanIntervalDays: income.meanIntervalDays,
    transactions: transactionsOf(income).map(({ id, amount, posted_date }) => ({
      id,
      amountCents: amount,
      postedDate: posted_date,
    })),
  })),
});
