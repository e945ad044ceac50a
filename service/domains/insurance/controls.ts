import type { Controls } from '../../domain.ts';
import { change } from '../../support/change.ts';

export default {
  /** A running search ends after so many milliseconds from now, or at once. */
  endSearch: (context, { afterMs }) =>
    change(context, (householdId) => {
      context.db
        .prepare('UPDATE insurance_links SET ready_at = ? WHERE user_id = ?')
        .run(context.now().toMillis() + (Number(afterMs) || 0), householdId);
    }),
} satisfies Controls;
