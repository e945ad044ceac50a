import type { Probes } from '../../domain.ts';

export default {
  ids: { todoCard: { sql: 'SELECT id FROM todo_cards WHERE user_id = ?' } },
} satisfies Probes;
