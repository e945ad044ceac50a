import { DateTime } from 'luxon';
import { rememberByIdentity } from '~/utilities/values/rememberByIdentity';
import type { BureauAccount } from './CreditReport';
import { countMonths, getDatedMonths } from './paymentHistory';
import { AccountStatusSeverity, isLate } from './severity';

const YEARS_SHOWN = 6;

export interface AccountPaymentStatus {
  /** The index of the account in the list passed to `aggregatePaymentStatusesByMonth`. */
  accountIndex: number;
  status: string;
  severity: AccountStatusSeverity;
}

export interface AggregatePaymentStatus {
  year: number;
  monthIndex: number;
  /** Never empty. The account with the worst status comes first. */
  accounts: AccountPaymentStatus[];
}

export function getStatusSeverity({ accounts: [worst] }: AggregatePaymentStatus) {
  if (!worst) throw new Error('A month of the payment history has no status');
  return worst.severity;
}

export const isLateMonth = (month: AggregatePaymentStatus) => isLate(getStatusSeverity(month));

/**
 * Returns the payment statuses by month, oldest first. Starts with the first year that has data,
 * but leaves out months that are more than six years ago.
 */
export function aggregatePaymentStatusesByMonth(
  given: BureauAccount | readonly BureauAccount[],
): AggregatePaymentStatus[] {
  const byMonth = new Map<number, AggregatePaymentStatus>();
  for (const [accountIndex, account] of [given].flat().entries()) {
    for (const { status, severity, ...month } of getDatedMonths(account)) {
      const entry = byMonth.get(countMonths(month)) ?? { ...month, accounts: [] };
      entry.accounts.push({ accountIndex, status, severity });
      byMonth.set(countMonths(month), entry);
    }
  }
  const months = [...byMonth.values()].sort((a, b) => countMonths(a) - countMonths(b));
  for (const { accounts } of months) accounts.sort((a, b) => b.severity - a.severity);

  const first = months.find((month) => getStatusSeverity(month) !== AccountStatusSeverity.NoData);
  if (!first) return months;
  const now = DateTime.now();
  const oldest = countMonths({ year: now.year - YEARS_SHOWN, monthIndex: now.month - 1 });
  return months.filter((month) => month.year >= first.year && countMonths(month) >= oldest);
}

export const getPaymentStatuses = rememberByIdentity(aggregatePaymentStatusesByMonth);

export const getMostRecentDelinquency = (months: readonly AggregatePaymentStatus[]) =>
  months.findLast(isLateMonth);

/** Returns the year of each row in the payment grid, newest first. Includes years without data. */
export const calculateRepresentedYearRange = rememberByIdentity(
  (months: readonly AggregatePaymentStatus[]): string[] => {
    const [oldest, newest] = [months[0], months.at(-1)];
    if (!oldest || !newest) return [];
    return Array.from(
      { length: newest.year - oldest.year + 1 },
      (_, back) => `${newest.year - back}`,
    );
  },
);
