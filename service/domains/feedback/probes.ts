import type { Probes } from '../../domain.ts';

export default {
  addresses: () => ({ '/www/refer/any': {} }),
  values: {
    'SubmitFinancialImprovementSurveyInput.surveySentiment': 'agree',
    'SubmitFinancialImprovementSurveyInput.source': 'app',
    'SubmitFinancialImprovementSurveyInput.cadence': 'd5',
    'SubmitNpsResponseInput.score': 9,
  },
} satisfies Probes;
