/*
 * Shows the updates a transaction rule can make as a card of toggles. UPDATES gives the order,
 * look and editor route of the rows, and getLabels describes what is set for each. The values live
 * in the shared rules state, which an editor such as ChangeCategoryScreen writes to, so the labels
 * follow when the user comes back.
 */
import { Card, CardText } from '~/component-library';
import { useTransactionRulesState } from '~/components/transactionRules/useTransactionRulesState';
import type { RuleUpdates } from '~/models/transactionRules/RuleState';
import { Route } from '~/navigation/helpers/Route';
import { useAppNavigation } from '~/navigation/helpers/useAppNavigation';
import { RuleToggle } from './RuleToggle';

/**
 * Each key serves as React key, as index into the labels and as the argument of clearUpdate, so a
 * new entry also needs a label in getLabels. With "as const" the keys stay literal types and the
 * compiler can check this.
 */
const UPDATES = [
  {
    key: 'category',
    label: 'Change Category',
    icon: 'shapes',
    route: Route.TransactionRuleUnifiedFlow_Updates_ChangeCategory,
  },
  {
    key: 'tags',
    label: 'Apply Tags',
    icon: 'tag',
    route: Route.TransactionRuleUnifiedFlow_Updates_ApplyTags,
  },
  {
    key: 'name',
    label: 'Rename Transactions',
    icon: 'pencil',
    route: Route.TransactionRuleUnifiedFlow_Updates_Rename,
  },
  {
    key: 'subscription',
    label: 'Assign to Bill',
    icon: 'receipt',
    route: Route.TransactionRuleUnifiedFlow_Updates_AssignToBill,
  },
  {
    key: 'ignoredFrom',
    label: 'Ignore Transactions',
    icon: 'ignoreAction',
    route: Route.TransactionRuleUnifiedFlow_Updates_Ignore,
  },
] as const;

/**
 * Indexed by the value of ignoredFrom, so a new value there needs a text here.
 */
const IGNORED_FROM = { budget: 'from Budget', everything: 'from Everything' };

/**
 * An update that is not set gives undefined, or an empty string for tags. The tax mark is listed
 * with the tags: taxDeductible with the tags Work and Travel reads "Tax Deductible, Work, Travel".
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

/** The card that says what a rule does. */
export function ManageTransactionRuleUpdateScreen() {
  // Switching a row on only opens its editor and sets nothing by itself. Clearing acts at once on
  // the shared state and needs no other screen.
  const navigation = useAppNavigation();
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
      {UPDATES.map(({ key, route, ...look }, index) => (
        <RuleToggle
          key={key}
          {...look}
          filterLabel={labels[key]}
          border={index < UPDATES.length - 1}
          onToggle={() => navigation.navigate(route)}
          onClear={() => clearUpdate(key)}
        />
      ))}
    </Card>
  );
}
