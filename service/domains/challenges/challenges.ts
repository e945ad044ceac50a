/*
 * Reads the current user's challenges and turns the stored rows into the objects that the other
 * challenge code works with. challengesOf parses each row's JSON and adds freshly summed spending
 * to a spending challenge. findChallenge searches that same list, so an id that belongs to another
 * user is not found. KINDS holds the length and goal by which challenges are created and judged.
 */
import { requirePerson, type ServiceContext } from '../../context.ts';
import { categories } from '../categories/rows.ts';
import { sumTransactions } from '../transactions/transactionSums.ts';

export interface ChallengeData {
  logins?: number;
  reviews?: number;
  spend_limit?: number;
  transaction_category_id?: string;
}

/**
 * A kind with a `counter` is measured by that field of its data: financial_pulse begins at 1 login
 * and needs 3. A kind without one is measured by spending. The badge type 'challenge_accepted' has
 * no entry, so a lookup must expect undefined.
 */
export const KINDS = new Map<
  string,
  { days: number; counter?: 'logins' | 'reviews'; start?: number; goal?: number }
>([
  ['financial_pulse', { days: 10, counter: 'logins', start: 1, goal: 3 }],
  ['weekly_snapshot', { days: 20, counter: 'reviews', start: 0, goal: 2 }],
  ['bad_habit_breaker', { days: 30 }],
]);

interface ChallengeRow {
  id: string;
  type: string;
  status: string;
  dismissed: number;
  start_date: string;
  end_date: string | null;
  data: string;
  updated_at: string;
  completed_date: string | null;
}

/**
 * Calculates the sum each time instead of storing it, because transactions can arrive late, change
 * category or be ignored.
 */
function spendingOf(context: ServiceContext, row: ChallengeRow, categoryId: string | undefined) {
  const spend = sumTransactions(context, {
    metaCategory: 'spent',
    gteDate: row.start_date,
    ltDate: row.end_date,
    categoryIds: categoryId ? [categoryId] : null,
  });
  // If no category is stored, or it can't be found any more, the name is left out and only the sum
  // is returned.
  const name = categoryId && categories(context).get(categoryId)?.label;
  return { spend, ...(name && { category_name: name }) };
}

export function challengesOf(context: ServiceContext) {
  const rows = context.db
    .prepare('SELECT * FROM challenges WHERE user_id = ? ORDER BY rowid')
    .all(requirePerson(context)) as unknown as ChallengeRow[];
  return rows.map((row) => {
    const stored = JSON.parse(row.data) as ChallengeData;
    // The calculated values are spread last, so they win over stored fields of the same name.
    const data: ChallengeData & { spend?: number } =
      row.type === 'bad_habit_breaker'
        ? { ...stored, ...spendingOf(context, row, stored.transaction_category_id) }
        : stored;
    return {
      id: row.id,
      type: row.type,
      status: row.status,
      dismissed: Boolean(row.dismissed),
      startDate: row.start_date,
      endDate: row.end_date,
      data,
      updatedAt: row.updated_at,
      completedDate: row.completed_date,
    };
  });
}

export const findChallenge = (context: ServiceContext, id: string | null) =>
  challengesOf(context).find((challenge) => challenge.id === id);
