/*
 * Builds a running total of a month’s spending from three lists of dated amounts: what was spent,
 * the recurring charges still open, and an average for other spending. The last two lists start
 * after today, so they don't change the curve before then. The limit that is passed in selects the
 * month and whether transactions ignored in budgets count. The on/off setting is just reported:
 * the projection is calculated either way.
 */
import { todayOf, type ServiceContext } from '../../context.ts';
import { addDays, addMonths, toNumber } from '../../support/days.ts';
import { householdSettings, saveHouseholdSetting } from '../../support/settings.ts';
import { categories } from '../categories/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { calendarItems, type CalendarItem } from '../recurring/calendarItems.ts';
import { LATE_DAYS } from '../recurring/nextCharge.ts';
import {
  countedCondition,
  willBeSpending,
  type TransactionFilter,
} from '../transactions/transactionFilter.ts';
import { sumTransactions } from '../transactions/transactionSums.ts';
import { fullMonthsBefore } from './fullMonths.ts';
import type { MonthLimit } from './spendLimit.ts';

interface AmountOnDate {
  date: string;
  amount: number;
}

const SWITCH = 'spend_projection';

export const setSpendProjectionEnabled = (context: ServiceContext, isOn: boolean): void =>
  saveHouseholdSetting(context, SWITCH, isOn ? 'on' : 'off');

function spentByDay(context: ServiceContext, filter: TransactionFilter): AmountOnDate[] {
  const { sql, values } = countedCondition(context, { ...filter, metaCategory: 'spent' });
  return context.db
    .prepare(
      `SELECT date, sum(amount) AS amount FROM transactions WHERE ${sql} GROUP BY date ORDER BY date`,
    )
    .all(...values) as unknown as AmountOnDate[];
}

function isStillToPay(context: ServiceContext, item: CalendarItem): boolean {
  const { subscription: charge, transaction, paymentStatus, chargeAmount } = item;
  const isOpen = !transaction && paymentStatus === null;
  // An unknown amount counts as 0, so such a charge is left out.
  if (!isOpen || !charge.active || charge.is_income || (chargeAmount ?? 0) <= 0) return false;
  // The charge’s own category wins, then that of its latest transaction, then `other`.
  const id = charge.category_id ?? charge.latest[0]?.category_id ?? categoryId('other');
  const category = categories(context).get(id);
  return category !== undefined && willBeSpending(charge, category);
}

/**
 * Returns an amount for each of the `days`: the average daily spending of `months`. Rounds so that
 * the total is never off by more than a cent.
 */
function usualSpend(
  context: ServiceContext,
  filter: TransactionFilter,
  months: string[],
  days: string[],
): AmountOnDate[] {
  // Without a full month there is nothing to average, and `months[0]` below would be undefined.
  if (months.length === 0) return [];
  // One range spans all the months, so they must be in ascending order.
  const [gteDate, ltDate] = [months[0]!, addMonths(months.at(-1)!, 1)];
  const metaCategory = 'spentExcludeSubscriptions';
  const total = sumTransactions(context, { ...filter, metaCategory, gteDate, ltDate });
  // Rounds running totals instead of single days. With 10_001 cents in 28 days, the totals are
  // 357, 714 and 1072, so the first days get 357, 357 and 358. If refunds exceed the purchases,
  // the amounts are 0.
  const after = (count: number) =>
    Math.round((Math.max(0, total) * count) / (toNumber(ltDate) - toNumber(gteDate)));
  return days.map((date, index) => ({ date, amount: after(index + 1) - after(index) }));
}

/**
 * Projects the spending of the whole month. Adds the charges that are still to come and the usual
 * daily spending to what was spent.
 */
export function spendProjection(context: ServiceContext, { month, spendLimitType }: MonthLimit) {
  const today = todayOf(context);
  const nextMonth = addMonths(month, 1);
  const length = toNumber(nextMonth) - toNumber(month);
  const days = Array.from({ length }, (_, index) => addDays(month, index));
  // Empty for a past month and on the last day of a month, which switches off both projections.
  const daysLeft = days.filter((day) => day > today);
  const lastDay = days.at(-1)!;
  const history = fullMonthsBefore(context, month);
  const filter = { excludeIgnoredFrom: spendLimitType === 'budget' ? ['budget'] : null };

  const actualSpend = spentByDay(context, { ...filter, gteDate: month, ltDate: nextMonth });
  // Up to today, `spendingCurve` contains only actual spending. So an overdue charge is projected
  // for the first day after today.
  const [firstOpenDay] = daysLeft;
  const oldest = addDays(today, -LATE_DAYS);
  // The search starts no earlier than the month itself, so open charges of the previous month stay
  // out.
  const projectedRecurringCharges = firstOpenDay
    ? calendarItems(context, oldest > month ? oldest : month, lastDay).filter((item) =>
        isStillToPay(context, item),
      )
    : [];
  const projectedRecurringSpend = projectedRecurringCharges.map(({ chargeDate, chargeAmount }) => ({
    date: chargeDate > firstOpenDay! ? chargeDate : firstOpenDay!,
    amount: chargeAmount!,
  }));
  const projectedNonRecurringSpend = usualSpend(context, filter, history, daysLeft);

  // The order of this list does not matter, because each point of the curve adds up all amounts
  // dated up to that day.
  const all = [...actualSpend, ...projectedRecurringSpend, ...projectedNonRecurringSpend];
  // A finished month needs no history, because nothing is projected for it.
  return {
    status: lastDay < today || history.length > 0 ? 'ok' : 'not_enough_data',
    spendProjectionEnabled: householdSettings(context).get(SWITCH) === 'on',
    spendingCurve: days.map((day) =>
      all.reduce((sum, { date, amount }) => (date <= day ? sum + amount : sum), 0),
    ),
    actualSpend,
    projectedRecurringCharges,
    projectedRecurringSpend,
    projectedNonRecurringSpend,
  };
}
