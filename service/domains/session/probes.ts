/*
 * Supplies sample inputs for `markDismissible` and clears Sam's `onboarded_at`, so that
 * `shouldEnterVelmorMoneyOnboarding` is not null.
 */
import type { Probes } from '../../domain.ts';

export default {
  prepare({ db }) {
    db.exec("UPDATE users SET onboarded_at = NULL WHERE id = 'user_sam'");
  },
  values: { 'MarkDismissibleInput.stepName': 'checking_requirement', outcome: 'completed' },
  words: {
    'MarkDismissibleInput.outcome': ['dismissed', 'skipped'],
  },
} satisfies Probes;
