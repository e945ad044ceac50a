/*
 * Compares a transaction with the updates of a rule and returns a label with the old and new text
 * for each difference. Updates that the rule does not set become falsy entries, which are dropped
 * at the end together with pairs of equal texts.
 */
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import type { RuleUpdates } from '~/models/transactionRules/RuleState';
import type { MatchingTransaction } from './useTransactionsMatchingRule';

const IGNORED_FROM = { budget: 'Budget', everything: 'Everything' };

/**
 * Returns what a rule changes about a transaction. Leaves out values that the transaction already
 * has.
 */
export function describeChanges(
  transaction: Pick<
    MatchingTransaction,
    'shortName' | 'category' | 'subscription' | 'ignoredFrom' | 'taxDeductible' | 'transactionTags'
  >,
  { name, category, subscription, ignoredFrom, taxDeductible, tags }: RuleUpdates,
) {
  const { subscription: bill, transactionTags } = transaction;
  const tagNames = transactionTags.map(({ tagName }) => tagName);
  // Tags are compared by id and only added: Kids on the transaction plus Kids and Trip in the rule
  // gives "Kids, Trip".
  const newTags = (tags ?? [])
    .filter(({ id }) => transactionTags.every((tag) => tag.id !== id))
    .map(({ tagName }) => tagName);
  if (taxDeductible && !transaction.taxDeductible) newTags.unshift('Tax Deductible');

  // For the same category id, both sides use the transaction's label, so a differing name in the
  // rule is no change.
  const changes = [
    name && { label: 'Name', from: transaction.shortName, to: name },
    category && {
      label: 'Category',
      from: transaction.category?.label ?? 'None',
      to: category.id === transaction.category?.id ? transaction.category.label : category.name,
    },
    subscription &&
      subscription.id !== bill?.id && {
        label: 'Bill',
        from: bill ? getSubscriptionName(bill) : 'None',
        to: subscription.name,
      },
    newTags.length > 0 && {
      label: 'Tags',
      from: tagNames.join(', ') || 'None',
      to: [...tagNames, ...newTags].join(', '),
    },
    ignoredFrom && {
      label: 'Ignored from',
      from: transaction.ignoredFrom ? IGNORED_FROM[transaction.ignoredFrom] : 'Nothing',
      to: IGNORED_FROM[ignoredFrom],
    },
  ];
  // Falsy entries must go first, because the second filter destructures its argument.
  return changes.filter((change) => !!change).filter(({ from, to }) => from !== to);
}
