/*
 * Flattens the yearly payment records of the credit bureau into single months with a severity,
 * then filters, counts or formats them. Counting late months also includes those without a year,
 * while anything that needs a date goes through `getDatedMonths`.
 */
import { DateTime } from 'luxon';
import { getMonthNameForIndex, ORDERED_MONTH_NAMES } from '~/utilities/dates/monthNames';
import type { BureauAccount, BureauReport } from './CreditReport';
import { type AccountStatusSeverity, getSeverityForStatus, isLate } from './severity';

const MONTH_NAMES: readonly string[] = ORDERED_MONTH_NAMES;

interface ReportedMonth {
  /** `NaN` if the credit bureau sent no year. */
  year: number;
  /**
   * Counts from 0, unlike the months in Luxon.
   */
  monthIndex: number;
  status: string;
  severity: AccountStatusSeverity;
}

export const formatPaymentMonth = ({ monthIndex, year }: { monthIndex: number; year: number }) =>
  `${getMonthNameForIndex(monthIndex)} ${year}`;

/** Returns each month that has a status, in the order of the credit bureau’s file. */
const getReportedMonths = ({ payment_histories: years }: BureauAccount): ReportedMonth[] =>
  (years ?? []).flatMap((record) => {
    const year = Number.parseInt(String(record['calendar_year']), 10);
    return Object.entries(record).flatMap(([name, status]) => {
      const monthIndex = MONTH_NAMES.indexOf(name);
      // A record holds the year next to the months, so keys such as `calendar_year` are skipped
      // here, as are months without a status.
      if (monthIndex < 0 || typeof status !== 'string' || !status) return [];
      return [{ year, monthIndex, status, severity: getSeverityForStatus(status) }];
    });
  });

export const getDatedMonths = (account: BureauAccount): ReportedMonth[] =>
  getReportedMonths(account).filter(({ year }) => Number.isFinite(year));

/**
 * Numbers the months without a gap between years, so they can be compared: December 2023 gives
 * 24287 and January 2024 gives 24288.
 */
export const countMonths = ({ year, monthIndex }: { year: number; monthIndex: number }) =>
  year * 12 + monthIndex;

export const getDelinquentCount = (account: BureauAccount): number =>
  getReportedMonths(account).filter(({ severity }) => isLate(severity)).length;

export const getTotalDelinquentCount = ({ accounts }: BureauReport): number =>
  (accounts ?? []).reduce((sum, account) => sum + getDelinquentCount(account), 0);

export interface Payment<Account> {
  account: Account;
  status: string;
  severity: AccountStatusSeverity;
  date: DateTime;
}

/**
 * The type parameter keeps the caller's own account type in the result. Payments stay grouped by
 * account and are not sorted by date.
 */
export const getPaymentsBySeverity = <Account extends BureauAccount>(
  accounts: readonly Account[],
  severities: readonly AccountStatusSeverity[],
): Payment<Account>[] =>
  accounts.flatMap((account) =>
    getDatedMonths(account)
      .filter(({ severity }) => severities.includes(severity))
      .map(({ year, monthIndex, status, severity }) => ({
        account,
        status,
        severity,
        date: DateTime.local(year, monthIndex + 1),
      })),
  );

export function getMostRecentPaymentHistoryDate(
  years: BureauAccount['payment_histories'],
): string | undefined {
  // Sorts by date because the order of the records is not relied on. The sort changes only the new
  // array from the filter, not the caller's data. Without a dated month, `newest` is undefined and
  // so is the result.
  const [newest] = getDatedMonths({ payment_histories: years ?? [] }).sort(
    (a, b) => countMonths(b) - countMonths(a),
  );
  return newest && formatPaymentMonth(newest);
}
