import type { Controls } from '../../domain.ts';
import { change, requireFound } from '../../support/change.ts';
import { lookUp } from '../../support/lookUp.ts';
import { seal } from '../../support/seal.ts';
import { linkPolicy } from './links.ts';
import { POLICIES, POLICY_SEAL } from './policies.ts';

export default {
  /**
   * Links a policy by its name in `policies.ts`, as if the user had chosen it on the insurance
   * partner's page.
   */
  link: (context, { policy }) =>
    change(context, () => {
      requireFound(lookUp(POLICIES, String(policy)), 'policy');
      linkPolicy(context, seal(context.db, POLICY_SEAL, policy));
    }),
  /** Ends a running search after `afterMs` milliseconds, or at once. */
  endSearch: (context, { afterMs }) =>
    change(context, (householdId) => {
      context.db
        .prepare('UPDATE insurance_links SET ready_at = ? WHERE user_id = ?')
        .run(context.now().toMillis() + (Number(afterMs) || 0), householdId);
    }),
} satisfies Controls;
