/*
 * Shows the updates of the current rule as a card of switches. Each row takes its text from the
 * shared rule state, and that text also decides whether the switch is on. Switching off clears the
 * update in the state, while switching on or pressing the value calls an opener from the parent.
 */
import { Card, CardText } from '~/component-library';
import type { RuleUpdates } from '~/models/transactionRules/RuleState';
import { useTransactionRulesState } from '../useTransactionRulesState';
import { RuleToggle } from './RuleToggle';

/**
 * `key` has to match a property of the result of `getLabels`, and `opener` becomes a required prop
 * through `UpdateOpeners`.
 */
const UPDATES = [
  {
    key: 'category',
    label: 'Change Category',
    icon: 'shapes',
    opener: 'onUpdateCategory',
  },
  {
    key: 'tags',
    label: 'Apply Tags',
    icon: 'tag',
    opener: 'onUpdateTags',
  },
  {
    key: 'name',
    label: 'Rename Transactions',
    icon: 'pencil',
    opener: 'onUpdateRename',
  },
  {
    key: 'subscription',
    label: 'Assign to Bill',
    icon: 'receipt',
    opener: 'onUpdateAssignToBill',
  },
  {
    key: 'ignoredFrom',
    label: 'Ignore Transactions',
    icon: 'ignoreAction',
    opener: 'onUpdateIgnore',
  },
] as const;

export type UpdateOpeners = Record<(typeof UPDATES)[number]['opener'], () => void>;

const IGNORED_FROM = { budget: 'from Budget', everything: 'from Everything' };

/**
 * A value that is not set must give undefined or an empty string, since any other text would turn
 * the switch on. The tax flag shares the row of the tags: with the tag Kids it gives "Tax
 * Deductible, Kids", and without either the join gives an empty string.
 */
const getLabels = ({
  category,
  taxDeductible,
  tags,
  name,
  subscription,
  ignoredFrom,
}: RuleUpdates) => ({
  category: category ? `to ${category.name}` : undefined,
  tags: [
    ...(taxDeductible ? ['Tax Deductible'] : []),
    ...(tags ?? []).map(({ tagName }) => tagName),
  ].join(', '),
  name: name ? `to ${name}` : undefined,
  subscription: subscription ? `to ${subscription.name}` : undefined,
  ignoredFrom: ignoredFrom ? IGNORED_FROM[ignoredFrom] : undefined,
});

/** Shows what a rule changes about transactions, with a switch for each change. */
export function ManageTransactionRuleUpdateScreen(openers: UpdateOpeners) {
  const { updates, clearUpdate } = useTransactionRulesState();
  const labels = getLabels(updates);
  return (
    <Card
      text={
        <CardText
          headline="Apply these updates..."
          description="Select the updates you'd like to apply to transactions matching your criteria."
        />
      }
    >
      {UPDATES.map(({ key, opener, ...look }, index) => (
        <RuleToggle
          key={key}
          {...look}
          filterLabel={labels[key]}
          border={index < UPDATES.length - 1}
          onToggle={() => openers[opener]()}
          onClear={() => clearUpdate(key)}
        />
      ))}
    </Card>
  );
}
