import type { Probes } from '../../domain.ts';

export default {
  ids: {
    creditAlert: {
      sql: 'SELECT id FROM credit_alerts WHERE user_id = ?',
      names: ['MarkExperianAlertsReadInput.alertNodeIds'],
    },
    creditAccount: {
      sql: 'SELECT hash FROM credit_report_entries WHERE user_id = ?',
      names: ['accountHash'],
    },
  },
  values: {
    'EnrollVelmorExperianUserInput.state': 'WI',
    'EnrollVelmorExperianUserInput.zip': '53703',
    'EnrollVelmorExperianUserInput.dob': '1988-04-12',
    ssnFourDigits: '1111',
  },
} satisfies Probes;
