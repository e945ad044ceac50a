import { randomUUID } from 'node:crypto';
import type { ServiceContext } from '../../context.ts';
import type { SplitTransactionInput } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { requireCents, requireText } from '../../validation.ts';
import { requireCategory } from '../categories/rows.ts';
import { setUserCategory } from './overrides.ts';
import { requireTransactions, type TransactionRow } from './rows.ts';

/** Returns null for an empty name, so that the bank's own name is shown again. */
export const readName = (name: string | null | undefined) =>
  name?.trim() ? requireText('customName', name) : null;

export const readNote = (note: string | null | undefined) =>
  note?.trim() ? requireText('note', note, { max: 2000 }) : null;

/** Restores a split transaction, and returns the ids of its deleted parts. */
export function deleteSplits({ db }: ServiceContext, parentId: string): string[] {
  const ids = db.prepare('SELECT id FROM transactions WHERE split_parent_id = ?').all(parentId);
  db.prepare('DELETE FROM transactions WHERE split_parent_id = ?').run(parentId);
  db.prepare('UPDATE transactions SET hidden = hidden & ~1 WHERE id = ?').run(parentId);
  return ids.map((row) => row['id'] as string);
}

/** Creates a new part as a copy of the whole transaction. */
function copyWhole({ db }: ServiceContext, parentId: string, id: string): void {
  db.prepare(
    `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
       bank_name, clean_name, category_id, former_category_id, service_id, subscription_id, type,
       pending, manual, tax_deductible, hidden, split_parent_id)
     SELECT ?, user_id, account_id, date, bank_date, posted_date, amount, bank_name, clean_name,
       category_id, former_category_id, service_id, subscription_id, type, pending, manual,
       tax_deductible, hidden & ~1, id
     FROM transactions WHERE id = ?`,
  ).run(id, parentId);
  db.prepare(
    `INSERT INTO transaction_tags (transaction_id, tag_id, applied_at)
     SELECT ?, tag_id, applied_at FROM transaction_tags WHERE transaction_id = ?`,
  ).run(id, parentId);
  db.prepare(
    `INSERT INTO transaction_overrides (id, user_id, transaction_id, batch, before)
     SELECT 'override_' || hex(randomblob(16)), user_id, ?, batch, before FROM transaction_overrides
     WHERE transaction_id = ? AND instr(before, '"category_id"')`,
  ).run(id, parentId);
  // Copies the link to a bill that is no longer on the user's list. If the bill returns to the
  // list, the new part must belong to it again.
  db.prepare(
    `INSERT INTO detached_transactions
     SELECT subscription_id, ? FROM detached_transactions WHERE transaction_id = ?`,
  ).run(id, parentId);
  // Copies the effects of rules to the new part, so that deleting a rule also undoes its changes
  // there.
  db.prepare(
    'INSERT INTO rule_effects SELECT ?, field, original, given FROM rule_effects WHERE transaction_id = ?',
  ).run(id, parentId);
}

/**
 * Splits a transaction into parts. Parts from an earlier split stay if `splits` contains their ids,
 * and are deleted otherwise.
 */
export function splitInto(
  context: ServiceContext,
  { transactionNodeId: parentId, splits, splitStatus }: SplitTransactionInput,
  makeId = (_index: number) => `transaction_${randomUUID()}`,
): void {
  const { db } = context;
  const [parent] = requireTransactions(context, [parentId], 'transactionNodeId') as [
    TransactionRow,
  ];
  if (parent.split_parent_id) refuse('transactionNodeId', 'A part can’t be split again');
  if (splits.length < 2) refuse('splits', 'A split needs at least two parts');
  const amounts = splits.map(({ amount }) => requireCents('splits', amount));
  if (amounts.some((amount) => Math.sign(amount) !== Math.sign(parent.amount)))
    refuse('splits', 'Every part needs an amount');
  if (amounts.reduce((sum, amount) => sum + amount, 0) !== parent.amount)
    refuse('splits', 'The parts must add up to the total');

  const former = db.prepare('SELECT id FROM transactions WHERE split_parent_id = ?').all(parentId);
  const dropped = new Set(former.map((row) => row['id'] as string));
  splits.forEach((split, index) => {
    const category = split.transactionCategoryNodeId ?? parent.category_id;
    requireCategory(context, category, 'splits');
    const id = split.id ?? makeId(index);
    if (split.id == null) copyWhole(context, parentId, id);
    else if (!dropped.delete(id)) refuse('splits', 'Not found');
    db.prepare(
      `UPDATE transactions SET amount = ?, custom_name = ?, note = ?, ignored_from = ?,
         split_status = ? WHERE id = ?`,
    ).run(
      split.amount,
      readName(split.customName),
      readNote(split.note),
      split.ignoredFrom ?? null,
      splitStatus ?? 'child',
      id,
    );
    setUserCategory(db, id, category);
  });
  for (const id of dropped) db.prepare('DELETE FROM transactions WHERE id = ?').run(id);
  db.prepare('UPDATE transactions SET hidden = hidden | 1 WHERE id = ?').run(parentId);
}
