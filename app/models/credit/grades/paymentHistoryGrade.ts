/*
 * Turns the monthly payment statuses of one or more accounts into a late-payment score and grades
 * it against the thresholds.
 */
import { DateTime } from 'luxon';
import type { BureauAccount } from '../CreditReport';
import { MONTH_MS } from '../durations';
import { getDatedMonths } from '../paymentHistory';
import { isLate } from '../severity';
import {
  LATE_PAYMENT_COUNT_COEFFICIENT,
  LATE_PAYMENT_PROPORTION_COEFFICIENT,
  LATE_PAYMENT_PROPORTION_OFFSET,
  PAYMENT_HISTORY,
} from '../thresholds';
import { CreditFactorGrade, firstGrade, getAssessment } from './CreditFactorAssessment';

/**
 * Returns a score for late payments; lower is better. A late month counts less as it gets older,
 * and more if many months are late.
 */
export function getPaymentHistoryScore(accounts: readonly BureauAccount[]): number | null {
  // A month without a year has no age, so it is left out of both the late months and the total.
  const reported = accounts.flatMap(getDatedMonths);
  if (!reported.length) return null;
  const late = reported.filter(({ severity }) => isLate(severity));
  const now = DateTime.now().toMillis();
  const weight = late.reduce((sum, { year, monthIndex }) => {
    const monthsOld = (now - Date.UTC(year, monthIndex)) / MONTH_MS;
    // The square root softens the decline: a month that is 4 months old counts half as much as one
    // that is 1 month old. A month that starts in the future counts as 1 month old, which avoids
    // the root of a negative number.
    return sum + LATE_PAYMENT_COUNT_COEFFICIENT / Math.sqrt(monthsOld > 0 ? monthsOld : 1);
  }, 0);
  const excess = late.length / reported.length - LATE_PAYMENT_PROPORTION_OFFSET;
  return weight * (1 + LATE_PAYMENT_PROPORTION_COEFFICIENT * excess);
}

export function getPaymentHistoryGrade(accounts: readonly BureauAccount[]): CreditFactorGrade {
  const score = getPaymentHistoryScore(accounts);
  // No reported months is not the same as no late months, which give a score of 0.
  if (score === null) return CreditFactorGrade.Unknown;
  const { A_MAX_SCORE, B_MAX_SCORE, C_MAX_SCORE } = PAYMENT_HISTORY;
  return firstGrade(score <= A_MAX_SCORE, score <= B_MAX_SCORE, score <= C_MAX_SCORE);
}

export const getPaymentHistoryAssessment = (accounts: readonly BureauAccount[]) =>
  getAssessment(getPaymentHistoryGrade(accounts));
