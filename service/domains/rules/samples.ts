import type { Samples, UserDay } from '../../domain.ts';
import { addDays } from '../../support/days.ts';
import { serviceId } from '../services/merchants.ts';

function sam({ db, userId, today }: UserDay): void {
  const at = `${addDays(today, -40)}T18:00:00.000Z`;
  db.prepare(
    `INSERT INTO transaction_rules (id, user_id, match_rules, operation, created_at)
     VALUES ('rule_sam_sports', ?, ?, ?, ?)`,
  ).run(
    userId,
    JSON.stringify({ v1: { serviceIdIs: serviceId('soccer-club') } }),
    JSON.stringify({ transactionCategoryId: 'category_sam_sports' }),
    at,
  );
}

export default { additions: { sam } } satisfies Samples;
