import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type { FlatMatchRules } from '~/models/transactionRules/FlatRule';
import { DuplicateMatchRulesTransactionRuleDocument } from './DuplicateMatchRulesTransactionRule.generated';

/** The other rule with the same criteria: null where there is none, nothing where nobody can tell. */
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
