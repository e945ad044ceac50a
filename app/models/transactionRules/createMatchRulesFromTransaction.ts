import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import {
  type CreateMatchRulesFromTransactionFragment,
  CreateMatchRulesFromTransactionFragmentDoc,
} from './CreateMatchRulesFromTransaction.generated';
import type { FlatMatchRules } from './FlatRule';

/**
 * Returns the conditions that find similar transactions: the same merchant or, without a merchant,
 * the same text from the bank.
 */
export function createMatchRulesFromTransaction(
  transaction:
    | FragmentType<typeof CreateMatchRulesFromTransactionFragmentDoc>
    | CreateMatchRulesFromTransactionFragment,
): Pick<FlatMatchRules, 'service' | 'transactionNameContains'> {
  const { service, subscription, name, shortName } =
    getFragmentOrLegacyType<CreateMatchRulesFromTransactionFragment>(
      CreateMatchRulesFromTransactionFragmentDoc,
      transaction,
    );
  const merchant = service ?? subscription?.service;
  return merchant ? { service: merchant } : { transactionNameContains: name ?? shortName };
}
