/*
 * Checks a rule from the app, stores it for the household and hands the change on to be applied.
 * `saveRule` first reads the stored rules, then builds the new version from `readMatchRules` and
 * `readOperation`, which refuse bad input before anything is written. The row is written last,
 * followed by `applyRuleChange`, which gets the old and the new version.
 */
import { randomUUID } from 'node:crypto';
import { momentOf, requireHousehold, type ServiceContext } from '../../context.ts';
import type { SaveTransactionRuleInput } from '../../schema.generated.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { requireText } from '../../validation.ts';
import { accounts } from '../accounts/rows.ts';
import { requireCategory } from '../categories/rows.ts';
import { services } from '../services/rows.ts';
import { findSubscription } from '../recurring/subscriptions.ts';
import { tags } from '../tags/rows.ts';
import { TAX_DEDUCTIBLE_TAG } from '../transactions/transactionFilter.ts';
import { applyRuleChange } from './applyRules.ts';
import { findDuplicate } from './matchingRules.ts';
import { type MatchRules, readRules, type RuleOperation, type StoredRule } from './rules.ts';
import { hasReversedRange, toMatchRules } from './toMatchRules.ts';

function readMatchRules(context: ServiceContext, input: SaveTransactionRuleInput): MatchRules {
  const result = toMatchRules(context, input.matchRules);
  // `toMatchRules` has already dropped null, blank and empty criteria, so a rule with only such
  // values ends up here with no keys.
  if (Object.keys(result).length === 0) refuse('matchRules', 'A rule needs something to match');
  if (hasReversedRange(result))
    refuse('matchRules', 'The end of the range must come after its start');
  if (result.serviceIdIs) requireFound(services(context).get(result.serviceIdIs), 'matchRules');
  if (result.accountIdIsIn?.some((id) => !accounts(context).has(id)))
    refuse('matchRules', 'The account is no longer linked');
  if (findDuplicate(context, result, input.id))
    refuse('matchRules', 'You already have a rule for these transactions');
  return result;
}

function readOperation(context: ServiceContext, input: SaveTransactionRuleInput): RuleOperation {
  const tagIds = input.transactionTagIds ?? [];
  // The tax tag is stored as the `taxDeductible` flag, not as a tag. With that tag and one other,
  // `tagIds` has 2 entries and `ownTags` has 1, and the difference sets the flag below.
  const ownTags = tagIds.filter((id) => id !== TAX_DEDUCTIBLE_TAG);
  for (const id of ownTags) requireFound(tags(context).get(id), 'transactionTagIds');
  if (input.transactionCategoryId)
    requireCategory(context, input.transactionCategoryId, 'transactionCategoryId');
  const subscription =
    input.subscriptionId &&
    requireFound(findSubscription(context, input.subscriptionId), 'subscriptionId');
  // Spreading a falsy value adds no key, so the operation holds just the fields that the rule
  // changes. The check for an empty operation depends on this.
  const operation: RuleOperation = {
    ...(input.customName?.trim() && { customName: requireText('customName', input.customName) }),
    ...(input.ignoredFrom && { ignoredFrom: input.ignoredFrom }),
    ...(subscription && { subscriptionId: subscription.id }),
    ...(input.transactionCategoryId && { transactionCategoryId: input.transactionCategoryId }),
    ...((input.taxDeductible || ownTags.length < tagIds.length) && { taxDeductible: true }),
    ...(ownTags.length > 0 && { transactionTagIds: ownTags.sort() }),
  };
  if (Object.keys(operation).length === 0) refuse('customName', 'A rule needs something to change');
  return operation;
}

/** Stores a new or changed rule, applies it to all existing transactions, and returns its id. */
export function saveRule(
  context: ServiceContext,
  input: SaveTransactionRuleInput,
  newId = `rule_${randomUUID()}`,
): string {
  const { db } = context;
  const householdId = requireHousehold(context);
  const stored = readRules(db, householdId);
  const before = input.id
    ? requireFound(
        stored.find(({ id }) => id === input.id),
        'id',
      )
    : undefined;
  // The order is one above the household's highest: 1 and 4 give 5, and no rules give 1. An edited
  // rule gets a new order too, which moves it behind the others.
  const after: StoredRule = {
    id: before?.id ?? newId,
    matchRules: readMatchRules(context, input),
    operation: readOperation(context, input),
    savedOrder: Math.max(0, ...stored.map(({ savedOrder }) => savedOrder)) + 1,
  };
  // On an update, `created_at` keeps its first value.
  db.prepare(
    `INSERT INTO transaction_rules (id, user_id, match_rules, operation, created_at, saved_order)
     VALUES (?, ?, ?, ?, ?, ?) ON CONFLICT (id) DO UPDATE SET match_rules = excluded.match_rules,
       operation = excluded.operation, saved_order = excluded.saved_order`,
  ).run(
    after.id,
    householdId,
    JSON.stringify({ v1: after.matchRules }),
    JSON.stringify(after.operation),
    momentOf(context),
    after.savedOrder,
  );
  applyRuleChange(db, householdId, { before, after });
  return after.id;
}
