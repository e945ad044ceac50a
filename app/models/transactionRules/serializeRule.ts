/*
 * Turns the state of the rule editor back into conditions and changes for the API. All three
 * exported functions build on `serializeFilter`, so a condition is written the same way for
 * saving, for the describing sentence and for the duplicate search. They differ in how they
 * present the merchant, the accounts and the conditions that are not set.
 */
import type { MatchRulesV1Input, SaveTransactionRuleInput } from '~/graphql/schema.generated';
import type { FlatMatchRules } from './FlatRule';
import { getAmountPattern } from './getAmountPattern';
import type { RuleAmountFilter, RuleBound, RuleFilter, RuleState } from './RuleState';

/**
 * The type of the amount is not sent as a value. It decides which member holds the range.
 */
const AMOUNT_MEMBERS = {
  any: 'absAmountBetween',
  credit: 'amountCreditBetween',
  debit: 'amountDebitBetween',
} as const;

const NAME_MEMBERS = { EQ: 'transactionNameIs', LIKE: 'transactionNameContains' } as const;

/** Removes `__typename`, which the cache adds, because the API rejects it. */
const toBound = ({ value, inclusive }: RuleBound): RuleBound => ({ value, inclusive });

function serializeAmount(amount: RuleAmountFilter | null): MatchRulesV1Input {
  const pattern = getAmountPattern(amount);
  // Leaves out an amount that the user has not completed, so no bound with null is sent.
  if (!amount || !pattern) return {};
  // Derives the flag from the kind and uses it for both ends. A stored `amountIsLess` of 2000 is
  // opened with an inclusive `-Infinity`, but saved as `-Infinity` to 2000 with neither end
  // inclusive.
  const inclusive = pattern.kind === 'exact' || pattern.kind === 'between';
  const range = {
    min: { value: amount.min.value, inclusive },
    max: { value: amount.max.value, inclusive },
  };
  return { [AMOUNT_MEMBERS[amount.type]]: range };
}

const serializeFilter = ({
  name,
  amount,
  services,
  accounts,
  date,
}: RuleFilter): MatchRulesV1Input => ({
  ...(name.op && { [NAME_MEMBERS[name.op]]: name.val }),
  ...serializeAmount(amount),
  ...(services.val?.[0] && { serviceIdIs: services.val[0] }),
  accountIdIsIn: accounts.val && [...accounts.val],
  postedDateBetween: date && { min: toBound(date.min), max: toBound(date.max) },
});

export function serializeRule(rule?: RuleState): SaveTransactionRuleInput {
  // Without a rule, the result has no `v1` and no id.
  if (!rule) return { matchRules: {} };
  const { name, ignoredFrom, subscription, category, taxDeductible, tags } = rule.updates;
  return {
    id: rule.id,
    matchRules: { v1: serializeFilter(rule.filter) },
    customName: name,
    ignoredFrom,
    ...(subscription && { subscriptionId: subscription.id }),
    ...(category && { transactionCategoryId: category.id }),
    taxDeductible,
    ...(rule.transactionId && { transactionId: rule.transactionId }),
    transactionTagIds: tags && tags.map(({ id }) => id),
  };
}

/**
 * Returns the conditions with the names of the accounts, for the sentence that describes the rule.
 */
export function serializeRuleForTransactionFilterCard({ filter }: Pick<RuleState, 'filter'>) {
  // Takes the merchant's id out, since the result contains the name condition anyway.
  const { serviceIdIs: _, accountIdIsIn, ...criteria } = serializeFilter(filter);
  const { meta } = filter.accounts;
  return {
    ...criteria,
    ...(accountIdIsIn && { accountIdIsIn }),
    ...(meta && { accountsIn: [...meta] }),
  };
}

/** Returns the rule's conditions in the form that the search for a duplicate rule expects. */
export function toFlatMatchRules({ filter }: Pick<RuleState, 'filter'>): FlatMatchRules {
  const { serviceIdIs, ...criteria } = serializeFilter(filter);
  // Drops the accounts and the date if they are null, because `serializeFilter` writes these two
  // even when they are not set.
  const given = Object.entries(criteria).filter(([, value]) => value != null);
  return {
    ...Object.fromEntries(given),
    ...(serviceIdIs && { service: { id: serviceIdIs, name: filter.name.val ?? '' } }),
  };
}
