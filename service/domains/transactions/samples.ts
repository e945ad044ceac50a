/*
 * Adds sample data for the `sam` user on top of transactions that already exist. It splits an
 * earlier purchase through the same `splitInto` that real splits use, so the sample obeys the same
 * rules, then marks donations as tax deductible and attaches notes.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { startOfMonth } from '../../support/days.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { serviceId } from '../services/merchants.ts';
import { splitInto } from './splits.ts';

function splitPurchase({ db, userId, today, context }: UserDay): void {
  const { id, amount } = db
    .prepare(
      `SELECT id, amount FROM transactions
       WHERE user_id = ? AND service_id = ? AND amount > 0 AND date < ? ORDER BY sequence DESC`,
    )
    .get(userId, serviceId('target'), startOfMonth(today)) as { id: string; amount: number };
  // Only one part is rounded and the other takes the remainder, so the sum is exact, as
  // `splitInto` demands. An amount of 1000 gives 333 and 667.
  const third = Math.round(amount / 3);
  const splits = [
    { amount: amount - third },
    { amount: third, transactionCategoryNodeId: categoryId('pets'), note: 'Dog treats' },
  ];
  // Ids built from the whole's id and the index stay the same on each run, unlike the random
  // default.
  splitInto(context, { transactionNodeId: id, splits }, (index) => `${id}_part${index + 1}`);
}

function sam(day: UserDay): void {
  const { db, userId } = day;
  splitPurchase(day);
  db.prepare(
    'UPDATE transactions SET tax_deductible = 1 WHERE user_id = ? AND category_id = ?',
  ).run(userId, categoryId('gifts_donations'));
  const setNote = db.prepare(
    `UPDATE transactions SET note = ? WHERE sequence =
       (SELECT max(sequence) FROM transactions WHERE user_id = ? AND service_id = ?)`,
  );
  setNote.run('Snacks for the school fair', userId, serviceId('costco'));
  setNote.run('Birthday dinner for Daniel', userId, serviceId('osteria-lucca'));
}

export default { additions: { sam } } satisfies Samples;
