/*
 * Measures how long accounts have existed and grades that age. Dates become Luxon durations, and a
 * missing age is passed on as null until it turns into the Unknown grade. The combined age mixes
 * the mean with the oldest account by weight.
 */
import { DateTime, Duration } from 'luxon';
import { isClosed, isOpen } from '../accountCategories';
import type { BureauAccount } from '../CreditReport';
import { inYears } from '../durations';
import { ACCOUNT_AGE, ACCOUNT_AGE_WEIGHTS } from '../thresholds';
import { CreditFactorGrade, firstGrade, getAssessment } from './CreditFactorAssessment';

const YEARS_A_CLOSED_ACCOUNT_COUNTS = 10;

export function getTimeSince(
  date: string | null | undefined,
  end: DateTime = DateTime.now(),
): Duration | null {
  const elapsed = end.diff(DateTime.fromISO(date ?? ''));
  return elapsed.isValid ? elapsed : null;
}

/**
 * The age of a closed account stops growing at its status date. If that date cannot be read, the
 * age is null.
 */
export const getAccountAge = (account: BureauAccount): Duration | null =>
  getTimeSince(
    account.date_opened,
    isClosed(account) ? DateTime.fromISO(account.status_date ?? '') : undefined,
  );

/**
 * A closed account still counts at exactly ten years after closing, but not later.
 */
function stillCounts(account: BureauAccount): boolean {
  const sinceClosing = isClosed(account) ? getTimeSince(account.status_date) : null;
  return sinceClosing ? inYears(sinceClosing) <= YEARS_A_CLOSED_ACCOUNT_COUNTS : isOpen(account);
}

/**
 * Accounts without a known age drop out here, so they do not count as 0 in the mean.
 */
const getAges = (accounts: readonly BureauAccount[]) =>
  accounts.flatMap((account) => getAccountAge(account)?.toMillis() ?? []);

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

export function getAccountAgeMetrics(accounts: readonly BureauAccount[]) {
  const ages = getAges(accounts.filter(stillCounts));
  const openAges = getAges(accounts.filter(isOpen));
  // An open account that is not also closed passes `stillCounts`, so an open age here means `ages`
  // has a value too. Without one, `mean` would give `NaN` and `Math.max` `-Infinity`.
  if (!openAges.length) return null;
  const { AVERAGE, OLDEST } = ACCOUNT_AGE_WEIGHTS;
  return {
    meanAccountAge: Duration.fromMillis(mean(ages)),
    meanOpenAccountAge: Duration.fromMillis(mean(openAges)),
    combinedAccountAge: Duration.fromMillis(AVERAGE * mean(ages) + OLDEST * Math.max(...ages)),
  };
}

export const getAgeGrade = (age: Duration | null | undefined) =>
  age
    ? firstGrade(inYears(age) >= ACCOUNT_AGE.A_MIN_YEARS, inYears(age) >= ACCOUNT_AGE.B_MIN_YEARS)
    : CreditFactorGrade.Unknown;

export const getAgeAssessment = (age: Duration | null | undefined) =>
  getAssessment(getAgeGrade(age));
