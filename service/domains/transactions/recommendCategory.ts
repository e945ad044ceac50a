import type { ServiceContext } from '../../context.ts';
import { categories } from '../categories/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import type { TransactionRow } from './rows.ts';

/**
 * Recommends the most common category of the user's transactions from this merchant. If the
 * merchant is unknown, looks at transactions with the same name.
 */
export function recommendCategory(row: TransactionRow, _: unknown, context: ServiceContext) {
  const [column, value] = row.service_id
    ? ['service_id', row.service_id]
    : ['clean_name', row.clean_name];
  const usual = context.db
    .prepare(
      `SELECT category_id FROM transactions WHERE user_id = ? AND ${column} = ? AND category_id <> ?
       GROUP BY category_id ORDER BY count(*) DESC, category_id LIMIT 1`,
    )
    .get(row.user_id, value, categoryId('other'));
  return usual ? categories(context).get(usual['category_id'] as string) : null;
}
