import { requireHousehold, type ServiceContext } from '../../context.ts';
import { once } from '../../support/once.ts';
import { readRules, ruleCondition, type StoredRule } from './rules.ts';

export function rules(context: ServiceContext): StoredRule[] {
  return once(context, 'rules', () => readRules(context.db, requireHousehold(context)));
}

export function matchingRules(context: ServiceContext, transactionId: string): StoredRule[] {
  return rules(context).filter(({ matchRules }) => {
    const { sql, values } = ruleCondition(requireHousehold(context), matchRules);
    return context.db
      .prepare(`SELECT 1 FROM transactions WHERE ${sql} AND id = ?`)
      .get(...values, transactionId);
  });
}
