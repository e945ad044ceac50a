/*
 * Stores an answer for a product that does not affect the app's survey, and gives the probes a
 * referral page and valid input values.
 */
import type { Probes } from '../../domain.ts';

export default {
  prepare({ db }) {
    db.exec("INSERT INTO nps_responses VALUES ('user_sam', 'loans', 9, NULL, '2027-01-10')");
  },
  addresses: () => ({ '/www/refer/any': {} }),
  values: {
    'SubmitFinancialImprovementSurveyInput.surveySentiment': 'agree',
    'SubmitFinancialImprovementSurveyInput.source': 'app',
    'SubmitFinancialImprovementSurveyInput.cadence': 'd5',
    'SubmitNpsResponseInput.score': 9,
  },
} satisfies Probes;
