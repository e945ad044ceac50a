/*
 * Loads the user's stored rules through once and finds those that match one transaction, leaving
 * the database to test each rule's condition.
 */
import { requireUser, type ServiceContext } from '../../context.ts';
import { readRules, ruleCondition, type StoredRule } from '../../data/rules.ts';
import { once } from './once.ts';

export function rules(context: ServiceContext): StoredRule[] {
  return once(context, 'rules', () => readRules(context.db, requireUser(context)));
}

export function matchingRules(context: ServiceContext, transactionId: string): StoredRule[] {
  return rules(context).filter(({ matchRules }) => {
    const { sql, values } = ruleCondition(requireUser(context), matchRules);
    // The id is bound last because its placeholder follows the rule's own.
    return context.db
      .prepare(`SELECT 1 FROM transactions WHERE ${sql} AND id = ?`)
      .get(...values, transactionId);
  });
}
