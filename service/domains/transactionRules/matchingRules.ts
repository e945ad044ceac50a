/*
 * Reads a household's rules and finds those that equal given criteria or match a given
 * transaction. `rules` shares one list per context through `once`, while `findDuplicate` reads the
 * table each time.
 */
import { requireHousehold, type ServiceContext } from '../../context.ts';
import { once } from '../../support/once.ts';
import { type MatchRules, readRules, ruleCondition, type StoredRule } from './rules.ts';
import { fingerprint } from './toMatchRules.ts';

export function rules(context: ServiceContext): StoredRule[] {
  return once(context, 'rules', () => readRules(context.db, requireHousehold(context)));
}

/** Finds another rule with the same criteria, even if it makes different changes. */
export const findDuplicate = (
  context: ServiceContext,
  matchRules: MatchRules,
  ownId?: string | null,
) =>
  readRules(context.db, requireHousehold(context)).find(
    (rule) => rule.id !== ownId && fingerprint(rule.matchRules) === fingerprint(matchRules),
  );

/**
 * SQLite tests each rule's condition on this one transaction, so the result agrees with the counts
 * and pages built from `ruleCondition`. A hidden transaction matches no rule here.
 */
export function matchingRules(context: ServiceContext, transactionId: string): StoredRule[] {
  return rules(context).filter(({ matchRules }) => {
    const { sql, values } = ruleCondition(requireHousehold(context), matchRules);
    return context.db
      .prepare(`SELECT 1 FROM transactions WHERE ${sql} AND id = ?`)
      .get(...values, transactionId);
  });
}
