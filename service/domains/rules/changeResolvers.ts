import { randomUUID } from 'node:crypto';
import type { ServiceContext } from '../../context.ts';
import type {
  MutationResolvers,
  Resolvers,
  SaveTransactionRuleInput,
} from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { requireOwned, requireText } from '../../validation.ts';
import { accounts } from '../accounts/rows.ts';
import { requireCategory } from '../categories/rows.ts';
import { services } from '../services/rows.ts';
import { findSubscription } from '../subscriptions/subscriptions.ts';
import { tags } from '../tags/rows.ts';
import { undoOverrides } from '../transactions/overrides.ts';
import { TAX_DEDUCTIBLE_TAG } from '../transactions/transactionFilter.ts';
import { rules } from './matchingRules.ts';
import { applyRule, type MatchRules, type RuleOperation } from './rules.ts';
import { toMatchRules } from './toMatchRules.ts';

function readMatchRules(
  context: ServiceContext,
  { matchRules }: SaveTransactionRuleInput,
): MatchRules {
  const result = toMatchRules(matchRules);
  if (Object.keys(result).length === 0) refuse('matchRules', 'A rule needs something to match');
  if (result.serviceIdIs) requireFound(services(context).get(result.serviceIdIs), 'matchRules');
  for (const id of result.accountIdIsIn ?? []) {
    requireFound(accounts(context).get(id), 'matchRules');
  }
  return result;
}

function readOperation(context: ServiceContext, input: SaveTransactionRuleInput): RuleOperation {
  const tagIds = input.transactionTagIds ?? [];
  const ownTags = tagIds.filter((id) => id !== TAX_DEDUCTIBLE_TAG);
  for (const id of ownTags) requireFound(tags(context).get(id), 'transactionTagIds');
  if (input.transactionCategoryId) {
    requireCategory(context, input.transactionCategoryId, 'transactionCategoryId');
  }
  if (input.subscriptionId) {
    requireFound(findSubscription(context, input.subscriptionId), 'subscriptionId');
  }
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

const save: MutationResolvers['saveTransactionRule'] = (_, { input }, context) => {
  const id = input.id ?? `rule_${randomUUID()}`;
  change(context, (householdId) => {
    const { db } = context;
    if (input.id) {
      requireOwned(db, { table: 'transaction_rules', id, userId: householdId });
      undoOverrides(db, householdId, { batch: id });
    }
    const matchRules = readMatchRules(context, input);
    const operation = readOperation(context, input);
    db.prepare(
      `INSERT INTO transaction_rules (id, user_id, match_rules, operation, created_at)
       VALUES (?, ?, ?, ?, ?) ON CONFLICT (id) DO UPDATE SET match_rules = excluded.match_rules,
         operation = excluded.operation`,
    ).run(
      id,
      householdId,
      JSON.stringify({ v1: matchRules }),
      JSON.stringify(operation),
      new Date().toISOString(),
    );
    applyRule(db, householdId, { id, matchRules, operation });
  });
  return { transactionRule: rules(context).find((rule) => rule.id === id) };
};

const destroy: MutationResolvers['destroyTransactionRule'] = (_, { input }, context) => {
  return change(context, (householdId) => {
    requireOwned(context.db, { table: 'transaction_rules', id: input.id, userId: householdId });
    undoOverrides(context.db, householdId, { batch: input.id });
    context.db.prepare('DELETE FROM transaction_rules WHERE id = ?').run(input.id);
    return { deletedId: input.id };
  });
};

const resolvers: Resolvers = {
  Mutation: {
    saveTransactionRule: save,
    destroyTransactionRule: destroy,
    deleteAllTransactionRules: (_, __, context) =>
      change(context, (householdId) => {
        for (const { id } of rules(context)) undoOverrides(context.db, householdId, { batch: id });
        context.db.prepare('DELETE FROM transaction_rules WHERE user_id = ?').run(householdId);
        return {};
      }),
  },
};

export default resolvers;
