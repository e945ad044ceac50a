/*
 * Works out which offer categories suit the first score point and the report, and stores them with
 * the time of the calculation. The hook returns the stored categories and has them worked out
 * again when either input is newer.
 */
import { DateTime } from 'luxon';
import { useEffect } from 'react';
import type { CreditReport, ScorePoint } from '~/models/credit/CreditReport';
import { getCreditBasedOfferCategories } from '~/models/credit/offerCategories';
import { parseIntFromPossibleString } from '~/utilities/text/parseIntFromPossibleString';
import { setOfferEligibility } from '../slices/reports/creditActions';
import { useRedux } from '../store/useRedux';

export function determineCreditBasedOfferEligibility({
  scorePoint,
  report,
}: {
  scorePoint: ScorePoint | null;
  report: CreditReport | null;
}): void {
  const score = parseIntFromPossibleString(scorePoint?.score);
  setOfferEligibility({
    eligibleCategories: getCreditBasedOfferCategories({ score, report }),
    updatedAt: DateTime.utc().toISO(),
  });
}

/** Returns the kinds of offers that suit the user's credit, or null while there is no report. */
export function useCreditBasedOfferEligibility() {
  const eligibility = useRedux(({ reports }) => reports.offerEligibility);
  const scorePoint = useRedux(({ reports }) => reports.basicCreditData?.[0] ?? null);
  const report = useRedux(({ reports }) => reports.fullCreditReportData);
  // ISO texts compare in order of time: a result from 2024-03-01T08:00:00.000Z covers a date of
  // 2024-03-01 but not 2024-03-02. A missing score, report or result counts as not fresh.
  const isFresh = [scorePoint?.score_date, report?.report_date].every(
    (date) => !!eligibility && !!date && eligibility.updatedAt >= date,
  );

  useEffect(() => {
    // Without a score, isFresh stays false, but storing a result changes none of the effect's
    // inputs, so no loop starts.
    if (report && !isFresh) determineCreditBasedOfferEligibility({ scorePoint, report });
  }, [scorePoint, report, isFresh]);

  return eligibility?.eligibleCategories ?? null;
}
