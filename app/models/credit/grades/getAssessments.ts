/*
 * Grades a whole credit report, one assessment per factor, and adds two figures for display. The
 * accounts feed most factors, while inquiries and public records are just counted, with a missing
 * list as 0.
 */
import { rememberByIdentity } from '~/utilities/values/rememberByIdentity';
import { isOpen } from '../accountCategories';
import type { BureauReport } from '../CreditReport';
import { formatPercent } from '../getAccountProgress';
import { getAccountAgeMetrics, getAgeAssessment } from './accountAge';
import {
  getAccountMixAssessment,
  getDerogatoryMarksAssessment,
  getInquiryAssessment,
} from './countedFactors';
import { getPaymentHistoryAssessment } from './paymentHistoryGrade';
import { getNetCardUtilization, getUtilizationAssessment } from './utilization';

export const getAssessments = rememberByIdentity((report: BureauReport) => {
  const { accounts } = report;
  // Without accounts the whole result is null, even if the report lists inquiries or public
  // records.
  if (!accounts?.length) return null;
  // The age grade uses the combined age, but the `meanAccountAge` returned below covers open
  // accounts only.
  const ages = getAccountAgeMetrics(accounts);
  const used = getNetCardUtilization(accounts);
  return {
    paymentHistory: getPaymentHistoryAssessment(accounts),
    age: getAgeAssessment(ages?.combinedAccountAge),
    utilization: getUtilizationAssessment({ utilizationProportion: used, isNet: true }),
    mix: getAccountMixAssessment(accounts.filter(isOpen).length),
    inquiry: getInquiryAssessment(report.inquiries?.length ?? 0),
    derogatoryMarks: getDerogatoryMarksAssessment(report.public_records?.length ?? 0),
    meanAccountAge: ages?.meanOpenAccountAge ?? null,
    utilizationPercent: used === null ? 'Unknown' : formatPercent(used),
  };
});
