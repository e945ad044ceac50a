import type { ServiceContext } from '../../context.ts';
import { forgetLoginsOf } from '../cancellation/runs.ts';

/** What a person signed in with or to. */
const SIGN_INS = ['payment_methods', 'bill_links', 'insurance_links'];

/**
 * Who leaves a household takes along what they signed in to or opened in their own name. Everything
 * else stays with its owner.
 */
export function takeOwnAlong(context: ServiceContext, householdId: string, personId: string): void {
  const { db } = context;
  forgetLoginsOf(context, householdId, personId);
  for (const table of SIGN_INS) {
    db.prepare(`DELETE FROM ${table} WHERE user_id = ? AND person_id = ?`).run(
      householdId,
      personId,
    );
  }
}
