/*
 * Grades a single account by payment history, utilization and age, then combines the three, with
 * payment history counting double.
 */
import type { BureauAccount } from '../CreditReport';
import { getDelinquentCount } from '../paymentHistory';
import { getAccountAge, getAgeAssessment } from './accountAge';
import { getWeightedOverallAssessment } from './CreditFactorAssessment';
import { getPaymentHistoryAssessment } from './paymentHistoryGrade';
import { getUtilization, getUtilizationAssessment } from './utilization';

/**
 * A null or Unknown part is left out of the overall grade instead of lowering it. With A for
 * payments, C for utilization and no age, the average is (2 * 4 + 2) / 3, about 3.33, which gives
 * B.
 */
export function getAccountAssessment(account: BureauAccount) {
  const age = getAccountAge(account);
  const ageAssessment = age && getAgeAssessment(age);
  const utilizationProportion = getUtilization(account);
  const utilizationAssessment =
    utilizationProportion === null ? null : getUtilizationAssessment({ utilizationProportion });
  const paymentHistoryAssessment = getPaymentHistoryAssessment([account]);
  return {
    age,
    ageAssessment,
    delinquentCount: getDelinquentCount(account),
    paymentHistoryAssessment,
    utilizationProportion,
    utilizationAssessment,
    overallAssessment: getWeightedOverallAssessment([
      { assessment: paymentHistoryAssessment, weight: 2 },
      { assessment: utilizationAssessment, weight: 1 },
      { assessment: ageAssessment, weight: 1 },
    ]),
  };
}
