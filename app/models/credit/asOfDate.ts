import { DateTime } from 'luxon';
import type { BureauReport } from './CreditReport';

function describeAge(date: DateTime, prefix: string): string {
  const days = Math.floor(DateTime.now().diff(date, 'days').days);
  // `days` can be negative, because the credit bureau’s day may begin before this device’s.
  return days > 0 ? `${prefix}${days} ${days === 1 ? 'day' : 'days'} ago` : 'as of today';
}

export const asOfDate = (date: string | DateTime): string =>
  describeAge(typeof date === 'string' ? DateTime.fromISO(date) : date, '');

export const getReportAsOfString = (report: BureauReport | null | undefined) =>
  report?.report_date ? describeAge(DateTime.fromISO(report.report_date), 'as of ') : undefined;
