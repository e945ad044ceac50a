/*
 * Supplies data for probing the credit API: queries that find a user's ids, sample values for
 * inputs, and rows for cases that the sample users lack. The queries under `ids` each take a user
 * id and belong to the names listed beside them. The fixed answers under `values` match the
 * question that `prepare` stores.
 */
import type { Probes } from '../../domain.ts';

export default {
  ids: {
    creditAlert: {
      sql: 'SELECT id FROM credit_alerts WHERE user_id = ?',
      names: ['MarkExperianAlertsReadInput.alertNodeIds'],
    },
    creditAccount: {
      sql: 'SELECT hash FROM credit_report_entries WHERE user_id = ?',
      names: ['accountHash', 'creditAccountUid'],
    },
  },
  // The aliases are copied from report entries, so the first user's report must be issued before
  // this runs, or no alias is added. The question's right choice has the id "a", which is also the
  // probed `answerNumber`.
  prepare({ db }) {
    db.exec(`
      INSERT INTO credit_aliases SELECT user_id, hash, 'Alias ' || substr(hash, 1, 4)
        FROM credit_report_entries WHERE user_id = 'user_sam' LIMIT 2;
      INSERT INTO credit_subscriptions (user_id, source, address, sets_asked, failures, locked_until)
        VALUES ('user_new', 'experian', '{}', 2, 1, '2026-01-01T12:00:00Z');
      INSERT INTO credit_subscriptions (user_id, source, address, identity_check, questions)
        VALUES ('user_tester', 'velmor', '{"address_line":"12 Maple Street","city":"Madison","state":"WI","zipcode":"53703"}',
          'two-rounds', '[{"id":1,"type":"City","text":"Where?","choices":[{"id":"a","text":"Madison"}],"rightChoice":"a"}]')`);
  },
  addresses: () => ({ '/static/credit-offers/car-insurance@3x.png': {} }),
  values: {
    'EnrollVelmorExperianUserInput.state': 'WI',
    'EnrollVelmorExperianUserInput.zip': '53703',
    'EnrollVelmorExperianUserInput.dob': '1988-04-12',
    'ExperianAnswerInput.questionNumber': '1',
    'ExperianAnswerInput.answerNumber': 'a',
    ssnFourDigits: '1111',
  },
} satisfies Probes;
