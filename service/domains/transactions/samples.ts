import type { Samples, UserDay } from '../../domain.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { serviceId } from '../services/merchants.ts';

function sam({ db, userId }: UserDay): void {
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
