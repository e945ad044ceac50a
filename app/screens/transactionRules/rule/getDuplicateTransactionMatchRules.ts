import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type { FlatMatchRules } from '~/models/transactionRules/FlatRule';
import { DuplicateMatchRulesTransactionRuleDocument } from './DuplicateMatchRulesTransactionRule.generated';

/**
 * Returns another rule with the same criteria, or null if there is none. Returns undefined if the
 * request fails.
 */
export async function getDuplicateTransactionMatchRules(
  { service, accountsIn: _, ...criteria }: FlatMatchRules,
  ruleId?: string | null,
) {
  const v1 = {
    ...criteria,
    accountIdIsIn: criteria.accountIdIsIn && [...criteria.accountIdIsIn],
    serviceIdIs: service?.id,
  };
  const { data } = await executeGraphQLQuery(
    DuplicateMatchRulesTransactionRuleDocument,
    { matchRules: { v1 }, ruleId },
    { requestPolicy: 'network-only' },
  );
  return data?.viewer?.duplicateMatchRulesTransactionRule;
}
