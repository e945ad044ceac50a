import type { DatabaseSync } from 'node:sqlite';
import { IS_LISTED } from '../recurring/isListed.ts';
import { applyBillCategory } from '../transactions/billCategories.ts';
import { latestSequence } from '../transactions/manualTransactions.ts';
import { type Fields, fieldsOf, type FieldValue, readField, writeField } from './ruleFields.ts';
import { readRules, ruleCondition, type RuleOperation, type StoredRule } from './rules.ts';

interface Effect {
  field: string;
  original: FieldValue;
  given: FieldValue;
}

/**
 * Returns the ids of the transactions that match a rule. Includes hidden transactions, because the
 * user may undo a split or show an account again.
 */
function idsMatching(
  db: DatabaseSync,
  userId: string,
  rule: StoredRule,
  afterSequence = 0,
): Set<string> {
  const { sql, values } = ruleCondition(userId, rule.matchRules, { includeHidden: true });
  const rows = db
    .prepare(`SELECT id FROM transactions WHERE ${sql} AND sequence > ?`)
    .all(...values, afterSequence);
  return new Set(rows.map((row) => row['id'] as string));
}

/**
 * Returns the values that the rules set, by transaction. If two rules set the same field, the one
 * saved last applies.
 */
function wantedFields(db: DatabaseSync, userId: string, afterSequence = 0): Map<string, Fields> {
  const wanted = new Map<string, Fields>();
  const isListed = db.prepare(`SELECT 1 FROM subscriptions WHERE id = ? AND ${IS_LISTED}`);
  for (const rule of readRules(db, userId).sort((a, b) => a.savedOrder - b.savedOrder)) {
    const fields = fieldsOf(rule.operation);
    // A rule cannot assign payments to a bill that is no longer on the user's list.
    if (!isListed.get(fields.get('subscription_id') ?? null)) fields.delete('subscription_id');
    for (const id of idsMatching(db, userId, rule, afterSequence))
      wanted.set(id, new Map([...(wanted.get(id) ?? []), ...fields]));
  }
  return wanted;
}

/**
 * A bill that is restored to the user's list gets its payments back. Prevents this for one payment,
 * and returns whether the payment belonged to `bill`.
 */
const forgetPayment = (db: DatabaseSync, id: string, bill: FieldValue = null): boolean =>
  db
    .prepare('DELETE FROM detached_transactions WHERE transaction_id = ? AND subscription_id = ?')
    .run(id, bill).changes > 0;

/**
 * Writes the `wanted` values, which come from the rules, into one transaction. Restores the
 * original value of each field that no rule sets now. A field that the user has changed gets the
 * rule's value only if it is in `forced`.
 */
function settle(
  db: DatabaseSync,
  id: string,
  wanted: Fields | undefined,
  forced: Iterable<string> = [],
): void {
  const rows = db
    .prepare('SELECT * FROM rule_effects WHERE transaction_id = ?')
    .all(id) as unknown as Effect[];
  const effects = new Map(rows.map((effect) => [effect.field, effect]));
  const isForced = new Set(forced);
  const fields = new Set([...effects.keys(), ...isForced]);
  const mayMove = fields.has('subscription_id') || fields.has('category_id');
  // The payment's former bill. If that bill was removed, the payment has no `subscription_id`, but
  // the table `rule_effects` still names the bill.
  const former = effects.get('subscription_id')?.given ?? readField(db, id, 'subscription_id');

  for (const field of fields) {
    const effect = effects.get(field);
    const current = readField(db, id, field);
    const isByHand =
      effect?.given !== current &&
      !(field === 'subscription_id' && current === null && forgetPayment(db, id, effect?.given));
    const original = effect && !isByHand ? effect.original : current;
    const value = wanted?.get(field);
    if (value === undefined) {
      writeField(db, id, field, original);
      db.prepare('DELETE FROM rule_effects WHERE transaction_id = ? AND field = ?').run(id, field);
    } else if (!isByHand || isForced.has(field)) {
      writeField(db, id, field, value);
      db.prepare('INSERT OR REPLACE INTO rule_effects VALUES (?, ?, ?, ?)').run(
        id,
        field,
        original,
        readField(db, id, field),
      );
    }
  }
  const bill = readField(db, id, 'subscription_id') as number | null;
  if (mayMove && (bill ?? former)) applyBillCategory(db, [id], bill);
}

