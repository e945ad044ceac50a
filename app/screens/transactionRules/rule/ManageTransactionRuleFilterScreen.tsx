/*
 * Shows the criteria of the current rule in an expandable card. Collapsed, it summarises the
 * criteria or prompts the user to add some; expanded, it offers a switch for each. The values come
 * from the shared rule state. Switching a criterion off clears it there, while switching it on
 * calls an opener from the parent, so the value itself is edited elsewhere.
 */
import { Card, Pressable, Row, Text } from '~/component-library';
import { useExpandingSection } from '~/components/expandingSection/useExpandingSection';
import type { RuleCriteria } from '~/components/transactionRules/describeMatchRules';
import { TransactionRuleDescription } from '~/components/transactionRules/TransactionRuleDescription';
import { areFiltersEmpty } from '~/models/transactionRules/emptiness';
import { getFilterLabels } from '~/models/transactionRules/getFilterLabels';
import { serializeRuleForTransactionFilterCard } from '~/models/transactionRules/serializeRule';
import { useTransactionRulesState } from '../useTransactionRulesState';
import { RuleToggle } from './RuleToggle';

/**
 * The order here is the order on the screen. `key` selects both the label to show and the filter
 * to clear, and `opener` names the prop to call.
 */
const CRITERIA = [
  {
    key: 'name',
    label: 'Name',
    icon: 'pencil',
    opener: 'onFilterByName',
  },
  {
    key: 'date',
    label: 'Date',
    icon: 'calendarToday',
    opener: 'onFilterByDate',
  },
  {
    key: 'accounts',
    label: 'Account',
    icon: 'accountBalance',
    opener: 'onFilterByAccount',
  },
  {
    key: 'amount',
    label: 'Amount',
    icon: 'moneySign',
    opener: 'onFilterByAmount',
  },
] as const;

/**
 * Derived from the literal names that `as const` preserves, so a new entry in `CRITERIA` makes its
 * opener a required prop.
 */
export type FilterOpeners = Record<(typeof CRITERIA)[number]['opener'], () => void>;

/** Shows the criteria of a rule, each with a switch. */
export function ManageTransactionRuleFilterScreen(openers: FilterOpeners) {
  const { filter, clearFilter } = useTransactionRulesState();
  const labels = getFilterLabels(filter);
  // `key` and `opener` are taken out first, so that `look` passes only the label and icon to the
  // row. With four criteria, the indexes 0 to 2 get a border and the last row gets none.
  const { expanded, handleTapRow, indicator, expandingChildren } = useExpandingSection({
    expandingSectionColor: 'qz-color-fill-default',
    children: CRITERIA.map(({ key, opener, ...look }, index) => (
      <RuleToggle
        key={key}
        {...look}
        filterLabel={labels[key]}
        border={index < CRITERIA.length - 1}
        onToggle={() => openers[opener]()}
        onClear={() => clearFilter(key)}
      />
    )),
  });

  const summary = areFiltersEmpty(filter) ? (
    <Text.LabelSmall color="qz-color-text-brand-bold">
      Tap to add matching criteria...
    </Text.LabelSmall>
  ) : (
    <TransactionRuleDescription
      matchRules={serializeRuleForTransactionFilterCard({ filter }) as RuleCriteria}
    />
  );
  return (
    <Card>
      <Pressable p={2.5} gap={1} accessibilityState={{ expanded }} onPress={handleTapRow}>
        <Row alignItems="center" justifyContent="space-between">
          <Text.LabelRegular weight="demibold">If the transaction...</Text.LabelRegular>
          {indicator}
        </Row>
        {expanded ? (
          <Text.ParagraphRegular color="qz-color-text-subtle">
            Set filters to find the transactions your rule should apply to.
          </Text.ParagraphRegular>
        ) : (
          summary
        )}
      </Pressable>
      {expandingChildren}
    </Card>
  );
}
