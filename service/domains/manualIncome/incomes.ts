/*
 * Sorts chosen deposits into incomes by payer and predicts the next paycheck where their dates
 * show a rhythm. `findIncomes` checks the rows and sorts them, and `describe` relies on getting
 * them newest first. It takes the schedule from `findRhythm` and the anchor day from `findPayday`.
 */
import { todayOf, type ServiceContext } from '../../context.ts';
import { refuse } from '../../support/change.ts';
import { addDays, addMonths } from '../../support/days.ts';
import { dueDays, nextDueDay } from '../recurring/schedule.ts';
import { listTransactions } from '../transactions/listTransactions.ts';
import { requireTransactions, type TransactionRow } from '../transactions/rows.ts';
import { findRhythm } from './findRhythm.ts';

/**
 * Sets both the window of `recentDeposits` and the divisor for the monthly average of irregular
 * income.
 */
const MONTHS = 3;

/** Returns the sum as a positive number, although deposits have negative amounts. */
export const received = (rows: TransactionRow[]): number =>
  rows.reduce((sum, row) => sum - row.amount, 0);

/**
 * On 2027-03-20 the window starts on 2026-12-21, so it doesn't include the same day of the month
 * twice.
 */
export const recentDeposits = (context: ServiceContext, accountIds?: string[]): TransactionRow[] =>
  listTransactions(context, {
    accountIds,
    gteDate: addDays(addMonths(todayOf(context), -MONTHS), 1),
    transactionFilterType: 'credit',
  });

/**
 * Returns the payday whose schedule matches the most deposits. The other deposits may have arrived
 * early because of a weekend.
 */
function findPayday(days: string[], frequency: number): string {
  const dates = [...new Set(days)].sort().reverse();
  const explains = (anchor: string) =>
    dueDays({ frequency, anchor, isIncome: true }, dates.at(-1)!, dates[0]!).filter((day) =>
      dates.includes(day),
    ).length;
  // The days run from newest to oldest, and only a strictly better match replaces `best`, so the
  // later day wins a tie.
  return dates.reduce((best, day) => (explains(day) > explains(best) ? day : best));
}

function describe(context: ServiceContext, payer: string, transactions: TransactionRow[]) {
  const latest = transactions[0]!;
  const name = latest.custom_name ?? payer;
  const days = transactions.map(({ date }) => date);
  // Banks pay interest every month, but it is not a paycheck.
  const isInterest = transactions.every(({ type }) => type === 'interest');
  const rhythm = isInterest ? null : findRhythm(days);
  if (!rhythm) {
    const averageMonthlyAmountCents = Math.round(received(transactions) / MONTHS);
    return { payer, name, transactions, averageMonthlyAmountCents, paycheck: null };
  }

  const { frequency, schedule, meanIntervalDays } = rhythm;
  // Divides by paydays, not deposits: 3000 and 2000 on the same day are one paycheck of 5000.
  const amount = Math.round(received(transactions) / new Set(days).size);
  const today = todayOf(context);
  const payday = findPayday(days, frequency);
  // If the latest paycheck came today, the search starts tomorrow. Otherwise it could return the
  // payday that was just paid.
  const from = latest.date < today ? today : addDays(latest.date, 1);
  // Chosen deposits may be older than the window, so the share below is capped at 1. The cap also
  // covers an empty `all`, where the division gives infinity.
  const all = recentDeposits(context).filter((row) => row.clean_name === payer);
  return {
    payer,
    name,
    transactions,
    averageMonthlyAmountCents: Math.round((amount * frequency) / 12),
    paycheck: {
      payday,
      frequency,
      predictedNextAmountCents: amount,
      predictedNextPayDate: nextDueDay({ frequency, anchor: payday, isIncome: true }, from)!,
      groupKey: { type: 'payer', value: payer },
      proportionOfGroupKeyAssigned: Math.min(1, transactions.length / all.length),
      payrollSchedule: schedule,
      payrollType: transactions.every((row) => row.amount === latest.amount) ? 'fixed' : 'variable',
      meanIntervalDays,
    },
  };
}

export type Income = ReturnType<typeof describe>;

/**
 * Groups the deposits by payer. The field `paycheck` is null if the deposits follow no schedule or
 * are interest.
 */
export function findIncomes(context: ServiceContext, ids: string[], field: string): Income[] {
  const rows = requireTransactions(context, ids, field)
    .map((row) => ({ ...row, __typename: 'Transaction' }))
    .sort((a, b) => b.date.localeCompare(a.date));
  // An amount of zero is refused, too.
  if (rows.some(({ amount }) => amount >= 0)) refuse(field, 'Only deposits can count as income');
  // Grouping keeps the order of the rows, so each group still starts with its latest deposit.
  return [...Map.groupBy(rows, (row) => row.clean_name)].map(([payer, group]) =>
    describe(context, payer, group),
  );
}