/**
 * Updates transactions after a rule was saved or deleted. A new rule also replaces values that the
 * user has entered. Saving an existing rule again keeps the user's later corrections.
 */
export function applyRuleChange(
  db: DatabaseSync,
  userId: string,
  { before, after }: { before?: StoredRule | undefined; after?: StoredRule },
): void {
  const wanted = wantedFields(db, userId);
  const [was, is] = [before, after].map((rule) => ({
    ids: rule ? idsMatching(db, userId, rule) : new Set<string>(),
    fields: rule ? [...fieldsOf(rule.operation).keys()] : [],
  })) as [Reach, Reach];
  const hasEffect = db.prepare('SELECT 1 FROM rule_effects WHERE transaction_id = ? AND field = ?');
  const wasSet = (id: string, field: string) =>
    was.ids.has(id) && was.fields.includes(field) && hasEffect.get(id, field);

  for (const id of new Set([...was.ids, ...is.ids])) {
    settle(
      db,
      id,
      wanted.get(id),
      is.ids.has(id) ? is.fields.filter((field) => !wasSet(id, field)) : [],
    );
  }
}

/**
 * Applies the rules that assign payments to `bills`. Needed when a bill returns to the user's list,
 * because rules skip bills that are not listed.
 */
export function applyRulesOf(db: DatabaseSync, userId: string, bills: readonly number[]): void {
  for (const rule of readRules(db, userId)) {
    const bill = fieldsOf(rule.operation).get('subscription_id');
    if (bills.includes(Number(bill))) applyRuleChange(db, userId, { before: rule, after: rule });
  }
}

interface Reach {
  ids: Set<string>;
  fields: string[];
}

export function removeAllRules(db: DatabaseSync, userId: string): void {
  db.prepare('DELETE FROM transaction_rules WHERE user_id = ?').run(userId);
  const rows = db
    .prepare(
      'SELECT id FROM transactions WHERE user_id = ? AND id IN (SELECT transaction_id FROM rule_effects)',
    )
    .all(userId);
  for (const row of rows) settle(db, row['id'] as string, undefined);
}

/** Runs `store`, which adds a bank’s transactions, and applies the user’s rules to the new ones. */
export function withRulesApplied(db: DatabaseSync, userId: string, store: () => void): void {
  const last = latestSequence(db);
  store();
  for (const [id, fields] of wantedFields(db, userId, last)) settle(db, id, fields, fields.keys());
}

/** Removes a deleted category or tag from the rules. Deletes a rule that changes nothing else. */
export function removeFromRules(db: DatabaseSync, userId: string, deletedId: string): void {
  for (const { id, operation } of readRules(db, userId)) {
    const rest: RuleOperation = {
      ...operation,
      transactionCategoryId:
        operation.transactionCategoryId === deletedId ? null : operation.transactionCategoryId,
      transactionTagIds: operation.transactionTagIds?.filter((tagId) => tagId !== deletedId),
    };
    if (fieldsOf(rest).size === 0) db.prepare('DELETE FROM transaction_rules WHERE id = ?').run(id);
    else
      db.prepare('UPDATE transaction_rules SET operation = ? WHERE id = ?').run(
        JSON.stringify(rest),
        id,
      );
  }
  db.prepare(
    `DELETE FROM rule_effects WHERE field = ? OR (field = 'category_id' AND given = ?)`,
  ).run(deletedId, deletedId);
}
