import { peopleOf } from '../../auth/householdOf.ts';
import type { PassingTime } from '../../domain.ts';
import { withdrawInvitation } from './sharing.ts';
import { moveOwnData } from './moveOwnData.ts';

export default {
  onRequest({ db, userId, context }) {
    withdrawInvitation(db, userId, context.now().toMillis());
    // Moves the data of former members out of this household, where an older version of the service
    // left it.
    const owners = db
      .prepare(
        `SELECT person_id AS id FROM bank_customers WHERE user_id = ?1
         UNION SELECT person_id FROM savings_plans
           WHERE user_id = ?1 AND coalesce(marked_for_closure_at, closed_at) IS NULL
         UNION SELECT person_id FROM bill_links WHERE user_id = ?1
         UNION SELECT person_id FROM insurance_links WHERE user_id = ?1`,
      )
      .all(userId) as { id: string }[];
    const people = peopleOf(db, userId);
    for (const { id } of owners) if (!people.includes(id)) moveOwnData(context, userId, id);
  },
} satisfies PassingTime;
