import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import {
  type CreateMatchRulesFromTransactionFragment,
  CreateMatchRulesFromTransactionFragmentDoc,
} from './CreateMatchRulesFromTransaction.generated';
import type { FlatMatchRules } from './FlatRule';

/** The rules that find a transaction's like: by merchant, else by the bank's text. */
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
