/*
 * Unpacks a rule as the API stores it into the flat form that the editor reads. Conditions lose
 * their blank members, and each change is taken out of the object that wraps it. Only the top
 * level of the conditions is filtered, so a `__typename` inside a range remains until
 * `serializeRule` copies the bounds.
 */
import type { FragmentType } from '~/graphql/getFragment';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import type { FlatMatchRules, FlatOperation, FlatRule } from './FlatRule';
import {
  type TransactionRule_TransactionRuleFragment,
  TransactionRule_TransactionRuleFragmentDoc,
} from './TransactionRule.generated';

type Stored = TransactionRule_TransactionRuleFragment;

/** Removes `__typename`, which the cache adds, and the conditions that are not set. */
const withoutBlanks = (record: object): FlatMatchRules =>
  Object.fromEntries(
    Object.entries(record).filter(([name, value]) => name !== '__typename' && value != null),
  );

const flattenOperation = (operation: Stored['operation']): FlatOperation => {
  // The name below is chosen with `||`, so an empty custom name gives way to the merchant's name
  // just as null does.
  const subscription = operation.subscription?.subscription;
  return {
    transactionCategory: operation.transactionCategory?.transactionCategory ?? null,
    customName: operation.customName?.value ?? null,
    subscription: subscription
      ? { ...subscription, name: subscription.custom_name || subscription.service?.name || '' }
      : null,
    ignoredFrom: operation.ignoredFrom?.value ?? null,
    taxDeductible: operation.taxDeductible?.value ?? false,
    transactionTags: operation.transactionTags?.transactionTags ?? null,
  };
};

/** Converts a stored rule to the parameters of the rule editor. */
export function getModeParamsFromRule(
  stored: FragmentType<typeof TransactionRule_TransactionRuleFragmentDoc> | Stored,
  onSave?: () => void,
): { rule: FlatRule } {
  const { id, numberMatchingTransactions, matchRules, operation } = getFragmentOrLegacyType<Stored>(
    TransactionRule_TransactionRuleFragmentDoc,
    stored,
  );
  // A rule without `v1` gets an empty set of conditions, and `onSave` is handed on unchanged.
  return {
    rule: {
      id,
      numberMatchingTransactions,
      matchRules: withoutBlanks(matchRules.v1 ?? {}),
      operation: flattenOperation(operation),
      onSave,
    },
  };
}
