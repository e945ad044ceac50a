/*
 * Saves and deletes the rules that change transactions. What a rule changes is recorded as
 * overrides under the id of the rule as their batch, so its effects can be undone without touching
 * those of other rules. Saving therefore undoes the old effects, checks and stores the input, and
 * applies the rule again. Deleting undoes the effects before the rule goes.
 */
import { randomUUID } from 'node:crypto';
import type { ServiceContext } from '../context.ts';
import { undoOverrides } from '../data/overrides.ts';
import { applyRule, type MatchRules, type RuleOperation } from '../data/rules.ts';
import type { Resolvers } from '../schema.ts';
import { requireOwned, requireText } from '../validation.ts';
import { change, refuse, requireCategory, requireFound } from './support/change.ts';
import { accounts, services, tags } from './support/rows.ts';
import { rules } from './support/rules.ts';
import { findSubscription } from './support/subscriptions.ts';
import { TAX_DEDUCTIBLE_TAG } from './support/transactionFilter.ts';

interface RuleInput extends RuleOperation {
  id?: string | null;
  matchRules: { v1?: MatchRules | null };
}

function readMatchRules(context: ServiceContext, { matchRules }: RuleInput): MatchRules {
  // Drops null entries before counting, so a rule whose conditions are all null is refused like an
  // empty one.
  const given = Object.entries(matchRules.v1 ?? {}).filter(([, value]) => value !== null);
  const result = Object.fromEntries(given) as MatchRules;
  if (given.length === 0) refuse('matchRules', 'A rule needs something to match');
  if (result.serviceIdIs) requireFound(services(context).get(result.serviceIdIs), 'matchRules');
  // Each listed account must belong to the user. One unknown id refuses the whole rule.
  for (const id of result.accountIdIsIn ?? []) {
    requireFound(accounts(context).get(id), 'matchRules');
  }
  return result;
}

function readOperation(context: ServiceContext, input: RuleInput): RuleOperation {
  const tagIds = input.transactionTagIds ?? [];
  // This one tag is not looked up among the user's tags. It stands for the `taxDeductible` flag
  // and is turned into it below.
  const ownTags = tagIds.filter((id) => id !== TAX_DEDUCTIBLE_TAG);
  for (const id of ownTags) requireFound(tags(context).get(id), 'transactionTagIds');
  if (input.transactionCategoryId) {
    requireCategory(context, input.transactionCategoryId, 'transactionCategoryId');
  }
  if (input.subscriptionId) {
    requireFound(findSubscription(context, input.subscriptionId), 'subscriptionId');
  }
  // Keeps only the entries that change something, so empty or null input leaves no key behind.
  // Given two tags of which one is the tax tag, `ownTags` has length 1, which is less than 2, and
  // the flag is set. A false `taxDeductible` is left out. Sorting makes the stored JSON
  // independent of the order in which the tags were chosen.
  const operation: RuleOperation = {
    ...(input.customName && { customName: requireText('customName', input.customName) }),
    ...(input.ignoredFrom && { ignoredFrom: input.ignoredFrom }),
    ...(input.subscriptionId && { subscriptionId: input.subscriptionId }),
    ...(input.transactionCategoryId && { transactionCategoryId: input.transactionCategoryId }),
    ...((input.taxDeductible || ownTags.length < tagIds.length) && { taxDeductible: true }),
    ...(ownTags.length > 0 && { transactionTagIds: ownTags.sort() }),
  };
  if (Object.keys(operation).length === 0) refuse('customName', 'A rule needs something to change');
  return operation;
}

function save(_: unknown, { input }: { input: RuleInput }, context: ServiceContext) {
  const id = input.id ?? `rule_${randomUUID()}`;
  change(context, (userId) => {
    const { db } = context;
    // Ownership is checked before anything is undone. The old effects have to go first, because
    // the new conditions may no longer match the same transactions.
    if (input.id) {
      requireOwned(db, { table: 'transaction_rules', id, userId });
      undoOverrides(db, userId, { batch: id });
    }
    const matchRules = readMatchRules(context, input);
    const operation = readOperation(context, input);
    // An existing rule keeps its `created_at`, since the conflict clause replaces only the
    // conditions and the operation.
    db.prepare(
      `INSERT INTO transaction_rules (id, user_id, match_rules, operation, created_at)
       VALUES (?, ?, ?, ?, ?) ON CONFLICT (id) DO UPDATE SET match_rules = excluded.match_rules,
         operation = excluded.operation`,
    ).run(
      id,
      userId,
      JSON.stringify({ v1: matchRules }),
      JSON.stringify(operation),
      new Date().toISOString(),
    );
    applyRule(db, userId, { id, matchRules, operation });
  });
  return { transactionRule: rules(context).find((rule) => rule.id === id) };
}

function destroy(_: unknown, { input }: { input: { id: string } }, context: ServiceContext) {
  return change(context, (userId) => {
    requireOwned(context.db, { table: 'transaction_rules', id: input.id, userId });
    // Must come with the deletion, or the overrides would remain without a rule through which to
    // undo them.
    undoOverrides(context.db, userId, { batch: input.id });
    context.db.prepare('DELETE FROM transaction_rules WHERE id = ?').run(input.id);
    return { deletedId: input.id };
  });
}

const resolvers: Resolvers = {
  Mutation: {
    saveTransactionRule: save,
    destroyTransactionRule: destroy,
    deleteAllTransactionRules: (_: unknown, __: unknown, context: ServiceContext) =>
      change(context, (userId) => {
        // Runs while the rules still exist, because their ids name the batches to undo.
        for (const { id } of rules(context)) undoOverrides(context.db, userId, { batch: id });
        context.db.prepare('DELETE FROM transaction_rules WHERE user_id = ?').run(userId);
        return {};
      }),
  },
};

export default resolvers;
