import type { DatabaseSync } from 'node:sqlite';
import { detachPayments } from '../recurring/detachedPayments.ts';
import { IS_LISTED } from '../recurring/isListed.ts';
import { subscriptionNumber } from '../recurring/subscriptionId.ts';
import type { RuleOperation } from './rules.ts';

export type FieldValue = string | number | null;

/**
 * The values that a rule sets, by column or by tag id. A tag that the rule adds has the value 1.
 */
export type Fields = Map<string, FieldValue>;

const COLUMNS: Record<string, string | undefined> = {
  custom_name: '?',
  ignored_from: '?',
  tax_deductible: '?',
  // Replaces a deleted bill with null, and a deleted category with "Uncategorized".
  subscription_id: '(SELECT id FROM subscriptions WHERE id = ?)',
  category_id: `coalesce((SELECT id FROM categories WHERE id = ?), 'category_other')`,
};

export function fieldsOf(operation: RuleOperation): Fields {
  const fields: [string, FieldValue | undefined][] = [
    ['custom_name', operation.customName],
    ['ignored_from', operation.ignoredFrom],
    ['subscription_id', subscriptionNumber(operation.subscriptionId ?? '')],
    ['category_id', operation.transactionCategoryId],
    ['tax_deductible', Number(operation.taxDeductible)],
    ...(operation.transactionTagIds ?? []).map((id): [string, number] => [id, 1]),
  ];
  return new Map(fields.filter((field): field is [string, FieldValue] => Boolean(field[1])));
}

export function readField(db: DatabaseSync, transactionId: string, field: string): FieldValue {
  const row = COLUMNS[field]
    ? db.prepare(`SELECT ${field} AS value FROM transactions WHERE id = ?`).get(transactionId)
    : db
        .prepare(
          'SELECT count(*) AS value FROM transaction_tags WHERE transaction_id = ? AND tag_id = ?',
        )
        .get(transactionId, field);
  return row!['value'] as FieldValue;
}

export function writeField(
  db: DatabaseSync,
  transactionId: string,
  field: string,
  value: FieldValue,
): void {
  if (COLUMNS[field]) {
    db.prepare(`UPDATE transactions SET ${field} = ${COLUMNS[field]} WHERE id = ?`).run(
      value,
      transactionId,
    );
    // While a bill is not on the user's list, payments are not assigned to it. They are assigned
    // once the bill is listed again.
    const isOff = db.prepare(`SELECT 1 FROM subscriptions WHERE id = ? AND NOT (${IS_LISTED})`);
    if (field === 'subscription_id' && isOff.get(value)) detachPayments(db, value as number);
  } else if (value) {
    db.prepare(
      `INSERT OR IGNORE INTO transaction_tags (transaction_id, tag_id, applied_at)
       SELECT transactions.id, tags.id, date || 'T12:00:00.000Z' FROM transactions, tags
       WHERE transactions.id = ? AND tags.id = ?`,
    ).run(transactionId, field);
  } else {
    db.prepare('DELETE FROM transaction_tags WHERE transaction_id = ? AND tag_id = ?').run(
      transactionId,
      field,
    );
  }
}
