/*
 * Turns the flat conditions and changes of a rule into the nested state of the rule editor. The
 * various stored forms of a name or an amount are reduced to one form each, and anything not set
 * becomes null. A duplicate rule comes straight from the API, so it first passes through
 * `getModeParamsFromRule` and then takes the same path.
 */
import type { FlatMatchRules, FlatRule } from './FlatRule';
import { getModeParamsFromRule } from './getModeParamsFromRule';
import type { RuleAmountFilter, RuleBound, RuleFilter, RuleRange, RuleState } from './RuleState';

export function getTransactionNameRuleGroup(rules: FlatMatchRules): RuleFilter['name'] {
  const { service, transactionNameIs, transactionNameContains } = rules;
  // A rule can have both an exact name and a merchant. Uses the name, because it is more specific
  // and would otherwise be lost when the user edits the rule.
  if (transactionNameIs != null) return { val: transactionNameIs, op: 'EQ' };
  // The merchant's name only fills the name condition here. Its id is kept separately in
  // `services`.
  if (service) return { val: service.name.trim(), op: 'EQ' };
  return transactionNameContains == null
    ? { val: null }
    : { val: transactionNameContains, op: 'LIKE' };
}

const closed = (value: RuleBound['value']): RuleBound => ({ value, inclusive: true });
const open = (value: RuleBound['value']): RuleBound => ({ value, inclusive: false });

export function getRuleAmountFilter(rules: FlatMatchRules): RuleAmountFilter | null {
  const { amountIs, amountBetween, amountIsGreater, amountIsLess } = rules;
  const any = (min: RuleBound, max: RuleBound) => ({ min, max, type: 'any' as const });
  // An exact amount becomes a range with equal ends, so 500 gives 500 to 500, which
  // `getAmountPattern` recognizes as `exact`. The comparison with null keeps a condition for 0
  // cents.
  if (amountIs != null) return any(closed(amountIs), closed(amountIs));
  if (amountBetween) return any(closed(amountBetween.min), closed(amountBetween.max));
  // The side without a limit holds the text `Infinity`, which `getAmountPattern` needs to tell an
  // unlimited side from an empty field.
  if (amountIsGreater != null) return any(open(amountIsGreater), closed('Infinity'));
  if (amountIsLess != null) return any(closed('-Infinity'), open(amountIsLess));

  const ranges = [
    ['credit', rules.amountCreditBetween],
    ['debit', rules.amountDebitBetween],
    ['any', rules.absAmountBetween],
  ] as const;
  // The first range that is set wins, in the order above. If none is set, the empty array leaves
  // `type` undefined and the result is null.
  const [type, range] = ranges.find(([, stored]) => stored) ?? [];
  return type ? { ...(range as RuleRange), type } : null;
}

/** Converts a rule from another screen to the state of the rule editor. */
export function deserializeRule({
  id,
  numberMatchingTransactions = 0,
  matchRules = {},
  operation = {},
}: Partial<FlatRule>): RuleState {
  const { transactionCategory: category } = operation;
  return {
    id: id ?? null,
    numMatchingTransactions: numberMatchingTransactions,
    filter: {
      name: getTransactionNameRuleGroup(matchRules),
      date: (matchRules.postedDateBetween as RuleRange | undefined) ?? null,
      accounts: { val: matchRules.accountIdIsIn ?? null, meta: matchRules.accountsIn ?? null },
      amount: getRuleAmountFilter(matchRules),
      services: { val: matchRules.service ? [matchRules.service.id] : null },
    },
    updates: {
      name: operation.customName ?? null,
      category: category ? { ...category, name: category.label } : null,
      subscription: operation.subscription ?? null,
      ignoredFrom: operation.ignoredFrom ?? null,
      taxDeductible: operation.taxDeductible ?? false,
      tags: operation.transactionTags ?? null,
    },
  };
}

export function deserializeDuplicateRule(
  stored: Parameters<typeof getModeParamsFromRule>[0] | null | undefined,
): RuleState {
  // Without this check, a missing rule could not be told from a rule without conditions.
  if (!stored) throw new Error('Rule not found');
  return deserializeRule(getModeParamsFromRule(stored).rule);
}
