import type { DatabaseSync } from 'node:sqlite';
import type { Probes } from '../../domain.ts';
import { seal } from '../../support/seal.ts';
import { POLICY_SEAL } from './policies.ts';

export default {
  prepare({ db }) {
    db.exec(`INSERT INTO insurance_links VALUES
      ('user_sam', 'user_sam', 'policy_1', 'usual', 0, 0),
      ('user_new', 'user_new', 'policy_2', 'slow', 9999999999999, 1)`);
  },
  values: {
    // Uses the policy `slow`, so that the tests also cover the email that follows a long search.
    accountReference: (db: DatabaseSync) => seal(db, POLICY_SEAL, 'slow'),
  },
  words: {
    'GetSearchResultsForTrellisAccountInput.accountReference': (db) =>
      ['outOfDate', 'usual', 'refused'].map((policy) => seal(db, POLICY_SEAL, policy)),
  },
} satisfies Probes;
