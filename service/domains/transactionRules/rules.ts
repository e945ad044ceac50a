/*
 * Defines how a rule is stored and turns its criteria into SQL. `readRules` parses the rows, and
 * `ruleCondition` makes one condition from the criteria, for use after WHERE in a query on
 * transactions. Its `sql` and `values` belong together: the placeholders are filled by position,
 * so callers must pass all values in order and put their own in the matching place.
 */
import type { DatabaseSync, SQLInputValue } from 'node:sqlite';
import type { IgnoredFrom } from '../../schema.generated.ts';

/**
 * The texts "Infinity" and "-Infinity" mean that there is no limit on that side, and `inclusive`
 * then has no effect.
 */
interface Bound {
  value: number | string;
  inclusive: boolean;
}

interface Range {
  min: Bound;
  max: Bound;
}

/**
 * A transaction must meet all criteria that are set. Null and missing ones are ignored.
 */
export interface MatchRules {
  transactionNameIs?: string | null;
  transactionNameContains?: string | null;
  serviceIdIs?: string | null;
  amountIs?: number | null;
  amountIsGreater?: number | null;
  amountIsLess?: number | null;
  amountBetween?: { min: number; max: number } | null;
  absAmountBetween?: Range | null;
  amountCreditBetween?: Range | null;
  amountDebitBetween?: Range | null;
  accountIdIsIn?: string[] | null;
  postedDateBetween?: Range | null;
}

export interface RuleOperation {
  customName?: string | null;
  ignoredFrom?: IgnoredFrom | null;
  subscriptionId?: string | null;
  transactionCategoryId?: string | null;
  taxDeductible?: boolean | null;
  transactionTagIds?: string[] | null;
}

export interface StoredRule {
  id: string;
  matchRules: MatchRules;
  operation: RuleOperation;
  /** If two rules set the same field, the one with the higher order applies. */
  savedOrder: number;
}

interface Condition {
  sql: string;
  values: SQLInputValue[];
}

/**
 * Returns the SQL condition for transactions that match a rule. A rule without criteria matches
 * none.
 */
export function ruleCondition(
  userId: string,
  rules: MatchRules,
  { includeHidden = false } = {},
): Condition {
  const parts: string[] = [];
  const values: SQLInputValue[] = [];
  // Adds a condition together with its values, which keeps the placeholders and the values in the
  // same order.
  const add = (sql: string, ...more: SQLInputValue[]) => {
    parts.push(sql);
    values.push(...more);
  };
  // `extra` is a further condition, such as the sign of the amount, and is added only if the range
  // is present.
  const addRange = (column: string, range: Range | null | undefined, extra = '') => {
    if (!range) return;
    if (extra) add(extra);
    const { min, max } = range;
    // Also recognises "-Infinity", which contains the same word.
    if (!String(min.value).includes('Infinity')) {
      add(`${column} ${min.inclusive ? '>=' : '>'} ?`, min.value);
    }
    if (!String(max.value).includes('Infinity')) {
      add(`${column} ${max.inclusive ? '<=' : '<'} ?`, max.value);
    }
    // Adds a condition even if the range has no limits, because a rule without conditions matches
    // nothing.
    if (!extra) add(`${column} IS NOT NULL`);
  };

  if (rules.transactionNameIs) {
    const name = rules.transactionNameIs;
    add('(clean_name = ? COLLATE NOCASE OR bank_name = ? COLLATE NOCASE)', name, name);
  }
  if (rules.transactionNameContains) {
    const name = rules.transactionNameContains;
    // Uses SQLite's `lower` for both texts, because it keeps accented capitals. With JavaScript's
    // `toLowerCase`, "CAFÉ" would not match itself.
    add('(instr(lower(clean_name), lower(?)) OR instr(lower(bank_name), lower(?)))', name, name);
  }
  if (rules.serviceIdIs) {
    // Manual transactions have no merchant, so their name is compared with the merchant's.
    add(
      `(service_id = ? OR service_id IS NULL
        AND clean_name = (SELECT name FROM services WHERE id = ?) COLLATE NOCASE)`,
      rules.serviceIdIs,
      rules.serviceIdIs,
    );
  }
  // Checks the type, not the truth of the value, so an amount of 0 is a real criterion.
  if (typeof rules.amountIs === 'number') add('absolute_amount = ?', rules.amountIs);
  if (typeof rules.amountIsGreater === 'number') add('absolute_amount > ?', rules.amountIsGreater);
  if (typeof rules.amountIsLess === 'number') add('absolute_amount < ?', rules.amountIsLess);
  if (rules.amountBetween) {
    add('absolute_amount BETWEEN ? AND ?', rules.amountBetween.min, rules.amountBetween.max);
  }
  addRange('absolute_amount', rules.absAmountBetween);
  // The sign is tested separately because the limits are positive. A range from 1000 to 1000
  // matches -1000 here, and 1000 in the debit range below.
  addRange('absolute_amount', rules.amountCreditBetween, 'amount < 0');
  addRange('absolute_amount', rules.amountDebitBetween, 'amount > 0');
  // An empty list adds no condition, so it does not restrict the accounts.
  if (rules.accountIdIsIn?.length) {
    // Passes the ids as one JSON text, so a single placeholder serves any number of accounts.
    add('account_id IN (SELECT value FROM json_each(?))', JSON.stringify(rules.accountIdIsIn));
  }
  addRange('posted_date', rules.postedDateBetween);

  // In SQL, 0 is false. Without it, a rule with no criteria would match every transaction of the
  // user.
  const criteria = parts.length > 0 ? parts.join(' AND ') : '0';
  const visible = includeHidden ? '' : 'AND hidden = 0';
  // The user's id comes first in the values because its placeholder comes first. Joining with AND
  // is sound only because each criterion that contains OR has its own brackets.
  return { sql: `user_id = ? ${visible} AND ${criteria}`, values: [userId, ...values] };
}

/**
 * Lists the most recently created rule first, which can differ from `savedOrder` after an edit.
 * Stored criteria without a `v1` part become an empty object, so such a rule matches nothing.
 */
export function readRules(db: DatabaseSync, userId: string): StoredRule[] {
  return db
    .prepare('SELECT * FROM transaction_rules WHERE user_id = ? ORDER BY rowid DESC')
    .all(userId)
    .map((row) => ({
      id: row['id'] as string,
      matchRules: (JSON.parse(row['match_rules'] as string) as { v1?: MatchRules }).v1 ?? {},
      operation: JSON.parse(row['operation'] as string) as RuleOperation,
      savedOrder: row['saved_order'] as number,
    }));
}
