import type { DatabaseSync } from 'node:sqlite';
import type { Probes } from '../../domain.ts';

export default {
  values: {
    // Protection can only be switched on for a bill that was submitted for negotiation.
    'ToggleProtectionInput.nodeId': (db: DatabaseSync, userId: string) =>
      db
        .prepare(
          `SELECT 'subscription_' || subscription_id AS id FROM negotiation_tickets
           WHERE user_id = ? AND is_active`,
        )
        .get(userId)?.['id'],
  },
  words: { 'ToggleProtectionInput.protectionType': ['car_insurance'] },
} satisfies Probes;
